/*
 * Turns one image at a time into quads of the shared batch. Draw sets the sheet, place and paint
 * that all further steps read, so they work only within its call. Round kinds of filling go
 * straight to Round; for the rest Limit sets the shown part, and the picture is then tiled, cut
 * into nine by its borders, or put down whole. These three end in Put, which cuts each piece to
 * the shown part. Everything is reckoned in the widget's own coordinates, and only Corner applies
 * its place.
 */
using System.Numerics;
using Tovik.Runtime.Drawing;
using Tovik.Runtime.Widgets;
using Tovik.Window.Graphics;

namespace Tovik.Window.Canvases;

/// <summary>Draws pictures into rectangles: stretched, with kept borders, repeated, in part.</summary>
internal sealed class ImagePainter(Batch batch, Sheets sheets)
{
    private Sheet sheet;
    private Matrix3x2 place;
    private Paint paint;
    /// <summary>
    /// The part of the rectangle that may be seen, in the widget's coordinates. Limit sets it anew
    /// for each image, Tile may narrow it, and Put cuts by it, so Limit has to come before any Put.
    /// </summary>
    private Vector2 shownLow;
    private Vector2 shownHigh;

    public void Draw(Image image, in Seen seen)
    {
        var fill = Math.Clamp(image.fill, 0, 1);
        var (low, high) = (seen.Low, seen.High);
        // An empty rectangle ends here, so later divisions by its size are never by zero.
        if (fill <= 0 || low.X >= high.X || low.Y >= high.Y)
            return;
        var picture = image.Shown;
        (sheet, place, paint) = (sheets.Of(picture), seen.Place, new(seen.Color, image.glow, image.grey ? 1 : 0));
        var frame = Frame.Of(picture, sheet);
        if (image.whole && picture != null)
            Shrink(picture, ref low, ref high);
        // A full clock is an ordinary picture and goes on below, where borders and tiles count.
        // Round does not use the shown part, so it can leave before Limit.
        if (image.filling >= Filling.Clock && fill < 1)
        {
            Round(frame, low, high, fill, image.filling == Filling.Clock);
            return;
        }
        Limit(low, high, fill, image.filling);
        if (picture != null && picture.Borders != default)
            (low, high) = Follow(picture.Borders, low, high);
        if (picture != null && (image.tiled || image.shift != Vector2.Zero))
            Tile(picture, frame, low, high, image.shift);
        else if (picture != null && picture.Borders != default)
            // A bar becomes shorter, so that its end stays round.
            Stretch(picture, frame, sheet.Pixel, shownLow, shownHigh);
        else
            Put(low, high, frame);
    }

    private static void Shrink(Picture picture, ref Vector2 low, ref Vector2 high)
    {
        var (room, size) = (high - low, new Vector2(picture.Width, picture.Height));
        // The tighter direction decides, and the rest is shared between both sides: 200 by 100 in
        // a room of 100 by 100 is halved to 100 by 50, with 25 left free above and below.
        size *= MathF.Min(room.X / size.X, room.Y / size.Y);
        (low, high) = ((low + high - size) / 2, (low + high + size) / 2);
    }

    /// <summary>Sets which part of the rectangle a bar has reached.</summary>
    private void Limit(Vector2 low, Vector2 high, float fill, Filling filling)
    {
        (shownLow, shownHigh) = (low, high);
        var part = (high - low) * fill;
        // Only one edge moves. At a quarter, a bar from 0 to 200 that fills to the right is shown
        // from 0 to 50, one that fills to the left from 150 to 200. A filling not named here keeps
        // the whole rectangle.
        switch (filling)
        {
            case Filling.Right:
                shownHigh.X = low.X + part.X;
                break;
            case Filling.Left:
                shownLow.X = high.X - part.X;
                break;
            case Filling.Up:
                shownHigh.Y = low.Y + part.Y;
                break;
            case Filling.Down:
                shownLow.Y = high.Y - part.Y;
                break;
        }
    }

    /// <summary>A bar with borders keeps its rounded end at every length, down to the two borders side by side.</summary>
    private (Vector2 Low, Vector2 High) Follow(Edges edges, Vector2 low, Vector2 high)
    {
        // Never more than the rectangle itself, so the result stays within it even where the
        // borders need more room.
        var least = Vector2.Min(high - low, new(edges.Left + edges.Right, edges.Top + edges.Bottom));
        return (Vector2.Min(shownLow, high - least), Vector2.Max(shownHigh, low + least));
    }

