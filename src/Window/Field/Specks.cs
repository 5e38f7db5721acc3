/*
 * Places each particle as a square that faces the camera, skips those out of view, and adds only
 * the part of it that its picture fills.
 */
using Tovik.Runtime.Drawing;
using Tovik.Window.Graphics;

namespace Tovik.Window.Field;

/// <summary>Draws the particles of an emitter.</summary>
internal sealed class Specks(Batch batch, Sheets sheets, Bodies bodies)
{
    public void Draw(Emitter emitter, in Eye eye)
    {
        emitter.Follow();
        foreach (ref readonly var speck in emitter.Particles)
        {
            // Particles that follow are kept relative to the node, others in the world.
            var at = emitter.follow ? emitter.Node.ToWorld(speck.At) : speck.At;
            var age = speck.Age / speck.Life;
            // Grows evenly over its life: with grow 3, a speck is twice its size at half its age.
            var size = speck.Size * (1 + (emitter.grow - 1) * age);
            if (size <= 0 || !eye.Sees(at, size))
                continue;
            var picture = emitter.pictures.Length == 0 ? null : emitter.pictures[speck.Picture];
            var sheet = sheets.Plain(picture);
            var (sin, cos) = MathF.SinCos(speck.Angle * MathF.PI / 180);
            var right = (eye.Right * cos + eye.Up * sin) * size;
            var up = (eye.Up * cos - eye.Right * sin) * size;
            var paint = new Paint(Color.Mix(emitter.tint, emitter.end, age) * eye.Light, emitter.glow);
            var body = picture == null ? Body.Whole : bodies.Of(picture);
            // Offsets count from the middle of the whole picture, so trimming the margin doesn't
            // move the figure.
            var low = at + right * (body.Left - 0.5f) + up * (body.Bottom - 0.5f);
            Upright.Put(batch.Add(sheet, sheet.Facing), body.In(Frame.Of(picture, sheet)), low, right * body.Width, up * body.Height, paint);
        }
    }
}
