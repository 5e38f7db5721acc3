using System.Numerics;

namespace Tovik.Game;

/// <summary>Finds the enemies and crates that stand before something, like the slice of a cake.</summary>
internal sealed class Sector
{
    private static readonly uint Targets = 1u << Layer.Enemy | 1u << Layer.Box;

    private readonly List<Shape> found = [];

    /// <summary>All of whom any part lies in it. The list is used again by the next search.</summary>
    public List<Shape> Search(Node from, float reach, float degrees)
    {
        World.Current.Touch.Sphere(from.Position, reach, Targets, found);
        var count = 0;
        for (var i = 0; i < found.Count; i++)
            if (IsBefore(from, found[i], degrees / 2))
                found[count++] = found[i];
        found.RemoveRange(count, found.Count - count);
        return found;
    }

    private static bool IsBefore(Node from, Shape shape, float degrees)
    {
        var way = shape.Node.Position - from.Position;
        var distance = new Vector2(way.X, way.Z).Length();
        var width = shape.Outline.Reach;
        return distance <= width || MathF.Abs(Turn.Angle(from.Forward, way)) <= degrees + MathF.Asin(width / distance) * 180 / MathF.PI;
    }
}
