/*
 * Builds a single paint out of a layer's attributes. Read chains image filters, each taking the
 * one before as its source: colours first, then blur, outline and glow. So the outline is neither
 * tinted nor blurred, and the glow surrounds the outline as well. Recolour folds its own steps
 * into one colour filter made mostly of 4 by 5 matrices. A null source means the layer as it was
 * drawn.
 */
using SkiaSharp;

namespace Tovik.Bake.Pictures;

/// <summary>What can be done to a finished layer: its colours changed, an outline or a glow behind it, a blur.</summary>
internal static class Effects
{
    public static SKPaint? Read(Attributes layer)
    {
        var filter = Recolour(layer);
        if (layer.Number("blur", 0) is > 0 and var blur)
            filter = SKImageFilter.CreateBlur(blur, blur, filter);
        if (layer.Text("outline") != null)
            filter = Outline(layer.Color("outline"), layer.Number("outlineWidth", 2.5f), filter);
        if (layer.Text("glow") != null)
            filter = Glow(layer.Color("glow"), layer.Number("glowWidth", 4), filter);
        var alpha = layer.Number("alpha", 1);
        // Null says that nothing has to be done. Otherwise the paint's alpha fades the filtered
        // result as a whole: 0.5 becomes 127.
        return filter == null && alpha >= 1
            ? null
            : new SKPaint { ImageFilter = filter, Color = SKColors.White.WithAlpha((byte)Math.Clamp(alpha * 255, 0, 255)) };
    }

    /// <summary>
    /// The steps run in the order written here, and the order shows: a tint after a ramp colours
    /// the ramp, while a hue before it only shifts which grey each colour becomes. Neutral values
    /// add no step.
    /// </summary>
    private static SKImageFilter? Recolour(Attributes layer)
    {
        SKColorFilter? colours = null;
        if (layer.Flag("grey"))
            Add(Saturation(0));
        if (layer.Number("hue", 0) is not 0 and var degrees)
            Add(Hue(degrees));
        if (layer.Number("saturation", 1) is not 1 and var saturation)
            Add(Saturation(saturation));
        // A single colour is no ramp and is passed over. Greying comes first because the tables
        // look up red, green and blue separately, and all three must find the same grey.
        if (layer.Colors("ramp") is { Length: > 1 } ramp)
        {
            Add(Saturation(0));
            colours = SKColorFilter.CreateCompose(Ramp(ramp), colours);
        }
        if (layer.Text("tint") != null)
            Add(Multiply(layer.Color("tint")));
        if (layer.Number("light", 1) is not 1 and var light)
            Add(Light(light));
        return colours == null ? null : SKImageFilter.CreateColorFilter(colours);

        void Add(float[] matrix)
        {
            // In CreateCompose the second filter runs first, so the new step works on the result
            // of the earlier ones.
            var next = SKColorFilter.CreateColorMatrix(matrix);
            colours = colours == null ? next : SKColorFilter.CreateCompose(next, colours);
        }
    }

    private static SKImageFilter Outline(SKColor color, float width, SKImageFilter? source)
    {
        // The shape is widened on all sides, SrcIn replaces its colour but keeps its coverage, and
        // the source is drawn on top, so that only the rim shows.
        var grown = SKImageFilter.CreateDilate(width, width, source);
        var filled = SKImageFilter.CreateColorFilter(SKColorFilter.CreateBlendMode(color, SKBlendMode.SrcIn), grown);
        return SKImageFilter.CreateMerge(filled, source);
    }

    private static SKImageFilter Glow(SKColor color, float width, SKImageFilter? source)
    {
        var shade = SKImageFilter.CreateDropShadowOnly(0, 0, width, width, color, source);
        // The shade is laid down twice to make it stronger: where it covers half, two layers cover
        // three quarters.
        return SKImageFilter.CreateMerge(SKImageFilter.CreateMerge(shade, shade), source);
    }

    /// <summary>Turns greys into these colours, from the darkest to the lightest.</summary>
    private static SKColorFilter Ramp(SKColor[] ramp)
    {
        byte[] alphas = [.. Enumerable.Range(0, 256).Select(alpha => (byte)alpha)];
        return SKColorFilter.CreateTable(alphas, Table(c => c.Red), Table(c => c.Green), Table(c => c.Blue));

        byte[] Table(Func<SKColor, byte> part) => [.. Enumerable.Range(0, 256).Select(grey =>
        {
            // With three colours, grey 64 gives about 0.5, halfway between the first two. Grey 255
            // gives 2, which is held to the pair that starts at 1, so the last colour comes out in
            // full and nothing is read past the end.
            var at = grey / 255f * (ramp.Length - 1);
            var below = Math.Min((int)at, ramp.Length - 2);
            return (byte)float.Lerp(part(ramp[below]), part(ramp[below + 1]), at - below);
        })];
    }

    private static float[] Multiply(SKColor tint) =>
    [
        tint.Red / 255f, 0, 0, 0, 0,
        0, tint.Green / 255f, 0, 0, 0,
        0, 0, tint.Blue / 255f, 0, 0,
        0, 0, 0, tint.Alpha / 255f, 0,
    ];

    /// <summary>Below 1 darkens, above 1 mixes with white.</summary>
    private static float[] Light(float light)
    {
        // At 1.5, gain and lift are both 0.5, so a channel of 0.2 becomes 0.6. From 2 upwards
        // everything is white.
        var (gain, lift) = light <= 1 ? (light, 0) : (2 - Math.Min(light, 2), Math.Min(light, 2) - 1);
        return [gain, 0, 0, 0, lift, 0, gain, 0, 0, lift, 0, 0, gain, 0, lift, 0, 0, 0, 1, 0];
    }

    private static float[] Saturation(float s)
    {
        // At 0 each channel becomes the same weighted sum, at 1 the matrix changes nothing. Each
        // row adds up to 1, so greys stay as they are.
        var (r, g, b) = (0.2126f * (1 - s), 0.7152f * (1 - s), 0.0722f * (1 - s));
        return [r + s, g, b, 0, 0, r, g + s, b, 0, 0, r, g, b + s, 0, 0, 0, 0, 0, 1, 0];
    }

    /// <summary>Turns the colours about the grey axis; brightness stays.</summary>
    private static float[] Hue(float degrees)
    {
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        const float r = 0.213f, g = 0.715f, b = 0.072f;
        return
        [
            r + cos * (1 - r) - sin * r, g - cos * g - sin * g, b - cos * b + sin * (1 - b), 0, 0,
            r - cos * r + sin * 0.143f, g + cos * (1 - g) + sin * 0.140f, b - cos * b - sin * 0.283f, 0, 0,
            r - cos * r - sin * (1 - r), g - cos * g + sin * g, b + cos * (1 - b) + sin * b, 0, 0,
            0, 0, 0, 1, 0,
        ];
    }
}
