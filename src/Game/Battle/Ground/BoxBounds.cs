namespace Tovik.Game.Battle;

/// <summary>The frame of a closed arena.</summary>
public sealed class BoxBounds : Component
{
    public Node leftTrans = null!;
    public Node rightTrans = null!;
    public Node forwardTrans = null!;
    public Node backTrans = null!;

    public void InitData(int bounds_x, int bounds_z)
    {
        leftTrans.LocalPosition = new(-bounds_x / 2f, 0, 0);
        rightTrans.LocalPosition = new(bounds_x / 2f, 0, 0);
        forwardTrans.LocalPosition = new(0, 0, bounds_z / 2f);
        backTrans.LocalPosition = new(0, 0, -bounds_z / 2f);
    }
}
