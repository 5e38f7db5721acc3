/*
 * Turns a sprite into one four-cornered piece in the batch, after up to eight coloured copies for
 * its rim. Draw scales, turns and mirrors the eye's right and up into the picture's edges, finds
 * the lower left corner from the pivot, and lets Put fill the corners that the batch hands out.
 * Along turns the edges for a sprite that points somewhere, and Yield fades one that hides the
 * eye's target.
 */
using System.Numerics;
using Tovik.Runtime.Drawing;
using Tovik.Window.Graphics;

namespace Tovik.Window.Field;

/// <summary>Draws pictures that stand facing the camera.</summary>
internal sealed class Upright(Batch batch, Sheets sheets, Bodies bodies)
{
    /// <summary>Nobody disappears behind what is lower.</summary>
    private const float Low = 6;
    private const int RimCopies = 8;
    private const float RimWidth = 0.03f;

    public void Draw(Sprite sprite, in Eye eye)
    {
        if (sprite.picture is not { } picture || sprite.dissolve >= 1)
            return;
        var sheet = sprite is { grey: <= 0, dissolve: <= 0 } ? sheets.Plain(picture) : sheets.Of(picture);
        var body = bodies.Of(picture);
        var frame = body.In(Frame.Of(picture, sheet));
        var (at, scale) = (sprite.Node.Position, sprite.Node.WorldScale);
        var height = sprite.size * scale.Y;
        var width = sprite.size * scale.X * picture.Source.Width / picture.Source.Height;
        var (right, up) = (eye.Right, eye.Up);
        if (sprite.pointing)
            (right, up) = Along(sprite.Node.Forward, right, up);
        if (sprite.lean != 0)
        {
            // Degrees, counterclockwise as seen: at 90 the top points to the left.
            var (sin, cos) = MathF.SinCos(sprite.lean * MathF.PI / 180);
            (right, up) = (right * cos + up * sin, up * cos - right * sin);
        }
        var foot = float.IsNaN(sprite.pivot.Y) ? body.Foot : sprite.pivot.Y;
        right *= sprite.flip ? -width : width;
        up *= height;
        // Offsets are fractions of the whole picture, so this comes before the edges shrink to the
        // body's part. A flipped sprite mirrors about its pivot, as right is already negative.
        var low = at + right * (body.Left - sprite.pivot.X) + up * (body.Bottom - foot);
        var cover = sprite.flash > 0 ? sprite.flashColor.Fade(sprite.flash) : eye.Haze(at);
        var tint = sprite.tint * eye.Light;
        if (sprite.yields)
            tint = tint.Fade(Yield(at, width, height, eye));
        var paint = new Paint(tint, sprite.glow, sprite.grey, cover, sprite.dissolve);
        (right, up) = (right * body.Width, up * body.Height);
        if (sprite.rim.A > 0)
        {
            // Its shape in one colour, a little aside in every direction.
            var rim = new Paint(Color.White.Fade(sprite.rim.A * tint.A), cover: sprite.rim with { A = 1 });
            // The batch keeps its order, so the copies must come before the picture that covers
            // their middle.
            for (var i = 0; i < RimCopies; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / RimCopies);
                Put(batch.Add(sheet, sheet.Facing), frame, low + (eye.Right * cos + eye.Up * sin) * (height * RimWidth), right, up, rim);
            }
        }
        Put(batch.Add(sheet, paint), frame, low, right, up, paint);
    }

    /// <summary>What is left of a figure that stands between the eye and its target; it fades as the two come together.</summary>
    private static float Yield(Vector3 at, float width, float height, in Eye eye)
    {
        if (height < Low || eye.Depth(at) >= eye.Depth(eye.Target))
            return 1;
        var from = eye.Target - at;
        // Aside is 1 at half a width from the position; above is 0 where the target lies 0.3
        // heights over it.
        var (aside, above) = (MathF.Abs(Vector3.Dot(from, eye.Right)) / width * 2, MathF.Abs(Vector3.Dot(from, eye.Up) / height * 2 - 0.6f));
        // The larger distance counts: from 1.4 on nothing fades, 1.2 leaves 0.7, and 1 or less
        // leaves 0.4.
        return 1 - 0.6f * Math.Clamp((1.4f - MathF.Max(aside, above)) * 2.5f, 0, 1);
    }

    /// <summary>The edges of a picture whose top points in a direction of the field.</summary>
    private static (Vector3 Right, Vector3 Up) Along(Vector3 way, Vector3 right, Vector3 up)
    {
        var seen = new Vector2(Vector3.Dot(way, right), Vector3.Dot(way, up));
        // Seen almost end on, the direction has no length to normalize, so the edges stay as they
        // are.
        if (seen.LengthSquared() < 1e-6f)
            return (right, up);
        seen = Vector2.Normalize(seen);
        // Both stay at right angles: for a way seen as (1, 0), up becomes right and right becomes
        // -up.
        return (right * seen.Y - up * seen.X, right * seen.X + up * seen.Y);
    }

    public static void Put(Span<Vertex> corners, Frame frame, Vector3 low, Vector3 right, Vector3 up, in Paint paint)
    {
        // The order must match the batch's corner numbers: lower left, lower right, upper right,
        // upper left.
        corners[0] = new(low, new(frame.Left, frame.Bottom), paint);
        corners[1] = new(low + right, new(frame.Right, frame.Bottom), paint);
        corners[2] = new(low + right + up, new(frame.Right, frame.Top), paint);
        corners[3] = new(low + up, new(frame.Left, frame.Top), paint);
    }
}
