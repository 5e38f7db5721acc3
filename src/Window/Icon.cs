using Raylib_cs;
using Tovik.Runtime.Drawing;

namespace Tovik.Window;

/// <summary>Makes a picture the window's own.</summary>
internal static unsafe class Icon
{
    public static void Set(Picture picture)
    {
        using var page = picture.Page.Open();
        var source = picture.Source;
        var pixels = new uint[source.Width * source.Height];
        for (var i = 0; i < pixels.Length; i++)
            pixels[i] = Plain(page[source.X + i % source.Width, source.Y + i / source.Width]);
        fixed (uint* data = pixels)
            Raylib.SetWindowIcon(new Image { Data = data, Width = source.Width, Height = source.Height, Mipmaps = 1, Format = PixelFormat.UncompressedR8G8B8A8 });
    }

    /// <summary>Colours on pages are multiplied by their alpha; the system wants them as they were.</summary>
    private static uint Plain(uint pixel)
    {
        var alpha = pixel >> 24;
        if (alpha is 0 or 255)
            return pixel;
        uint Part(int shift) => Math.Min(255, (pixel >> shift & 255) * 255 / alpha) << shift;
        return alpha << 24 | Part(16) | Part(8) | Part(0);
    }
}
