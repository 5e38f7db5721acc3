/*
 * Strews marks over a ground tile, at places drawn from a seeded Random, so the same attributes
 * give the same picture. Patches and Scatter each read their attributes and give Strew a function
 * that prepares one mark; Strew chooses colour and place and draws the mark nine times. Scatter
 * finds the drawing method by name in Marks. Those methods draw about the origin and may change
 * the canvas and the paint they are given.
 */
using SkiaSharp;

namespace Tovik.Bake.Pictures;

/// <summary>What covers a ground that repeats without a seam: soft patches of colour and scattered marks.</summary>
internal static class GroundCover
{
    private static readonly Dictionary<string, Action<SKCanvas, SKPaint, float, Random>> Marks = new()
    {
        ["tuft"] = Tuft,
        ["pebble"] = Pebble,
        ["crack"] = Crack,
        ["ripple"] = Ripple,
        ["flake"] = Flake,
        ["flower"] = Flower,
        ["slab"] = Slab,
    };

    public static void Patches(Painter painter, Attributes layer)
    {
        var size = layer.Number("size", 8);
        // All patches share this one blur, which lives until Strew has drawn the last of them.
        using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, layer.Number("soft", 2.5f));
        Strew(painter, layer, 38, (paint, random) =>
        {
            paint.MaskFilter = blur;
            // From half to one and a half times the size.
            var radius = size * (0.5f + random.NextSingle());
            return () => painter.Canvas.DrawOval(0, 0, radius * 1.3f, radius, paint);
        });
    }

    public static void Scatter(Painter painter, Attributes layer)
    {
        var shape = layer.Required("shape");
        if (!Marks.TryGetValue(shape, out var draw))
            throw layer.Error($"There is no mark named {shape}; there are {string.Join(", ", Marks.Keys)}");
        var size = layer.Number("size", 1.2f);
        // Only the crack makes use of this: tuft, ripple and flake set a width of their own, and
        // the other marks are filled.
        var thin = layer.Number("thin", 1);
        Strew(painter, layer, 300, (paint, random) =>
        {
            var length = size * (0.7f + random.NextSingle() * 0.8f);
            // The random numbers of a mark are fixed by one seed, and each of its nine copies
            // starts anew from it. With a shared Random the copies would differ and the seam would
            // show.
            var seed = random.Next();
            paint.StrokeWidth = thin;
            return () =>
            {
                // The marks change their paint, the crack even multiplies its line width, so each
                // copy needs a fresh clone.
                using var own = paint.Clone();
                draw(painter.Canvas, own, length, new Random(seed));
            };
        });
    }

    /// <summary>Draws each mark once more on every side of the tile, so that what leaves on one side enters on the other.</summary>
    private static void Strew(Painter painter, Attributes layer, int usual, Func<SKPaint, Random, Action> prepare)
    {
        var colors = layer.Colors("fill", SKColors.White);
        var random = new Random((int)layer.Number("seed", 5));
        // Divided by the unit, the size is in the measure in which the marks are drawn. Places run
        // from minus half to plus half of it.
        var (width, height) = (painter.Recipe.Width / painter.Unit, painter.Recipe.Height / painter.Unit);
        for (var count = (int)layer.Number("count", usual); count > 0; count--)
        {
            using var paint = new SKPaint { IsAntialias = true, Color = colors[random.Next(colors.Length)], StrokeCap = SKStrokeCap.Round };
            var (x, y) = ((random.NextSingle() - 0.5f) * width, (random.NextSingle() - 0.5f) * height);
            // Called once for each mark, after its colour and place. Moving any of these random
            // draws changes the whole picture for a given seed.
            var draw = prepare(paint, random);
            // On a tile 100 wide, a mark at 48 that reaches 5 to each side ends at 53; its copy at
            // -52 covers the strip from -50 to -47. This works as long as a mark reaches out less
            // than a whole tile.
            for (var column = -1; column <= 1; column++)
                for (var row = -1; row <= 1; row++)
                {
                    // Undoes the shift and also the turning and scaling that the mark does itself.
                    painter.Canvas.Save();
                    painter.Canvas.Translate(x + column * width, y + row * height);
                    draw();
                    painter.Canvas.Restore();
                }
        }
    }

    private static void Tuft(SKCanvas canvas, SKPaint paint, float size, Random random)
    {
        paint.StrokeWidth = 0.3f;
        canvas.DrawLine(0, 0, -0.4f, -size, paint);
        canvas.DrawLine(0.4f, 0, 0.5f, -size * 1.2f, paint);
        canvas.DrawLine(0.8f, 0, 1.3f, -size, paint);
    }

    private static void Pebble(SKCanvas canvas, SKPaint paint, float size, Random random)
    {
        canvas.RotateDegrees(random.Next(-25, 25));
        canvas.DrawOval(0, 0, size, size * 0.65f, paint);
        // A highlight up and to the left, with a quarter of the stone's alpha: 200 gives 50.
        paint.Color = new SKColor(255, 255, 255, (byte)(paint.Color.Alpha / 4));
        canvas.DrawOval(-size * 0.2f, -size * 0.2f, size * 0.55f, size * 0.28f, paint);
    }

    private static void Crack(SKCanvas canvas, SKPaint paint, float size, Random random)
    {
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeJoin = SKStrokeJoin.Round;
        paint.StrokeWidth *= size * 0.12f;
        using var outline = new SKPathBuilder();
        var heading = random.NextSingle() * MathF.Tau;
        SKPoint at = default;
        outline.MoveTo(at);
        for (var step = 0; step < 4; step++)
        {
            // Each of the four steps turns by at most 0.9 radians, so the crack wanders but does
            // not double back at once. Its height is flattened to 0.7.
            heading += (random.NextSingle() - 0.5f) * 1.8f;
            at += new SKPoint(MathF.Cos(heading) * size, MathF.Sin(heading) * size * 0.7f);
            outline.LineTo(at);
        }
        using var path = outline.Detach();
        canvas.DrawPath(path, paint);
    }

    private static void Slab(SKCanvas canvas, SKPaint paint, float size, Random random)
    {
        canvas.RotateDegrees(random.Next(-6, 6));
        canvas.DrawRoundRect(-size / 2, -size * 0.35f, size, size * 0.7f, size * 0.12f, size * 0.12f, paint);
    }

    private static void Ripple(SKCanvas canvas, SKPaint paint, float size, Random random)
    {
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = 0.3f;
        using var outline = new SKPathBuilder();
        outline.MoveTo(-size * 2, 0);
        // A curve reaches half as high as its control point, so the wave rises and falls by 0.3 of
        // the size.
        outline.QuadTo(-size, -size * 0.6f, 0, 0);
        outline.QuadTo(size, size * 0.6f, size * 2, 0);
        using var path = outline.Detach();
        canvas.DrawPath(path, paint);
    }

    private static void Flake(SKCanvas canvas, SKPaint paint, float size, Random random)
    {
        paint.StrokeWidth = 0.2f;
        // Scaling before the turns flattens the finished star; after them it would distort each
        // line along its own direction.
        canvas.Scale(1, 0.8f);
        // Each line runs through the centre, so three of them make six arms.
        for (var arm = 0; arm < 3; arm++)
        {
            canvas.DrawLine(0, -size, 0, size, paint);
            canvas.RotateDegrees(60);
        }
    }

    private static void Flower(SKCanvas canvas, SKPaint paint, float size, Random random)
    {
        // Five turns of 72 degrees make a full circle. The heart is drawn last, over the inner
        // ends of the petals, and keeps their alpha.
        for (var petal = 0; petal < 5; petal++)
        {
            canvas.DrawCircle(0, -size * 0.5f, size * 0.36f, paint);
            canvas.RotateDegrees(72);
        }
        paint.Color = new SKColor(255, 216, 74, paint.Color.Alpha);
        canvas.DrawCircle(0, 0, size * 0.3f, paint);
    }
}
