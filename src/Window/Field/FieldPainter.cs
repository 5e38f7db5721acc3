using Raylib_cs;
using Tovik.Runtime;
using Tovik.Runtime.Drawing;
using Tovik.Window.Graphics;

namespace Tovik.Window.Field;

/// <summary>Draws the field as its camera sees it.</summary>
internal sealed class FieldPainter(Batch batch, Figures figures, GroundPainter ground) : IDisposable
{
    /// <summary>With fewer pieces the field is drawn almost as fast as it would be copied, and that takes memory.</summary>
    private const int Crowd = 400;

    /// <summary>With more on the field it is drawn in parts, each while the next is gathered. A software renderer keeps memory for every part.</summary>
    private const int Throng = 1000;

    /// <summary>How the field looks while it stands still below a page, which has the time of a software renderer to itself.</summary>
    private OffScreen? still;
    private int fingerprint;

    public bool IsThrong { get; private set; }

    /// <summary>Draws into a picture of this size in pixels.</summary>
    public void Draw(World world, int width, int height)
    {
        IsThrong = world.Drawn.Visuals.Count > Throng;
        if (world.Drawn.Camera is not { Running: true } camera)
        {
            Rlgl.ClearScreenBuffers();
            return;
        }
        var eye = new Eye(camera, world.Display.Canvas, world.Drawn);
        if (world.Clock.Delta == 0)
        {
            DrawStill(world, camera, eye, width, height);
            return;
        }
        Forget();
        ground.Draw(world, camera, eye);
        if (IsThrong)
            batch.Begin();
        batch.Look(eye.View);
        figures.Draw(world.Drawn, eye, IsThrong);
        batch.Draw();
    }

    public void Dispose()
    {
        Forget();
        ground.Dispose();
    }

    /// <summary>Some of it may move even now, so only the same pieces at the same places are the same picture.</summary>
    private void DrawStill(World world, Camera camera, in Eye eye, int width, int height)
    {
        batch.Look(eye.View);
        figures.Draw(world.Drawn, eye);
        var print = batch.Count < Crowd ? 0 : HashCode.Combine(batch.Fingerprint(), eye.View, width, height);
        if (print == 0 || print != fingerprint)
        {
            Forget();
            fingerprint = print;
            ground.Draw(world, camera, eye);
            batch.Draw();
            return;
        }
        if (still == null)
        {
            still = new(width, height);
            still.Hold();
            ground.Draw(world, camera, eye);
            batch.Draw();
            still.LetGo();
        }
        batch.Drop();
        still.Show();
    }

    private void Forget()
    {
        still?.Dispose();
        (still, fingerprint) = (null, 0);
    }
}
