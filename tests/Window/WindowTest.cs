/*
 * Opens a GameWindow on the world of the base class and offers two ways to read its pixels. Draw
 * captures the world at a chosen size, while DrawFrame has the window draw its own frame into an
 * off-screen canvas. Both go through PictureFile, so each call overwrites the picture before, and
 * the caller disposes the bitmap.
 */
using SkiaSharp;
using Tovik.Window;
using Tovik.Window.Graphics;

namespace Tovik.Tests.Window;

/// <summary>A world in a window that nobody sees, and the colours of what is drawn in it.</summary>
[Collection("Window")]
[Trait("Category", "Window")]
public abstract class WindowTest : GameWorld
{
    protected string PictureFile { get; } = Path.Combine(Path.GetTempPath(), $"tovik-{Guid.NewGuid():N}.png");
    private readonly GameWindow window;

    protected WindowTest() : base(frame: 1 / 60f) => window = new GameWindow(World, "Test", 540, 960, hidden: true, silent: true);

    protected SKBitmap Draw(int width = 540, int height = 960)
    {
        window.Capture(PictureFile, width, height);
        return SKBitmap.Decode(PictureFile);
    }

    /// <summary>The next frame as the window itself shows it.</summary>
    protected SKBitmap DrawFrame()
    {
        using var canvas = new OffScreen(540, 960);
        // The window has to draw between Hold and LetGo for its frame to land in this canvas.
        canvas.Hold();
        window.Draw();
        canvas.Save(PictureFile);
        canvas.LetGo();
        return SKBitmap.Decode(PictureFile);
    }

    /// <summary>
    /// The tolerance holds for each channel by itself: 255 accepts 243 and above. Alpha isn't
    /// compared.
    /// </summary>
    protected static void Near(SKColor expected, SKColor seen, int by = 12) =>
        Assert.True(
            Math.Abs(expected.Red - seen.Red) <= by && Math.Abs(expected.Green - seen.Green) <= by && Math.Abs(expected.Blue - seen.Blue) <= by,
            $"expected {expected}, saw {seen}");

    public override void Dispose()
    {
        // The window draws the world, so it goes before the base class is disposed.
        window.Dispose();
        File.Delete(PictureFile);
        base.Dispose();
    }
}
