/*
 * Builds bands out of four-cornered pieces whose sides Side turns towards the camera. A beam is
 * straight and is cut only where its picture repeats. Trails and lines go point by point: Begin
 * sets the start, and each Next adds a piece from the last point to the new one, with the last
 * fields carrying the end of one piece over to the next.
 */
using System.Numerics;
using Tovik.Runtime.Drawing;
using Tovik.Runtime.Time;
using Tovik.Window.Graphics;

namespace Tovik.Window.Field;

/// <summary>Draws beams, trails and lines: bands through points that turn their broad side to the camera.</summary>
internal sealed class Strips(Batch batch, Sheets sheets)
{
    /// <summary>Enough for any length on screen; a beam with a tiny picture is not drawn beyond.</summary>
    private const int MostPieces = 200;

    /// <summary>
    /// Valid only between a Begin and the calls of Next that follow it.
    /// </summary>
    private Vector3 lastAt;
    private Vector3 lastSide;
    private float lastAlong;
    private Paint lastPaint;
    private bool begun;

    public void Draw(Beam beam, in Eye eye)
    {
        var sheet = sheets.Of(beam.picture);
        var frame = Frame.Of(beam.picture, sheet);
        var paint = new Paint(beam.tint * eye.Light, beam.glow);
        var node = beam.Node;
        var way = Vector3.Transform(new(0, 0, node.WorldScale.Z), node.Rotation);
        var length = way.Length();
        if (length < 1e-4f)
            return;
        var side = Side(way, node.Position, eye) * (beam.width * node.WorldScale.X / 2);
        // The share of the beam that one picture covers: repeat 4 on a length of 10 gives 0.4.
        var piece = beam.repeat > 0 ? beam.repeat / length : 1;
        var gone = beam.repeat > 0 ? (float)(beam.flow * GameTime.Now % 1) : 0;
        // The remainder keeps the sign of a negative flow: -0.25 becomes 0.75.
        if (gone < 0)
            gone++;
        for (var (k, from) = (0, 0f); from < 1 && k < MostPieces; k++)
        {
            // The first piece shows only the end of the picture that has flowed in. With gone 0.25
            // and piece 0.4 it starts at 0.75 and covers 0 to 0.1 of the beam.
            var begin = k == 0 ? 1 - gone : 0;
            // Otherwise the first piece would begin at 1 and have no length.
            if (gone == 0)
                begin = 0;
            var to = MathF.Min(1, from + (1 - begin) * piece);
            // Less than 1 where the beam's end cuts the picture off, so that it isn't squeezed.
            var end = begin + (to - from) / piece;
            Put(sheet.Id, frame, node.Position + way * from, side, begin, paint, node.Position + way * to, side, end, paint);
            // The tiny step keeps rounding just below 1 from adding a sliver at the end.
            from = to + 1e-6f;
        }
    }

    public void Draw(Trail trail, in Eye eye)
    {
        if (trail.Count == 0)
            return;
        var sheet = sheets.Of(trail.picture);
        var frame = Frame.Of(trail.picture, sheet);
        var half = trail.width * trail.Node.WorldScale.X / 2;
        // The band starts at the node itself, so it stays attached between recorded points.
        Begin(trail.Node.Position);
        for (var i = 0; i < trail.Count; i++)
        {
            var (at, age) = trail[i];
            // Age narrows the band, to nothing at 1, and also serves as the place along the
            // picture.
            Next(sheet.Id, frame, at, half * (1 - age), age, new(Color.Mix(trail.tint, trail.end, age) * eye.Light, trail.glow), eye);
        }
    }

    public void Draw(Line line, in Eye eye)
    {
        var sheet = sheets.Of(line.picture);
        var frame = Frame.Of(line.picture, sheet);
        var paint = new Paint(line.tint * eye.Light, line.glow);
        for (var i = 0; i < line.points.Count; i++)
        {
            // The first point only begins the band, so the division below needs at least two
            // points and can't be by zero.
            if (i == 0)
                Begin(line.points[0]);
            else
                Next(sheet.Id, frame, line.points[i], line.width / 2, (float)i / (line.points.Count - 1), paint, eye);
        }
    }

    private void Begin(Vector3 at)
    {
        lastAt = at;
        begun = false;
    }

    private void Next(uint sheet, Frame frame, Vector3 at, float half, float along, Paint paint, in Eye eye)
    {
        // Too short a step has no reliable direction. The last point stays, so small steps add up
        // until they count.
        if (Vector3.DistanceSquared(at, lastAt) < 1e-6f)
            return;
        var side = Side(at - lastAt, at, eye) * half;
        // The first piece has no earlier side or paint and borrows those of its end.
        if (!begun)
        {
            lastSide = side;
            lastAlong = 0;
            lastPaint = paint;
            begun = true;
        }
        Put(sheet, frame, lastAt, lastSide, lastAlong, lastPaint, at, side, along, paint);
        lastAt = at;
        lastSide = side;
        lastAlong = along;
        lastPaint = paint;
    }

    private static Vector3 Side(Vector3 way, Vector3 at, in Eye eye)
    {
        // Square to both the band and the look towards it. Seen end-on, this vanishes and the
        // eye's right stands in.
        var side = Vector3.Cross(way, eye.At - at);
        var length = side.Length();
        return length < 1e-6f ? eye.Right : side / length;
    }

    private void Put(uint sheet, Frame frame, Vector3 a, Vector3 aSide, float aAlong, in Paint aPaint, Vector3 b, Vector3 bSide, float bAlong, in Paint bPaint)
    {
        var corners = batch.Add(sheet);
        corners[0] = new(a - aSide, frame.At(aAlong, 0), aPaint);
        corners[1] = new(b - bSide, frame.At(bAlong, 0), bPaint);
        corners[2] = new(b + bSide, frame.At(bAlong, 1), bPaint);
        corners[3] = new(a + aSide, frame.At(aAlong, 1), aPaint);
    }
}
