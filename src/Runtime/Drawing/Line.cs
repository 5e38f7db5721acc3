using System.Numerics;

namespace Tovik.Runtime.Drawing;

/// <summary>A strip through points of the world, such as lightning.</summary>
public sealed class Line : Visual
{
    public Picture? picture;
    public float width = 0.5f;
    public readonly List<Vector3> points = [];
}
