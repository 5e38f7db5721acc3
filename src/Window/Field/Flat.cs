/*
 * Turns marks and sprite shadows into four-cornered pieces on the ground and adds them to the
 * batch. A full mark is one piece, or the three pieces of its hull if it is large and the hull is
 * known; a partly filled one is cut into sectors. All positions come from a middle and two
 * half-edges, right and far, which the eye lays on its ground.
 */
using System.Numerics;
using Tovik.Runtime.Drawing;
using Tovik.Window.Graphics;

namespace Tovik.Window.Field;

/// <summary>Draws what lies on the ground.</summary>
internal sealed class Flat(Batch batch, Sheets sheets)
{
    /// <summary>Units from the middle to the edges, added up. Of smaller ones the empty corners are not worth more pieces.</summary>
    private const float Large = 6;

    private static readonly Color Dark = new(0.08f, 0.12f, 0.16f, 0.5f);

    /// <summary>
    /// Keeps the task, not just its result, so that a picture is scanned once, even if many marks
    /// ask while it runs.
    /// </summary>
    private readonly Dictionary<Picture, Task<Hull?>> hulls = [];

    public void Draw(Mark mark, in Eye eye)
    {
        var sheet = sheets.Plain(mark.picture);
        var frame = Frame.Of(mark.picture, sheet);
        var paint = new Paint(mark.tint * eye.Light, mark.glow);
        var node = mark.Node;
        var (at, scale) = (node.Position, node.WorldScale);
        // Lay drops the height and turns Z into the eye's own direction for far. On a canvas a
        // half-edge of 2 along Z becomes 0.9 upwards.
        var right = eye.Lay(Vector3.Transform(new(mark.size.X / 2 * scale.X, 0, 0), node.Rotation));
        var far = eye.Lay(Vector3.Transform(new(0, 0, mark.size.Y / 2 * scale.Z), node.Rotation));
        if (mark.fill >= 1)
        {
            // A mark of 8 by 8 at scale 1 gives 4 + 4 and passes; 6 by 6 gives exactly 6 and stays
            // whole.
            if (mark.picture is { } picture && right.Length() + far.Length() > Large && HullOf(picture) is { } hull)
                Put(hull, sheet, frame, at, right, far, paint);
            else
                Put(batch.Add(sheet), frame, at, right, far, paint);
            return;
        }
        // Each piece takes two vectors, which hold four points.
        Span<Vector4> pieces = stackalloc Vector4[Sector.Most * 2];
        var count = Sector.Cut(mark.fill, pieces);
        for (var i = 0; i < count; i++)
        {
            var corners = batch.Add(sheet);
            var (a, b) = (pieces[i * 2], pieces[i * 2 + 1]);
            Span<Vector2> points = [new(a.X, a.Y), new(a.Z, a.W), new(b.X, b.Y), new(b.Z, b.W)];
            // Points run from -1 to 1 around the middle, the frame from 0 to 1: -1 becomes 0, and
            // 0 becomes 0.5.
            for (var c = 0; c < 4; c++)
                corners[c] = new(at + right * points[c].X + far * points[c].Y, frame.At(points[c].X / 2 + 0.5f, points[c].Y / 2 + 0.5f), paint);
        }
    }

    /// <summary>The higher something flies, the wider and paler its shadow is.</summary>
    public void Shadow(Sprite sprite, in Eye eye)
    {
        var (at, scale) = (sprite.Node.Position, sprite.Node.WorldScale);
        // Height in sizes of the sprite: 3 units up at size 1.5 is about 2, which makes the shadow
        // 1.4 times as wide and divides its strength by 3. The small addend prevents a division by
        // zero.
        var height = MathF.Max(0, at.Y - eye.Floor) / (sprite.size * MathF.Abs(scale.Y) + 0.01f);
        var half = 0.96f * sprite.size * sprite.shadow * MathF.Abs(scale.X) / 2 * (1 + height * 0.2f);
        var paint = new Paint((Dark * eye.Light).Fade(sprite.tint.A * (1 - sprite.dissolve) / (1 + height)));
        Put(batch.Add(sheets.White.Id, Finish.Shadow), Frame.FromMiddle, at with { Y = eye.Floor }, new(half, 0, 0), eye.Lay(new(0, 0, half)), paint);
    }

    /// <summary>Null until it has been found out, which no frame waits for.</summary>
    private Hull? HullOf(Picture picture)
    {
        if (!hulls.TryGetValue(picture, out var hull))
            hulls[picture] = hull = Task.Run(() => Hull.Of(picture));
        // A scan that failed stays in the dictionary, so its picture keeps being drawn as a whole.
        return hull.IsCompletedSuccessfully ? hull.Result : null;
    }

    private void Put(Hull hull, Sheet sheet, Frame frame, Vector3 at, Vector3 right, Vector3 far, in Paint paint)
    {
        for (var piece = 0; piece < Hull.Pieces; piece++)
        {
            var corners = batch.Add(sheet);
            for (var i = 0; i < corners.Length; i++)
            {
                var point = hull.Corner(piece, i);
                // The same share places the corner and picks the texture, so the cut picture looks
                // just like the whole one.
                corners[i] = new(at + right * (point.X * 2 - 1) + far * (point.Y * 2 - 1), frame.At(point.X, point.Y), paint);
            }
        }
    }

    /// <summary>
    /// Counter-clockwise from the near left corner; right and far are half-edges.
    /// </summary>
    private static void Put(Span<Vertex> corners, Frame frame, Vector3 at, Vector3 right, Vector3 far, in Paint paint)
    {
        corners[0] = new(at - right - far, new(frame.Left, frame.Bottom), paint);
        corners[1] = new(at + right - far, new(frame.Right, frame.Bottom), paint);
        corners[2] = new(at + right + far, new(frame.Right, frame.Top), paint);
        corners[3] = new(at - right + far, new(frame.Left, frame.Top), paint);
    }
}
