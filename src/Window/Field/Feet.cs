using Tovik.Runtime.Drawing;

namespace Tovik.Window.Field;

/// <summary>How high above its lower edge a picture stands on the ground, as a share of its height.</summary>
internal sealed class Feet
{
    /// <summary>Feet are round: they touch the ground a little above their lowest pixel.</summary>
    private const float Sole = 0.03f;

    private readonly Dictionary<Picture, float> known = [];

    public float Of(Picture picture)
    {
        if (!known.TryGetValue(picture, out var foot))
            known[picture] = foot = Find(picture);
        return foot;
    }

    private static float Find(Picture picture)
    {
        using var pixels = picture.Page.Open();
        var source = picture.Source;
        for (var empty = 0; empty < source.Height; empty++)
            for (var x = 0; x < source.Width; x++)
                if (pixels[source.X + x, source.Y + source.Height - 1 - empty] >> 24 > 128)
                    return (float)empty / source.Height + Sole;
        return Sole;
    }
}
