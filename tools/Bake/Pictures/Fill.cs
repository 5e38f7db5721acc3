using SkiaSharp;

namespace Tovik.Bake.Pictures;

/// <summary>Paints with what a layer's fill says: one colour, or several that run over into each other, at its stops.</summary>
internal static class Fill
{
    /// <summary>The colours run from one point to the other.</summary>
    public static SKPaint Along(Attributes layer, SKPoint from, SKPoint to) =>
        Read(layer, (colors, stops) => SKShader.CreateLinearGradient(from, to, colors, stops, SKShaderTileMode.Clamp));

    /// <summary>The colours run from the centre outwards.</summary>
    public static SKPaint Around(Attributes layer, float radius) =>
        Read(layer, (colors, stops) => SKShader.CreateRadialGradient(default, radius, colors, stops, SKShaderTileMode.Clamp));

    private static SKPaint Read(Attributes layer, Func<SKColor[], float[]?, SKShader> blend)
    {
        var colors = layer.Colors("fill", SKColors.Transparent);
        var stops = layer.Numbers("stops").Select(stop => stop / 100).ToArray();
        if (stops.Length > 0 && stops.Length != colors.Length)
            throw layer.Error("There must be as many stops as colours");
        return colors.Length == 1
            ? new SKPaint { IsAntialias = true, Color = colors[0] }
            : new SKPaint { IsAntialias = true, Shader = blend(colors, stops.Length > 0 ? stops : null) };
    }
}
