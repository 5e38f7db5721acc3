using System.Numerics;

namespace Tovik.Runtime.Motion;

/// <summary>A way through points, walked at an even speed: straight from each to the next, or in one smooth bend.</summary>
internal sealed class Route
{
    private const int Pieces = 10;

    private readonly List<Vector3> points = [];
    private readonly List<float> lengths = [];
    private bool smooth;

    public void Set(ReadOnlySpan<Vector3> through, bool bend)
    {
        smooth = bend;
        points.Clear();
        points.AddRange(through);
    }

    /// <summary>The way begins where the object stands.</summary>
    public void Begin(Vector3 from)
    {
        if (points.Count == 0 || points[0] != from)
            points.Insert(0, from);
        lengths.Clear();
        lengths.Add(0);
        for (var i = 1; i <= (points.Count - 1) * Pieces; i++)
            lengths.Add(lengths[^1] + Vector3.Distance(Point((i - 1f) / Pieces), Point((float)i / Pieces)));
    }

    public Vector3 At(float share)
    {
        var way = Math.Clamp(share, 0, 1) * lengths[^1];
        var i = lengths.BinarySearch(way);
        if (i >= 0)
            return points.Count == 1 ? points[0] : Point((float)i / Pieces);
        i = ~i;
        var piece = (way - lengths[i - 1]) / (lengths[i] - lengths[i - 1]);
        return Point((i - 1 + piece) / Pieces);
    }

    /// <summary>The place a whole number of points, and a share of the next stretch, from the beginning.</summary>
    private Vector3 Point(float at)
    {
        var i = Math.Min((int)at, points.Count - 2);
        var t = at - i;
        var (a, b) = (points[i], points[i + 1]);
        if (!smooth)
            return Vector3.Lerp(a, b, t);
        var before = i > 0 ? points[i - 1] : a * 2 - b;
        var after = i + 2 < points.Count ? points[i + 2] : b * 2 - a;
        return (a * 2 + (b - before) * t + (before * 2 - a * 5 + b * 4 - after) * (t * t) + (a * 3 - before - b * 3 + after) * (t * t * t)) / 2;
    }
}
