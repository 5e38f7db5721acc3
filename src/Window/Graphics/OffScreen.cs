using System.Runtime.InteropServices;
using Raylib_cs;
using SkiaSharp;

namespace Tovik.Window.Graphics;

/// <summary>A picture that is drawn into in place of the window.</summary>
internal sealed unsafe partial class OffScreen : IDisposable
{
    private const int Source = 0x8CA8, Colors = 0x4000;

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

    /// <summary>Copies it into whatever is drawn into at the moment.</summary>
    public void Show()
    {
        Rlgl.BindFramebuffer(Source, frame);
        Copy(0, 0, width, height, 0, 0, width, height, Colors);
        Rlgl.BindFramebuffer(Source, Rlgl.GetActiveFramebuffer());
    }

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

    // Missing in the library's own bindings.
    [LibraryImport(Rlgl.NativeLibName, EntryPoint = "rlBlitFramebuffer")]
    private static partial void Copy(int left, int bottom, int right, int top, int toLeft, int toBottom, int toRight, int toTop, int parts);
}
