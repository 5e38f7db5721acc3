/*
 * Walks through the widgets of a world once a frame and hands each one in sight to the painter of
 * its kind, all of which fill the same batch. A first walk announces the pictures to the sheets, a
 * second one draws. Each widget sets the batch's clip before it adds anything, and what is left in
 * the batch is drawn at the end. Images are also shown to the backdrop, which picks those that
 * span the canvas.
 */
using System.Numerics;
using Tovik.Runtime;
using Tovik.Runtime.Widgets;
using Tovik.Window.Field;
using Tovik.Window.Graphics;

namespace Tovik.Window.Canvases;

/// <summary>Draws the widgets of a world in their order.</summary>
internal sealed class CanvasPainter(Batch batch, Sheets sheets, Figures figures) : IDisposable
{
    private readonly ImagePainter images = new(batch, sheets);
    private readonly TextPainter texts = new(batch);

    /// <param name="beside">Learns what spans the canvas; null where nothing is seen beside it.</param>
    public void Draw(World world, Backdrop? beside)
    {
        // Note only adds to the backdrop's list, so the last frame's images must go first.
        beside?.Begin();
        var display = world.Display;
        var half = display.Canvas / 2;
        texts.Begin(display.Scale, world.Wording.Language);
        var all = world.Canvases.Walk();
        foreach (ref readonly var seen in all)
            if (seen.Widget is Image { Shown: { } picture, fill: > 0 } && IsInSight(seen, half, out _, out _))
                sheets.Expect(picture);
        foreach (ref readonly var seen in all)
        {
            if (!IsInSight(seen, half, out var low, out var high))
                continue;
            // Null stands for no clip, so widgets that may fill the whole canvas share one state.
            // Canvas coordinates start in the middle; adding half moves them to the lower left
            // corner.
            batch.Clip = low == -half && high == half ? null : ToPixels(display.Pixels, display.Scale, low + half, high + half);
            if (seen.Widget is Image image)
            {
                images.Draw(image, seen);
                beside?.Note(image, seen, half);
            }
            else if (seen.Widget is Text text)
                texts.Draw(text, seen);
            else if (seen.Widget is Showcase { Drawn.Visuals.Count: > 0 } showcase)
                figures.Draw(showcase.Drawn, new Eye(new(Vector2.Transform((seen.Low + seen.High) / 2, seen.Place), 0), seen.Color));
        }
        // The batch is shared, so the last widget's clip must not stay for whoever draws next.
        batch.Clip = null;
        batch.Draw();
    }

    public void Dispose() => texts.Dispose();

    /// <summary>Tells also the part of the canvas in which it is seen.</summary>
    private static bool IsInSight(in Seen seen, Vector2 half, out Vector2 low, out Vector2 high)
    {
        (low, high) = (Vector2.Max(new(seen.Clip.X, seen.Clip.Y), -half), Vector2.Min(new(seen.Clip.Z, seen.Clip.W), half));
        // A transparent text passes here, but TextPainter turns it away itself.
        return (seen.Color.A > 0.002f || seen.Widget is Text) && low.X < high.X && low.Y < high.Y && !Outside(seen, low, high);
    }

    /// <summary>Letters may stick out of their rectangle, so only pictures are left out by it.</summary>
    private static bool Outside(in Seen seen, Vector2 low, Vector2 high)
    {
        if (seen.Widget is Text)
            return false;
        var a = Vector2.Transform(seen.Low, seen.Place);
        var b = Vector2.Transform(seen.High, seen.Place);
        var middle = (a + b) / 2;
        // Half the diagonal is the reach in both directions, which covers the rectangle at any
        // rotation: 30 by 40 reaches 25 from its middle. Some that lie just outside are kept.
        var reach = new Vector2(Vector2.Distance(a, b) / 2);
        return middle.X - reach.X > high.X || middle.Y - reach.Y > high.Y || middle.X + reach.X < low.X || middle.Y + reach.Y < low.Y;
    }

    private static Clip ToPixels(Vector4 picture, float scale, Vector2 low, Vector2 high)
    {
        // Edges are rounded, not sizes, so neighbouring clips meet without a gap. At scale 1.1,
        // with the picture at 0, edges 3 and 7 become 3 and 8, a width of 5.
        var (left, bottom) = ((int)MathF.Round(picture.X + low.X * scale), (int)MathF.Round(low.Y * scale));
        var (right, top) = ((int)MathF.Round(picture.X + high.X * scale), (int)MathF.Round(high.Y * scale));
        return new(left, bottom, right - left, top - bottom);
    }
}
