/*
 * Sets the four fences of a closed arena on its edges, each half an extent from the middle; Fence
 * reads its length once, in OnStart, so InitData has to come before that.
 */
using System.Numerics;

namespace Tovik.Game;

/// <summary>The frame of a closed arena.</summary>
public sealed class BoxBounds : Component
{
    public Fence leftTrans = null!;
    public Fence rightTrans = null!;
    public Fence forwardTrans = null!;
    public Fence backTrans = null!;

    public void InitData(int bounds_x, int bounds_z)
    {
        Put(leftTrans, new(-bounds_x / 2f, 0, 0), bounds_z);
        Put(rightTrans, new(bounds_x / 2f, 0, 0), bounds_z);
        Put(forwardTrans, new(0, 0, bounds_z / 2f), bounds_x);
        Put(backTrans, new(0, 0, -bounds_z / 2f), bounds_x);
    }

    private static void Put(Fence side, Vector3 at, float length) => (side.Node.LocalPosition, side.length) = (at, length);
}
