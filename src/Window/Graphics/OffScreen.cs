using Raylib_cs;
using SkiaSharp;

namespace Tovik.Window.Graphics;

/// <summary>A picture that is drawn into in place of the window.</summary>
internal sealed unsafe class OffScreen : IDisposable
{
    private readonly int width;
    private readonly int height;
    private readonly uint frame;
    private uint before;

    public OffScreen(int width, int height)
    {
        (this.width, this.height) = (width, height);
        before = Rlgl.GetActiveFramebuffer();
        frame = Rlgl.LoadFramebuffer();
        Texture = Rlgl.LoadTexture(null, width, height, PixelFormat.UncompressedR8G8B8A8, 1);
        Rlgl.FramebufferAttach(frame, Texture, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        if (!Rlgl.FramebufferComplete(frame))
            throw new InvalidOperationException($"The graphics card can't draw a picture of {width} x {height} pixels.");
        // Attaching has let go of what was held.
        LetGo();
    }

    public uint Texture { get; }

    /// <summary>Whatever is drawn goes here, until it is let go.</summary>
    public void Hold()
    {
        before = Rlgl.GetActiveFramebuffer();
        Rlgl.EnableFramebuffer(frame);
    }

    public void LetGo() => Rlgl.EnableFramebuffer(before);

    public void Save(string file)
    {
        var pixels = Rlgl.ReadScreenPixels(width, height);
        try
        {
            var info = new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Opaque);
            using var image = new SKPixmap(info, (nint)pixels);
            // Packing it tightly would take longer than drawing it.
            using var png = image.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, 1))!;
            if (Path.GetDirectoryName(Path.GetFullPath(file)) is { } folder)
                Directory.CreateDirectory(folder);
            using var stream = File.Create(file);
            png.SaveTo(stream);
        }
        finally
        {
            Raylib.MemFree(pixels);
        }
    }

    public void Dispose()
    {
        Rlgl.UnloadFramebuffer(frame);
        Rlgl.UnloadTexture(Texture);
    }
}
