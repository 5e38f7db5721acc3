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
        var inner = SKRect.Inflate(outer, -lineWidth, -lineWidth);
        using var shape = new SKRoundRect(inner, Math.Max(radius - lineWidth, 0));

        if (drop > 0)
            Shadow(canvas, outer, radius, drop, layer.Color("shadow", new SKColor(0, 0, 0, 64)));
        if (lineWidth > 0)
            Line(canvas, outer, radius, layer.Color("line", new SKColor(0x1d, 0x14, 0x33)), layer.Colors("fill").All(color => color.Alpha == 255) ? null : shape);
        using var fill = ReadFill(layer, inner, recipe);
        canvas.DrawRoundRect(shape, fill);
        Edge(canvas, shape, layer.Color("rim"), layer.Number("rimWidth", 0));
        Edge(canvas, shape, layer.Color("lip"), -layer.Number("lipWidth", 0));
    }

    private static SKPaint ReadFill(Attributes layer, SKRect box, Recipe recipe)
    {
        if (layer.Flag("across"))
            return Fill.Along(layer, new(box.Left, 0), new(box.Right, 0));
        // The part between the borders is what stretches; a tall panel's gradient belongs there.
        return layer.Flag("stretchFill")
            ? Fill.Along(layer, new(0, recipe.Borders[1]), new(0, recipe.Height - recipe.Borders[3]))
            : Fill.Along(layer, new(0, box.Top), new(0, box.Bottom));
    }

    /// <summary>margin: room left free around the box: one number, or left, top, right and bottom.</summary>
    private static SKRect Inset(SKRect box, Attributes layer) => layer.Numbers("margin") switch
    {
        [] => box,
        [var all] => SKRect.Inflate(box, -all, -all),
        [var left, var top, var right, var bottom] => new(box.Left + left, box.Top + top, box.Right - right, box.Bottom - bottom),
        _ => throw layer.Error("margin takes one or four numbers"),
    };

    private static void Shadow(SKCanvas canvas, SKRect box, float radius, float drop, SKColor color)
    {
        using var paint = new SKPaint { Color = color, IsAntialias = true };
        box.Offset(0, drop);
        canvas.DrawRoundRect(box, radius, radius, paint);
    }

    /// <summary>The line lies under an opaque fill, which leaves no seam, and leaves room for a see-through one.</summary>
    private static void Line(SKCanvas canvas, SKRect outer, float radius, SKColor color, SKRoundRect? hole)
    {
        using var paint = new SKPaint { Color = color, IsAntialias = true };
        using var shape = new SKRoundRect(outer, radius);
        if (hole == null)
            canvas.DrawRoundRect(shape, paint);
        else
            canvas.DrawRoundRectDifference(shape, hole, paint);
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
