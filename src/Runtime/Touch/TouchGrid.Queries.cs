using System.Numerics;
using System.Runtime.InteropServices;

namespace Tovik.Runtime.Touch;

// Questions that are answered at once, always in the order in which the shapes were enabled. The lists belong to the
// caller, so that asking makes no garbage.
public sealed partial class TouchGrid
{
    private static readonly Comparison<Shape> Elder = static (a, b) => a.Serial.CompareTo(b.Serial);
    private static readonly Comparison<Hit> Nearer = static (a, b) => a.Distance != b.Distance ? a.Distance.CompareTo(b.Distance) : a.Shape.Serial.CompareTo(b.Shape.Serial);

    private readonly List<Shape> asked = [];
    private readonly List<Hit> hits = [];

    public List<Shape> Sphere(Vector3 at, float radius, uint mask, List<Shape> into) =>
        Ask(Outline.Sphere(at, radius), mask, into);

    /// <summary>An upright box, not turned unless an angle about the y axis is given.</summary>
    public List<Shape> Box(Vector3 at, Vector3 half, uint mask, List<Shape> into, float turn = 0)
    {
        var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
        return Ask(new(new(at.X, at.Z), new(cos, -sin), new(half.X, half.Z), 0, at.Y - half.Y, at.Y + half.Y), mask, into);
    }

    /// <summary>Everything on the way, the nearest first.</summary>
    public List<Hit> RayAll(Vector3 from, Vector3 direction, float length, uint mask, List<Hit> into)
    {
        into.Clear();
        var ray = Vector3.Normalize(direction) * length;
        var flat = new Vector2(ray.X, ray.Z);
        var half = flat.Length() / 2;
        var centre = new Vector2(from.X, from.Z) + flat / 2;
        asked.Clear();
        Find(new(centre, half > 0 ? flat / (half * 2) : Vector2.UnitX, new(half, 0), 0.01f, MathF.Min(from.Y, from.Y + ray.Y), MathF.Max(from.Y, from.Y + ray.Y)), mask, asked);
        foreach (var shape in asked)
            if (shape.Outline.Cast(from, ray, out var at))
                into.Add(new(shape, from + ray * at, at * length));
        CollectionsMarshal.AsSpan(into).Sort(Nearer);
        return into;
    }

    /// <summary>The first thing on the way.</summary>
    public bool Ray(Vector3 from, Vector3 direction, float length, uint mask, out Hit hit)
    {
        RayAll(from, direction, length, mask, hits);
        hit = hits.Count > 0 ? hits[0] : default;
        return hits.Count > 0;
    }

    /// <summary>The way out of all walls that a round shape stands in.</summary>
    internal Vector3 PushOut(Shape shape, uint walls)
    {
        var outline = shape.Outline;
        var at = outline.Centre;
        asked.Clear();
        Find(outline, walls, asked);
        foreach (var wall in asked)
        {
            var other = wall.Outline;
            var edge = other.Nearest(at);
            var away = at - edge;
            var distance = away.Length();
            var reach = outline.Reach + other.Rim;
            if (distance >= reach)
                continue;
            if (distance > 1e-4f)
                at = edge + away * (reach / distance);
            else
                at = Leave(other, at, reach);
        }
        return new(at.X - outline.Centre.X, 0, at.Y - outline.Centre.Y);
    }

    /// <summary>From inside a box, out of its nearest side.</summary>
    private static Vector2 Leave(in Outline box, Vector2 at, float reach)
    {
        var side = new Vector2(-box.Axis.Y, box.Axis.X);
        var (along, across) = (Vector2.Dot(at - box.Centre, box.Axis), Vector2.Dot(at - box.Centre, side));
        return box.Half.X - MathF.Abs(along) < box.Half.Y - MathF.Abs(across)
            ? at + box.Axis * (MathF.CopySign(box.Half.X + reach, along) - along)
            : at + side * (MathF.CopySign(box.Half.Y + reach, across) - across);
    }

    private List<Shape> Ask(in Outline outline, uint mask, List<Shape> into)
    {
        into.Clear();
        Find(outline, mask, into);
        CollectionsMarshal.AsSpan(into).Sort(Elder);
        return into;
    }
}
