using SkiaSharp;

namespace Tovik.Bake.Pictures;

/// <summary>The boxes that panels, buttons and cells are made of. They measure in pixels, for they get stretched.</summary>
internal static class Skin
{
    /// <summary>
    /// A rounded box: a gradient from top to bottom, a line around it, a light rim above and a dark lip below
    /// inside the line, and its own shape as a shadow below it.
    /// </summary>
    public static void Box(Painter painter, Attributes layer)
    {
        var canvas = painter.Canvas;
        var recipe = painter.Recipe;
        canvas.Scale(1 / painter.Unit);
        canvas.Translate(-recipe.Width / 2f, -recipe.Height / 2f);

        var drop = layer.Number("drop", 0);
        var lineWidth = layer.Number("lineWidth", 0);
        var radius = layer.Number("radius", 0);
        var outer = Inset(new SKRect(0, 0, recipe.Width, recipe.Height), layer);
        outer.Bottom -= drop;

        if (drop > 0)
            FillBox(canvas, new SKRect(outer.Left, outer.Top + drop, outer.Right, outer.Bottom + drop), radius, layer.Color("shadow", new SKColor(0, 0, 0, 64)));
        if (lineWidth > 0)
            FillBox(canvas, outer, radius, layer.Color("line", new SKColor(0x1d, 0x14, 0x33)));

        var inner = SKRect.Inflate(outer, -lineWidth, -lineWidth);
        using var shape = new SKRoundRect(inner, Math.Max(radius - lineWidth, 0));
        using var paint = new SKPaint { IsAntialias = true };
        var fill = layer.Colors("fill", SKColors.Transparent);
        // The part between the borders is what stretches; a tall panel's gradient belongs there.
        var (top, bottom) = layer.Flag("stretchFill")
            ? (recipe.Borders[1], recipe.Height - recipe.Borders[3])
            : (inner.Top, inner.Bottom);
        if (fill.Length == 1)
            paint.Color = fill[0];
        else if (layer.Flag("across"))
            paint.Shader = SKShader.CreateLinearGradient(new(inner.Left, 0), new(inner.Right, 0), fill, Stops(layer, fill), SKShaderTileMode.Clamp);
        else
            paint.Shader = SKShader.CreateLinearGradient(new(0, top), new(0, bottom), fill, Stops(layer, fill), SKShaderTileMode.Clamp);
        if (lineWidth > 0 && fill.Any(color => color.Alpha < 255))
            Clear(canvas, shape);
        canvas.DrawRoundRect(shape, paint);

        Edge(canvas, shape, layer.Color("rim"), layer.Number("rimWidth", 0));
        Edge(canvas, shape, layer.Color("lip"), -layer.Number("lipWidth", 0));
    }

    /// <summary>margin: room left free around the box: one number, or left, top, right and bottom.</summary>
    private static SKRect Inset(SKRect box, Attributes layer) => layer.Numbers("margin") switch
    {
        [] => box,
        [var all] => SKRect.Inflate(box, -all, -all),
        [var left, var top, var right, var bottom] => new(box.Left + left, box.Top + top, box.Right - right, box.Bottom - bottom),
        _ => throw layer.Error("margin takes one or four numbers"),
    };

    private static float[]? Stops(Attributes layer, SKColor[] fill)
    {
        var stops = layer.Numbers("stops");
        if (stops.Length != 0 && stops.Length != fill.Length)
            throw layer.Error("There must be as many stops as colours");
        return stops.Length == 0 ? null : [.. stops.Select(stop => stop / 100)];
    }

    private static void FillBox(SKCanvas canvas, SKRect box, float radius, SKColor color)
    {
        using var paint = new SKPaint { Color = color, IsAntialias = true };
        canvas.DrawRoundRect(box, radius, radius, paint);
    }

    /// <summary>A see-through fill must not show the line's colour below it.</summary>
    private static void Clear(SKCanvas canvas, SKRoundRect shape)
    {
        using var paint = new SKPaint { BlendMode = SKBlendMode.Clear, IsAntialias = true };
        canvas.DrawRoundRect(shape, paint);
    }

    /// <summary>What the shape leaves uncovered of itself when it moves down (or up) by the width.</summary>
    private static void Edge(SKCanvas canvas, SKRoundRect shape, SKColor color, float width)
    {
        if (width == 0 || color.Alpha == 0)
            return;
        using var moved = new SKRoundRect(shape);
        moved.Offset(0, width);
        using var paint = new SKPaint { Color = color, IsAntialias = true };
        canvas.Save();
        canvas.ClipRoundRect(moved, SKClipOperation.Difference, antialias: true);
        canvas.DrawRoundRect(shape, paint);
        canvas.Restore();
    }
}
