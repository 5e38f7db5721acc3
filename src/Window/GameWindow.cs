using System.Diagnostics;
using Raylib_cs;
using Tovik.Runtime;
using Tovik.Window.Graphics;
using Tovik.Window.Sounds;

namespace Tovik.Window;

/// <summary>The window: shows a world, brings it the player's hands and tells it when the system wants something.</summary>
public sealed class GameWindow : IDisposable
{
    private readonly World world;
    private readonly Controls controls;
    private readonly Painter painter;
    private readonly Speaker speaker;
    private readonly Signals signals = new();
    private readonly Stopwatch watch = new();
    private bool away;
    private bool focused = true;

    /// <param name="hidden">Open it without showing it, to draw pictures.</param>
    public GameWindow(World world, string title, int width = 540, int height = 960, bool hidden = false, bool silent = false)
    {
        this.world = world;
        Screen.Check();
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.VSyncHint | (hidden ? ConfigFlags.HiddenWindow : 0));
        Raylib.InitWindow(width, height, title);
        if (!Raylib.IsWindowReady())
            throw new InvalidOperationException("No window can be opened: the display has no OpenGL 3.3.");
        Raylib.SetExitKey(KeyboardKey.Null);
        Raylib.SetWindowMinSize(270, 480);
        // Where the display doesn't hold back the frames, this does.
        Raylib.SetTargetFPS(Math.Max(60, Raylib.GetMonitorRefreshRate(Raylib.GetCurrentMonitor())) + 2);
        controls = new Controls(world);
        painter = new Painter();
        speaker = new Speaker(world.Mixer, silent);
        Fit();
    }

    /// <summary>How often the last frame asked the graphics card to draw.</summary>
    public int DrawCalls => painter.Calls;

    /// <summary>Shows the world until the player closes the window or the system ends the program.</summary>
    public void Run()
    {
        while (Next())
        {
        }
        world.Quit();
    }

    /// <summary>Lives through one frame and shows it. False once the window is to close.</summary>
    public bool Next()
    {
        if (Raylib.WindowShouldClose() || signals.Ended)
            return false;
        Watch();
        if (away)
        {
            // Nobody looks, so nothing may happen to the hero either.
            Raylib.PollInputEvents();
            Raylib.WaitTime(0.05);
            watch.Restart();
            return true;
        }
        Fit();
        controls.Read();
        var seconds = (float)watch.Elapsed.TotalSeconds;
        watch.Restart();
        world.Tick(seconds);
        speaker.Play();
        Draw();
        Raylib.EndDrawing();
        return true;
    }

    /// <summary>Draws the world as it stands, to be shown at the end of the frame.</summary>
    public void Draw() => painter.Draw(world, Raylib.GetRenderWidth(), Raylib.GetRenderHeight());

    /// <summary>Writes the world as it looks now, at any size, into a PNG file.</summary>
    public void Capture(string file, int width, int height)
    {
        world.Display.Fit(width, height);
        // Widgets take their new places.
        world.Tick(0);
        using var canvas = new OffScreen(width, height);
        painter.Draw(world, width, height);
        canvas.Save(file);
    }

    public void Dispose()
    {
        signals.Dispose();
        speaker.Dispose();
        painter.Dispose();
        Raylib.CloseWindow();
    }

    private void Fit() => world.Display.Fit(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());

    private void Watch()
    {
        if (away != Raylib.IsWindowMinimized())
        {
            world.Pause(away = !away);
            if (away)
                speaker.Hush();
        }
        if (focused != Raylib.IsWindowFocused())
            world.Focus(focused = !focused);
    }
}
