using System.Numerics;
using System.Runtime.CompilerServices;

namespace Tovik.Runtime.Touch;

/// <summary>
/// A shape as it stands at this moment: a turned rectangle on the ground with a rounded rim, between two heights.
/// A circle is a rectangle without size, a capsule one without width.
/// </summary>
public readonly struct Outline(Vector2 centre, Vector2 axis, Vector2 half, float rim, float low, float high)
{
    public readonly Vector2 Centre = centre;

    /// <summary>Direction of its length.</summary>
    public readonly Vector2 Axis = axis;

    /// <summary>Half its length and half its width, without the rim.</summary>
    public readonly Vector2 Half = half;

    public readonly float Rim = rim;
    public readonly float Low = low;
    public readonly float High = high;

    /// <summary>Radius of the circle around all of it.</summary>
    public readonly float Reach = half == Vector2.Zero ? rim : half.Length() + rim;

    /// <summary>How far it reaches from its middle along x and z.</summary>
    public Vector2 Extent => Vector2.Abs(Axis) * Half.X + Vector2.Abs(new(Axis.Y, Axis.X)) * Half.Y + new Vector2(Rim);

    public static Outline Sphere(Vector3 at, float radius) =>
        new(new(at.X, at.Z), Vector2.UnitX, Vector2.Zero, radius, at.Y - radius, at.Y + radius);

    /// <summary>Nearly all who are asked about are too far away, and that is seen without a call.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public bool Touches(in Outline other)
    {
        var (x, z, reach) = (Centre.X - other.Centre.X, Centre.Y - other.Centre.Y, Reach + other.Reach);
        return x * x + z * z <= reach * reach && TouchesNear(other);
    }

    private bool TouchesNear(in Outline other)
    {
        if (Low > other.High || High < other.Low)
            return false;
        var rims = Rim + other.Rim;
        if (other.Half == Vector2.Zero)
            return Half == Vector2.Zero || Vector2.DistanceSquared(Nearest(other.Centre), other.Centre) <= rims * rims;
        if (Half == Vector2.Zero)
            return Vector2.DistanceSquared(other.Nearest(Centre), Centre) <= rims * rims;
        return !Apart(this, other, rims) && !Apart(other, this, rims);
    }

    /// <summary>The point of the rectangle that is nearest to another one.</summary>
    public Vector2 Nearest(Vector2 point)
    {
        var to = point - Centre;
        var side = new Vector2(-Axis.Y, Axis.X);
        return Centre +
            Axis * Math.Clamp(Vector2.Dot(to, Axis), -Half.X, Half.X) +
            side * Math.Clamp(Vector2.Dot(to, side), -Half.Y, Half.Y);
    }

    /// <summary>Where a ray enters, in lengths of its direction. A ray that begins inside enters at 0.</summary>
    public bool Cast(Vector3 from, Vector3 ray, out float at)
    {
        var (first, last) = (0f, 1f);
        at = 0;
        if (!Slab(from.Y, ray.Y, Low, High, ref first, ref last))
            return false;
        var to = new Vector2(from.X, from.Z) - Centre;
        var way = new Vector2(ray.X, ray.Z);
        var side = new Vector2(-Axis.Y, Axis.X);
        if (Half == Vector2.Zero)
        {
            var a = way.LengthSquared();
            var b = Vector2.Dot(to, way);
            var c = to.LengthSquared() - Rim * Rim;
            if (a < 1e-12f)
            {
                at = first;
                return c <= 0;
            }
            var root = b * b - a * c;
            if (root < 0)
                return false;
            root = MathF.Sqrt(root);
            first = Math.Max(first, (-b - root) / a);
            last = Math.Min(last, (-b + root) / a);
        }
        else if (!Slab(Vector2.Dot(to, Axis), Vector2.Dot(way, Axis), -Half.X - Rim, Half.X + Rim, ref first, ref last) ||
            !Slab(Vector2.Dot(to, side), Vector2.Dot(way, side), -Half.Y - Rim, Half.Y + Rim, ref first, ref last))
            return false;
        at = first;
        return first <= last;
    }

    private static bool Slab(float from, float way, float low, float high, ref float first, ref float last)
    {
        if (MathF.Abs(way) < 1e-9f)
            return from >= low && from <= high;
        var (a, b) = ((low - from) / way, (high - from) / way);
        first = Math.Max(first, Math.Min(a, b));
        last = Math.Min(last, Math.Max(a, b));
        return first <= last;
    }

    /// <summary>Whether one of a's own directions shows a gap between the two.</summary>
    private static bool Apart(in Outline a, in Outline b, float rims)
    {
        var to = b.Centre - a.Centre;
        var side = new Vector2(-a.Axis.Y, a.Axis.X);
        var other = new Vector2(-b.Axis.Y, b.Axis.X);
        return
            MathF.Abs(Vector2.Dot(to, a.Axis)) > a.Half.X + rims + b.Half.X * MathF.Abs(Vector2.Dot(b.Axis, a.Axis)) + b.Half.Y * MathF.Abs(Vector2.Dot(other, a.Axis)) ||
            MathF.Abs(Vector2.Dot(to, side)) > a.Half.Y + rims + b.Half.X * MathF.Abs(Vector2.Dot(b.Axis, side)) + b.Half.Y * MathF.Abs(Vector2.Dot(other, side));
    }
}
