/*
 * Places a quad for each letter of a text, with letters drawn to the size at which they are seen.
 * Begin takes the scale and language of the frame and must come before its first Draw. Draw
 * chooses a size in pixels and a unit that leads back to the canvas; the inner Draw then runs once
 * for the outline, if there is one, and once for the letters.
 */
using System.Numerics;
using Tovik.Runtime.Drawing;
using Tovik.Runtime.Widgets;
using Tovik.Window.Graphics;

namespace Tovik.Window.Canvases;

/// <summary>Draws texts: first the outlines of all letters, then the letters, so that none covers its neighbour.</summary>
internal sealed class TextPainter(Batch batch) : IDisposable
{
    private readonly Letters letters = new();
    private float pixels;
    private string language = "";

    /// <param name="scale">Pixels for one canvas unit.</param>
    public void Begin(float scale, string tongue)
    {
        (pixels, language) = (scale, tongue);
        // This may unload the sheets of letters, so nothing still waiting in the batch may use
        // them.
        letters.Begin();
    }

    public void Draw(Text text, in Seen seen)
    {
        var glyphs = text.Glyphs;
        if (glyphs.Length == 0 || seen.Color.A <= 0.002f)
            return;
        var zoom = new Vector2(seen.Place.M11, seen.Place.M12).Length();
        if (zoom < 0.01f)
            return;
        // A text that pops up is drawn from the letters of its usual size; one that stays much larger has letters of its own.
        var sharp = zoom is > 0.6f and < 1.3f ? 1 : MathF.Pow(1.3f, MathF.Round(MathF.Log(zoom, 1.3f)));
        // Zooms far from 1 are rounded to powers of 1.3, so a growing text needs only a few sizes.
        // At zoom 2 the step is 1.3 cubed, about 2.2: a letter of usually 30 pixels is drawn at
        // about 66 and shown at 60.
        var size = text.FontSize * pixels * sharp;
        var unit = 1 / (pixels * sharp);
        // Turned or zoomed letters are not moved to whole pixels, as Snap reckons with a mere
        // shift.
        var straight = seen.Place.M12 == 0 && seen.Place.M21 == 0 && zoom == 1;
        if (text.OutlineWidth > 0 && text.style.outline.A > 0)
            Draw(glyphs, seen, size, text.OutlineWidth * pixels * sharp, unit, straight, text.style.outline);
        Draw(glyphs, seen, size, 0, unit, straight, null);
    }

    public void Dispose() => letters.Dispose();

    private void Draw(ReadOnlySpan<Glyph> glyphs, in Seen seen, float size, float pen, float unit, bool straight, Color? outline)
    {
        var paint = new Paint((outline ?? seen.Color) with { A = (outline?.A ?? 1) * seen.Color.A });
        foreach (ref readonly var glyph in glyphs)
        {
            // A letter without a picture leaves its place empty; the others have places of their
            // own.
            if (letters.Find(glyph.Code, language, size, pen) is not { } letter)
                continue;
            var low = glyph.Place + letter.Offset * unit;
            if (straight)
                low = Snap(low, seen.Place.Translation);
            var high = low + letter.Size * unit;
            // Colours set within the text count for the letters, not for their outline.
            var own = outline == null && glyph.Color is { } tagged ? new Paint(tagged.Fade(seen.Color.A)) : paint;
            var frame = letter.Frame;
            var corners = batch.Add(letter.Sheet, Finish.Facing);
            corners[0] = Corner(low, seen.Place, new(frame.Left, frame.Bottom), own);
            corners[1] = Corner(new(high.X, low.Y), seen.Place, new(frame.Right, frame.Bottom), own);
            corners[2] = Corner(high, seen.Place, new(frame.Right, frame.Top), own);
            corners[3] = Corner(new(low.X, high.Y), seen.Place, new(frame.Left, frame.Top), own);
        }
    }

    /// <summary>Moves a letter onto whole pixels, where it is sharpest.</summary>
    private Vector2 Snap(Vector2 at, Vector2 from)
    {
        var pixel = (at + from) * pixels;
        // The shift is taken off again because Corner adds it. With 2 pixels a unit, 3.2 shifted
        // by 1 is at pixel 8.4, goes to 8 and gives 3.
        return new Vector2(MathF.Round(pixel.X), MathF.Round(pixel.Y)) / pixels - from;
    }

    private static Vertex Corner(Vector2 at, in Matrix3x2 place, Vector2 spot, in Paint paint) => new(new(Vector2.Transform(at, place), 0), spot, paint);
}
