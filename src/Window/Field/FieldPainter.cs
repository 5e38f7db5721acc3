using Raylib_cs;
using Tovik.Runtime;
using Tovik.Window.Graphics;

namespace Tovik.Window.Field;

/// <summary>Draws the field as its camera sees it.</summary>
internal sealed class FieldPainter(Batch batch, Figures figures, GroundPainter ground) : IDisposable
{
    public void Draw(World world)
    {
        if (world.Drawn.Camera is not { Running: true } camera)
        {
            Rlgl.ClearScreenBuffers();
            return;
        }
        var eye = new Eye(camera, world.Display.Canvas, world.Drawn);
        ground.Draw(world, camera, eye);
        batch.Look(eye.View);
        figures.Draw(world.Drawn, eye);
        batch.Draw();
    }

    public void Dispose() => ground.Dispose();
}
