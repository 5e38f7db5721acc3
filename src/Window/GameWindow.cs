using System.Diagnostics;
using Raylib_cs;
using Tovik.Runtime;
using Tovik.Runtime.Drawing;
using Tovik.Runtime.Objects;
using Tovik.Window.Canvases;
using Tovik.Window.Graphics;
using Tovik.Window.Sounds;

namespace Tovik.Window;

/// <summary>The window: shows a world, brings it the player's hands and tells it when the system wants something.</summary>
public sealed class GameWindow : IDisposable
{
    /// <summary>After more seconds between two frames the machine has slept, or its clock was set.</summary>
    private const int Nap = 10;

    private readonly World world;
    private readonly Controls controls;
    private readonly Painter painter;
    private readonly Speaker speaker;
    private readonly Signals signals = new();
    private readonly Rumble rumble = new();
    private readonly Stopwatch watch = new();
    private Scene? scene;
    private bool unseen;
    private bool away;
    private bool focused = true;
    private DateTime? lastSeen;

    /// <param name="width">Pixels; 0 takes what suits the monitor.</param>
    /// <param name="hidden">Open it without showing it, to draw pictures.</param>
    public GameWindow(World world, string title, int width = 0, int height = 0, bool hidden = false, bool silent = false)
    {
        this.world = world;
        Screen.Check();
        Memory.Share();
        _ = Task.Run(Letters.Prepare);
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        // Without the last flag the library waits inside its own call while the window is minimised, and nothing is paused or kept.
        // It appears with its first picture, at its final size.
        var flags = ConfigFlags.ResizableWindow | ConfigFlags.VSyncHint | ConfigFlags.AlwaysRunWindow | ConfigFlags.HiddenWindow;
        unseen = !hidden;
        // Elsewhere a window has all the pixels anyway.
        if (OperatingSystem.IsMacOS())
            flags |= ConfigFlags.HighDpiWindow;
        Raylib.SetConfigFlags(flags);
        Raylib.InitWindow(width == 0 ? 540 : width, width == 0 ? 960 : height, title);
        if (!Raylib.IsWindowReady())
            throw new InvalidOperationException("No window can be opened: the display has no OpenGL 3.3.");
        Raylib.SetExitKey(KeyboardKey.Null);
        Raylib.SetWindowMinSize(270, 480);
        if (width == 0)
            Suit();
        // Where the display doesn't hold back the frames, this does.
        Raylib.SetTargetFPS(Math.Max(60, Raylib.GetMonitorRefreshRate(Raylib.GetCurrentMonitor())) + 2);
        Taps.Listen();
        controls = new Controls(world);
        painter = new Painter();
        world.Photos.ToPng = Photo.ToPng;
        speaker = new Speaker(world.Mixer, silent);
        Fit();
    }

    /// <summary>How often the last frame asked the graphics card to draw.</summary>
    public int DrawCalls => painter.Calls;

    /// <inheritdoc cref="Painter.HasWaited"/>
    internal bool HasWaited => painter.HasWaited;

    /// <summary>The system wants the program to end.</summary>
    public bool Ending => signals.Ended;

    /// <summary>The little picture in the window's title and in the task bar.</summary>
    public void Wear(Picture picture) => Icon.Set(picture);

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
        if (Raylib.WindowShouldClose() || signals.Ended || world.Ending)
            return false;
        Watch();
        if (away)
        {
            // Nobody looks, so nothing may happen to the hero either.
            rumble.Stop();
            Raylib.PollInputEvents();
            controls.Ignore();
            // The library's own waiting spins.
            Thread.Sleep(50);
            watch.Restart();
            return true;
        }
        if (unseen)
            // An empty frame, after which library and graphics card know which size the window has got.
            Raylib.EndDrawing();
        Fit();
        controls.Read();
        // Nobody steers any more.
        if (controls.LostPad)
            Interrupt();
        var seconds = (float)watch.Elapsed.TotalSeconds;
        watch.Restart();
        world.Tick(seconds);
        speaker.Play();
        rumble.Frame(Raylib.IsGamepadAvailable(0), world.Input.Rumble);
        world.Input.Rumble = 0;
        Draw();
        // What opens begins to move when it is seen, however long its pictures took.
        if (painter.HasWaited)
            watch.Restart();
        if (unseen)
        {
            unseen = false;
            Raylib.ClearWindowState(ConfigFlags.HiddenWindow);
        }
        Raylib.EndDrawing();
        TakeScreenshots();
        if (scene != world.Scene)
            Settle();
        else
            painter.Prepare(waits: false);
        return true;
    }

    /// <summary>Loads all pages that stay, as a scene does before its second picture.</summary>
    internal void Prepare()
    {
        scene = world.Scene;
        painter.Prepare(waits: true);
    }

    /// <summary>Draws the world as it stands, to be shown at the end of the frame.</summary>
    public void Draw() => painter.Draw(world, Raylib.GetRenderWidth(), Raylib.GetRenderHeight());

    /// <summary>Writes the world as it looks now, at any size, into a PNG file.</summary>
    public void Capture(string file, int width, int height) => Capture(world, file, width, height);

    /// <summary>The same of a world that has no window of its own.</summary>
    internal void Capture(World other, string file, int width, int height)
    {
        other.Display.Fit(width, height);
        // Widgets take their new places.
        other.Tick(0);
        using var canvas = new OffScreen(width, height);
        canvas.Hold();
        try
        {
            painter.Draw(other, width, height);
            canvas.Save(file);
        }
        finally
        {
            canvas.LetGo();
        }
    }

    public void Dispose()
    {
        signals.Dispose();
        rumble.Dispose();
        speaker.Dispose();
        painter.Dispose();
        Raylib.CloseWindow();
    }

    /// <summary>
    /// The first picture of a scene stands still for a moment, so that nothing stutters once things move: pages are loaded,
    /// and the memory that the scene will keep is sorted out. The very first one waits for the server, and the pages come one by one meanwhile.
    /// </summary>
    private void Settle()
    {
        if (scene == null)
            scene = world.Scene;
        else
        {
            Prepare();
            GC.Collect();
        }
        watch.Restart();
    }

    private void TakeScreenshots()
    {
        while (world.Photos.Wanted.TryDequeue(out var wish) && world.Photos.Folder is { } folder)
        {
            var file = Path.Combine(folder, wish.Name);
            try
            {
                Capture(file, wish.Width, wish.Height);
                wish.Taken.Raise(file);
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                world.Log.Failure("screenshot", error);
            }
        }
    }

    private void Fit() => world.Display.Fit(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());

    /// <summary>Takes most of the monitor's height, in the middle of it.</summary>
    private static void Suit()
    {
        var monitor = Raylib.GetCurrentMonitor();
        var (left, top) = ((int)Raylib.GetMonitorPosition(monitor).X, (int)Raylib.GetMonitorPosition(monitor).Y);
        var (width, height) = (Raylib.GetMonitorWidth(monitor), Raylib.GetMonitorHeight(monitor));
        var tall = Math.Clamp(height * 85 / 100, 480, 1920);
        var wide = tall * 9 / 16;
        Raylib.SetWindowSize(wide, tall);
        Raylib.SetWindowPosition(left + (width - wide) / 2, top + (height - tall) / 2);
    }

    /// <summary>As if the window had been minimised for a moment: a run is paused, and what must be kept is kept.</summary>
    private void Interrupt()
    {
        world.Pause(true);
        world.Pause(false);
    }

    private void Watch()
    {
        var now = world.Clock.Utc();
        if (!away && lastSeen is { } last && (now - last).Duration().TotalSeconds > Nap)
            Interrupt();
        lastSeen = now;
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
