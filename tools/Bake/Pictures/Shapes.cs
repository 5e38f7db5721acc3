/*
 * Builds the outline of a plain shape from a layer's attributes and leaves filling and stroking to
 * Draw. Painter calls the public methods through its Layers table, with the origin in the layer's
 * centre. The canvas has y down, so the computed corners use minus the cosine to make angle 0
 * point up and angles grow clockwise. Changes to the canvas are not undone here, as
 * Painter.Dressed restores it.
 */
using SkiaSharp;

namespace Tovik.Bake.Pictures;

/// <summary>Plain shapes: discs, stars, rays and free outlines.</summary>
internal static class Shapes
{
    /// <summary>A round or flat disc; several colours run from its centre to its rim, or down.</summary>
    public static void Disc(Painter painter, Attributes layer)
    {
        var radius = layer.Number("radius", 50);
        using var outline = new SKPathBuilder();
        outline.AddCircle(0, 0, radius);
        using var path = outline.Detach();
        // Flattens the gradient and the line along with the outline: flat 0.5 makes a disc of
        // radius 50 100 wide and 50 high, its line thinner at top and bottom.
        painter.Canvas.Scale(1, layer.Number("flat", 1));
        Draw(painter.Canvas, layer, path, radius, radial: !layer.Flag("down"));
    }

    public static void Star(Painter painter, Attributes layer)
    {
        var points = (int)layer.Number("points", 5);
        var radius = layer.Number("radius", 45);
        var inner = layer.Number("inner", radius / 2);
        using var outline = new SKPathBuilder();
        for (var i = 0; i < points * 2; i++)
        {
            // Tips and notches take turns, half a point's angle apart: 5 points give 10 corners,
            // 36 degrees from one to the next, with the first tip straight up.
            var (sin, cos) = MathF.SinCos(i * MathF.PI / points);
            var length = i % 2 == 0 ? radius : inner;
            if (i == 0)
                outline.MoveTo(sin * length, -cos * length);
            else
                outline.LineTo(sin * length, -cos * length);
        }
        outline.Close();
        using var path = outline.Detach();
        Draw(painter.Canvas, layer, path, radius, radial: false);
    }

    /// <summary>Beams from the centre, widening outwards.</summary>
    public static void Rays(Painter painter, Attributes layer)
    {
        var count = (int)layer.Number("count", 12);
        var radius = layer.Number("radius", 50);
        // Half the angle of one beam. Share is the part of the circle that beams cover: 12 beams
        // at 0.5 are 15 degrees wide each, so 7.5 to either side, with gaps of 15 between them.
        var half = layer.Number("share", 0.5f) * MathF.PI / count;
        using var outline = new SKPathBuilder();
        for (var i = 0; i < count; i++)
        {
            var angle = i * MathF.Tau / count;
            outline.MoveTo(0, 0);
            outline.LineTo(MathF.Sin(angle - half) * radius, -MathF.Cos(angle - half) * radius);
            // Each beam is a triangle, so its outer end is a straight edge whose corners lie on
            // the radius.
            outline.LineTo(MathF.Sin(angle + half) * radius, -MathF.Cos(angle + half) * radius);
            outline.Close();
        }
        using var path = outline.Detach();
        Draw(painter.Canvas, layer, path, radius, radial: true);
    }

    /// <summary>An outline as in SVG, on a square of 100 from its top left corner.</summary>
    public static void Shape(Painter painter, Attributes layer)
    {
        using var path = SKPath.ParseSvgPathData(layer.Required("d")) ?? throw layer.Error("d is no outline");
        // Brings the middle of the square, 50 50, to the origin; y still runs down, as in SVG.
        path.Transform(SKMatrix.CreateTranslation(-50, -50));
        Draw(painter.Canvas, layer, path, 50, radial: false);
    }

    private static void Draw(SKCanvas canvas, Attributes layer, SKPath path, float radius, bool radial)
    {
        var box = path.Bounds;
        // Only the radial fill uses the radius; the other runs from the outline's real top to its
        // bottom, so a low shape still shows the whole gradient.
        using var fill = radial ? Fill.Around(layer, radius) : Fill.Along(layer, new(0, box.Top), new(0, box.Bottom));
        canvas.DrawPath(path, fill);
        if (layer.Text("line") == null)
            return;
        using var line = new SKPaint
        {
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeCap = SKStrokeCap.Round,
            StrokeJoin = SKStrokeJoin.Round,
            Color = layer.Color("line"),
            StrokeWidth = layer.Number("lineWidth", 4),
        };
        // The line is centred on the outline and covers the fill's edge: at the default width of
        // 4, it reaches 2 units beyond the shape.
        canvas.DrawPath(path, line);
    }
}
