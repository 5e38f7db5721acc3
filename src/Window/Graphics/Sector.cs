using System.Numerics;

namespace Tovik.Window.Graphics;

/// <summary>The part of a square that a clock's hand has passed, cut into four-cornered pieces.</summary>
internal static class Sector
{
    public const int Most = 5;

    /// <summary>Where the hand reaches a corner of the square, the whole way round being 1.</summary>
    private static readonly float[] Corners = [0, 0.125f, 0.375f, 0.625f, 0.875f, 1];

    /// <summary>
    /// Writes two entries for each piece: its first two corners, then its last two. They run from -1 to 1, up being positive,
    /// and the hand starts at the top.
    /// </summary>
    public static int Cut(float fill, Span<Vector4> into)
    {
        var count = 0;
        for (; count < Most && fill > Corners[count]; count++)
        {
            var from = Edge(Corners[count]);
            var to = Edge(MathF.Min(fill, Corners[count + 1]));
            into[count * 2] = new(0, 0, from.X, from.Y);
            into[count * 2 + 1] = new(to.X, to.Y, 0, 0);
        }
        return count;
    }

    private static Vector2 Edge(float turn)
    {
        var (x, y) = MathF.SinCos(turn * MathF.Tau);
        return new Vector2(x, y) / MathF.Max(MathF.Abs(x), MathF.Abs(y));
    }
}
