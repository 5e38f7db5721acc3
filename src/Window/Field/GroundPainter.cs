using System.Numerics;
using Raylib_cs;
using Tovik.Runtime;
using Tovik.Runtime.Drawing;
using Tovik.Window.Graphics;
using Shader = Tovik.Window.Graphics.Shader;

namespace Tovik.Window.Field;

/// <summary>Draws the endless floor around the point that the camera looks at.</summary>
internal sealed class GroundPainter(Sheets sheets) : IDisposable
{
    private readonly Shader shader = new("ground", "ground");
    private Batch? batch;

    public void Draw(World world, Runtime.Drawing.Camera camera, in Eye eye)
    {
        batch ??= new Batch([shader], 16);
        var drawn = world.Drawn;
        batch.Look(eye.View);
        shader.Set("target", new Vector2(eye.Target.X, eye.Target.Z));
        shader.Set("fogColor", new Vector3(drawn.Fog.R, drawn.Fog.G, drawn.Fog.B));
        shader.Set("fogRange", new Vector2(drawn.FogStart, drawn.FogEnd));
        var isFilled = false;
        for (var i = 0; i < drawn.Visuals.Count; i++)
            if (drawn.Visuals[i] is Ground ground)
            {
                Draw(ground, eye.Target, drawn.FogEnd);
                isFilled = Reaches(camera, eye.Target, drawn.FogEnd);
            }
        // Wiping what the floor covers anyway would take a software renderer as long as a twentieth of a battle.
        if (!isFilled)
            Rlgl.ClearScreenBuffers();
        // It covers what lies behind it, so there is nothing to blend with.
        Rlgl.DisableColorBlend();
        batch.Draw();
        Rlgl.EnableColorBlend();
    }

    public void Dispose()
    {
        batch?.Dispose();
        shader.Dispose();
    }

    /// <summary>Whether the floor fills the picture up to its upper corners.</summary>
    private static bool Reaches(Runtime.Drawing.Camera camera, Vector3 target, float reach)
    {
        foreach (var corner in (ReadOnlySpan<Vector2>)[new(0, 1), new(1, 1)])
        {
            var away = Vector3.Abs(camera.ToGround(corner) - target);
            if (away.X > reach || away.Z > reach)
                return false;
        }
        return true;
    }

    private void Draw(Ground ground, Vector3 target, float reach)
    {
        var sheet = sheets.Of(ground.picture);
        var repeat = ground.repeat;
        // Counted from the nearest seam, so that the numbers stay small however far the hero walks.
        var seam = new Vector2(MathF.Floor(target.X / repeat), -MathF.Floor(target.Z / repeat)) * repeat;
        var paint = new Paint(ground.tint);
        var corners = batch!.Add(sheet.Id);
        for (var i = 0; i < 4; i++)
        {
            var at = new Vector3(target.X + (i is 1 or 2 ? reach : -reach), 0, target.Z + (i < 2 ? reach : -reach));
            corners[i] = new(at, (new Vector2(at.X, -at.Z) - seam) / repeat, paint);
        }
    }
}
