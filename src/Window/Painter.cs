using System.Numerics;
using Raylib_cs;
using Tovik.Runtime;
using Tovik.Window.Canvases;
using Tovik.Window.Field;
using Tovik.Window.Graphics;
using Shader = Tovik.Window.Graphics.Shader;

namespace Tovik.Window;

/// <summary>Draws a world: the field, the interface above it, and a backdrop beside them where the window is wide.</summary>
internal sealed class Painter : IDisposable
{
    private const int One = 1, OneMinusAlpha = 0x0303, Sum = 0x8006;

    /// <summary>One for each finish.</summary>
    private static readonly string[] PixelPrograms = ["picture", "facing", "altered", "shadow", "glow", "mist", "smoke", "burning"];

    private readonly Shader[] shaders = [.. PixelPrograms.Select(name => new Shader(name == "facing" ? name : "picture", name))];
    private readonly Sheets sheets = new();
    private readonly Batch batch;
    private readonly FieldPainter field;
    private readonly CanvasPainter canvases;
    private readonly Backdrop backdrop;

    public Painter()
    {
        batch = new Batch(shaders);
        var figures = new Figures(batch, sheets, new Bodies());
        field = new FieldPainter(batch, figures, new GroundPainter(sheets));
        canvases = new CanvasPainter(batch, sheets, figures);
        backdrop = new Backdrop(batch, sheets);
    }

    /// <summary>How often the last picture asked the graphics card to draw.</summary>
    public int Calls { get; private set; }

    /// <inheritdoc cref="Sheets.HasWaited"/>
    public bool HasWaited => sheets.HasWaited;

    /// <summary>Draws into what is bound at the moment, which has this size in pixels.</summary>
    public void Draw(World world, int width, int height)
    {
        batch.Calls = 0;
        sheets.Begin();
        var pixels = world.Display.Pixels;
        var (left, wide) = ((int)MathF.Round(pixels.X), (int)MathF.Round(pixels.Z));
        Rlgl.DisableDepthTest();
        Rlgl.DisableBackfaceCulling();
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendFactors(One, OneMinusAlpha, Sum);
        Rlgl.SetBlendMode(BlendMode.Custom);
        var fog = world.Drawn.Fog;
        Rlgl.ClearColor((byte)(fog.R * 255), (byte)(fog.G * 255), (byte)(fog.B * 255), 255);
        Rlgl.Viewport(left, 0, wide, height);
        batch.Half = new(wide / 2f, height / 2f);
        var wasThrong = field.IsThrong;
        field.Draw(world, width, height);
        batch.Look(Flat(world.Display.Canvas));
        canvases.Draw(world, left > 0 ? backdrop : null);
        if (wasThrong && !field.IsThrong)
            batch.Forget(sheets.White.Id);
        if (left > 0)
        {
            batch.Look(Flat(new(2, height)));
            backdrop.Gather(world.Display.Scale);
            batch.Look(Flat(new(width, height)));
            Rlgl.Viewport(0, 0, width, height);
            backdrop.Draw(left, wide, width, height);
            batch.Draw();
        }
        Rlgl.DisableShader();
        Rlgl.SetBlendMode(BlendMode.Alpha);
        Calls = batch.Calls;
    }

    /// <summary>Does a little of what later pictures would have to wait for, or all of it at once.</summary>
    public void Prepare(bool waits) => sheets.Prepare(waits);

    public void Dispose()
    {
        field.Dispose();
        canvases.Dispose();
        backdrop.Dispose();
        batch.Dispose();
        sheets.Dispose();
        foreach (var shader in shaders)
            shader.Dispose();
    }

    /// <summary>The view of flat pieces, in units of which so many fill the picture, from its middle.</summary>
    private static Matrix4x4 Flat(Vector2 size) => Matrix4x4.CreateScale(2 / size.X, 2 / size.Y, 0);
}
