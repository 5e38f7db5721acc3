using System.Numerics;
using System.Runtime.InteropServices;

namespace Tovik.Window.Graphics;

/// <summary>A corner as the graphics card takes it.</summary>
[StructLayout(LayoutKind.Sequential)]
internal struct Vertex(Vector3 place, Vector2 spot, in Paint paint)
{
    public Vector3 Place = place;

    /// <summary>Point of the sheet, 0 to 1.</summary>
    public Vector2 Spot = spot;

    public Paint Paint = paint;
}
