using System.Numerics;

namespace Tovik.Core;

public static class Bubbles
{
    private const float Edge = 24;

    /// <summary>Puts a bubble at a point of the canvas, moved as far as it takes to be seen whole.</summary>
    public static void Put(Node bubble, Vector2 at)
    {
        var area = bubble.Area!;
        var room = World.Current.Display.Canvas / 2 - new Vector2(Edge);
        area.Offset = Vector2.Min(Vector2.Max(at, -room - area.Low), room - area.High);
    }
}