    private void Stretch(Picture picture, Frame frame, Vector2 pixel, Vector2 low, Vector2 high)
    {
        var edges = picture.Borders;
        // A rectangle that is smaller than the borders shrinks them.
        var shrink = MathF.Min(1, MathF.Min(Share(high.X - low.X, edges.Left + edges.Right), Share(high.Y - low.Y, edges.Top + edges.Bottom)));
        // Leads from the units of the borders to coordinates on the sheet.
        var texel = pixel * picture.Density;
        // Four lines each way bound the nine pieces. In a width of 30, borders of 20 and 40 are
        // halved to 10 and 20; the middle is then empty, and Put leaves it out.
        Span<float> x = [low.X, low.X + edges.Left * shrink, high.X - edges.Right * shrink, high.X];
        Span<float> y = [low.Y, low.Y + edges.Bottom * shrink, high.Y - edges.Top * shrink, high.Y];
        Span<float> u = [frame.Left, frame.Left + edges.Left * texel.X, frame.Right - edges.Right * texel.X, frame.Right];
        Span<float> v = [frame.Bottom, frame.Bottom - edges.Bottom * texel.Y, frame.Top + edges.Top * texel.Y, frame.Top];
        for (var row = 0; row < 3; row++)
        {
            // The room is what the piece would take up on the sheet at the scale of the borders.
            // For the borders it equals their own size, so Strip changes only the middle ones.
            var (bottom, top) = Strip(v[row], v[row + 1], (y[row + 1] - y[row]) / shrink * texel.Y);
            for (var column = 0; column < 3; column++)
            {
                var (left, right) = Strip(u[column], u[column + 1], (x[column + 1] - x[column]) / shrink * texel.X);
                Put(new(x[column], y[row]), new(x[column + 1], y[row + 1]), new(left, top, right, bottom));
            }
        }
    }

    /// <summary>A middle that would be squeezed shows only its centre: else it is read from a more blurred level of the sheet than the borders, and nicks the outline.</summary>
    private static (float From, float To) Strip(float from, float to, float room)
    {
        // The sign follows the direction, since v runs downwards from bottom to top. From 0.2 to
        // 0.6 with room for 0.1, 0.15 goes at either end and 0.35 to 0.45 remains.
        var spare = MathF.CopySign(MathF.Max(0, MathF.Abs(to - from) - room) / 2, to - from);
        return (from + spare, to - spare);
    }

    /// <summary>
    /// Without borders nothing needs to shrink, and there is no division by zero.
    /// </summary>
    private static float Share(float room, float needed) => needed <= 0 ? 1 : room / needed;

    private void Tile(Picture picture, Frame frame, Vector2 low, Vector2 high, Vector2 shift)
    {
        var size = new Vector2(picture.Width, picture.Height);
        // Begins less than one tile before the edge, so that no gap opens there: a shift of 0.25
        // begins three quarters of a tile early, a whole number right at the edge. The overhang is
        // cut by Put. The picture's size must be above zero, as the loops advance by it.
        var begin = low + (shift - new Vector2(MathF.Ceiling(shift.X), MathF.Ceiling(shift.Y))) * size;
        (shownLow, shownHigh) = (Vector2.Max(shownLow, low), Vector2.Min(shownHigh, high));
        for (var y = begin.Y; y < high.Y; y += size.Y)
            for (var x = begin.X; x < high.X; x += size.X)
                Put(new(x, y), new Vector2(x, y) + size, frame);
    }

    /// <summary>Adds a piece, or what the limits leave of it.</summary>
    private void Put(Vector2 low, Vector2 high, Frame frame)
    {
        var (left, bottom) = (MathF.Max(low.X, shownLow.X), MathF.Max(low.Y, shownLow.Y));
        var (right, top) = (MathF.Min(high.X, shownHigh.X), MathF.Min(high.Y, shownHigh.Y));
        if (left >= right || bottom >= top)
            return;
        if (left != low.X || right != high.X || bottom != low.Y || top != high.Y)
        {
            var size = high - low;
            // The picture is cut by the same shares as the piece, not squeezed: if only 25 of 100
            // units are shown, it gives its first quarter.
            frame = frame.Part((left - low.X) / size.X, (bottom - low.Y) / size.Y, (right - low.X) / size.X, (top - low.Y) / size.Y);
        }
        var corners = batch.Add(sheet, paint);
        corners[0] = Corner(new(left, bottom), new(frame.Left, frame.Bottom));
        corners[1] = Corner(new(right, bottom), new(frame.Right, frame.Bottom));
        corners[2] = Corner(new(right, top), new(frame.Right, frame.Top));
        corners[3] = Corner(new(left, top), new(frame.Left, frame.Top));
    }

    private void Round(Frame frame, Vector2 low, Vector2 high, float fill, bool clockwise)
    {
        // Each quad takes two entries, and each entry holds two corners: X and Y, then Z and W.
        Span<Vector4> pieces = stackalloc Vector4[Sector.Most * 2];
        var count = Sector.Cut(fill, pieces);
        var (middle, half) = ((low + high) / 2, (high - low) / 2);
        // Counterclockwise, the sector is mirrored before both position and picture spot are taken
        // from it, so the sweep turns round but the picture does not.
        var way = new Vector2(clockwise ? 1 : -1, 1);
        for (var i = 0; i < count * 2; i += 2)
        {
            var corners = batch.Add(sheet, paint);
            for (var c = 0; c < 4; c++)
            {
                var pair = pieces[i + c / 2];
                var at = (c % 2 == 0 ? new Vector2(pair.X, pair.Y) : new Vector2(pair.Z, pair.W)) * way;
                // Corners run from -1 to 1 around the middle, shares of the picture from 0 to 1:
                // (1, -1) is the lower right corner and becomes (1, 0).
                corners[c] = Corner(middle + at * half, frame.At(at.X / 2 + 0.5f, at.Y / 2 + 0.5f));
            }
        }
    }

    private Vertex Corner(Vector2 at, Vector2 spot) => new(new(Vector2.Transform(at, place), 0), spot, paint);
}
