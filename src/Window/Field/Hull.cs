using System.Numerics;
using Tovik.Runtime.Drawing;

namespace Tovik.Window.Field;

/// <summary>
/// The eight-cornered outline around what a picture shows, in shares of its width and height from its lower left corner. Rings and
/// mist lie over half of the field: a software renderer need not blend their empty corners.
/// </summary>
internal sealed class Hull
{
    public const int Pieces = 3;

    /// <summary>The corners of each four-cornered piece, of which the outline is made.</summary>
    private static readonly int[] Cuts = [0, 1, 2, 3, 0, 3, 4, 7, 7, 4, 5, 6];

    /// <summary>Counter-clockwise from the left end of the lower edge.</summary>
    private readonly Vector2[] corners;

    private Hull(Vector2[] corners) => this.corners = corners;

    public Vector2 Corner(int piece, int number) => corners[Cuts[piece * 4 + number]];

    /// <summary>Null for a picture without a pixel.</summary>
    public static Hull? Of(Picture picture)
    {
        using var pixels = picture.Page.Open();
        var source = picture.Source;
        // Smaller sizes of the page mix in the neighbours of a pixel.
        var margin = new Vector2(2f / source.Width, 2f / source.Height);
        var (low, high) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        // How far it reaches towards the four corners: the sum of both shares, and their difference.
        var (lowSum, highSum, lowGap, highGap) = (float.MaxValue, float.MinValue, float.MaxValue, float.MinValue);
        for (var y = 0; y < source.Height; y++)
            for (var x = 0; x < source.Width; x++)
            {
                if (pixels[source.X + x, source.Y + y] >> 24 == 0)
                    continue;
                var at = new Vector2((x + 0.5f) / source.Width, 1 - (y + 0.5f) / source.Height);
                (low, high) = (Vector2.Min(low, at - margin), Vector2.Max(high, at + margin));
                (lowSum, highSum) = (MathF.Min(lowSum, at.X + at.Y), MathF.Max(highSum, at.X + at.Y));
                (lowGap, highGap) = (MathF.Min(lowGap, at.X - at.Y), MathF.Max(highGap, at.X - at.Y));
            }
        if (low.X > high.X)
            return null;
        (low, high) = (Vector2.Max(low, Vector2.Zero), Vector2.Min(high, Vector2.One));
        var slack = margin.X + margin.Y;
        (lowSum, highSum) = (MathF.Max(lowSum - slack, low.X + low.Y), MathF.Min(highSum + slack, high.X + high.Y));
        (lowGap, highGap) = (MathF.Max(lowGap - slack, low.X - high.Y), MathF.Min(highGap + slack, high.X - low.Y));
        return new(
        [
            new(lowSum - low.Y, low.Y), new(highGap + low.Y, low.Y), new(high.X, high.X - highGap), new(high.X, highSum - high.X),
            new(highSum - high.Y, high.Y), new(lowGap + high.Y, high.Y), new(low.X, low.X - lowGap), new(low.X, lowSum - low.X),
        ]);
    }
}
