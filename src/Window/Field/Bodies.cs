using Tovik.Runtime.Drawing;

namespace Tovik.Window.Field;

/// <summary>
/// Knows where in a picture the figure is. Leaving out the empty margin around it saves a software renderer a quarter of
/// its work.
/// </summary>
internal sealed class Bodies
{
    /// <summary>Feet are round: they touch the ground a little above their lowest pixel.</summary>
    private const float Sole = 0.03f;

    private readonly Dictionary<Picture, Body> known = [];

    public Body Of(Picture picture)
    {
        if (!known.TryGetValue(picture, out var body))
            known[picture] = body = Find(picture);
        return body;
    }

    private static Body Find(Picture picture)
    {
        using var pixels = picture.Page.Open();
        var source = picture.Source;
        var (left, top, right, bottom, foot) = (source.Width, source.Height, 0, 0, 0);
        for (var y = 0; y < source.Height; y++)
            for (var x = 0; x < source.Width; x++)
            {
                var alpha = pixels[source.X + x, source.Y + y] >> 24;
                if (alpha == 0)
                    continue;
                (left, top) = (Math.Min(left, x), Math.Min(top, y));
                (right, bottom) = (Math.Max(right, x + 1), y + 1);
                if (alpha > 128)
                    foot = y + 1;
            }
        if (right == 0)
            return new(0, 0, 1, 1, Sole);
        // Smaller sizes of the page mix in the neighbours of a pixel, so two more stay.
        left = Math.Max(left - 2, 0);
        top = Math.Max(top - 2, 0);
        right = Math.Min(right + 2, source.Width);
        bottom = Math.Min(bottom + 2, source.Height);
        var (width, height) = ((float)source.Width, (float)source.Height);
        return new(left / width, 1 - bottom / height, right / width, 1 - top / height, 1 - foot / height + Sole);
    }
}
