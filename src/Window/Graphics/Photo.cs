using Raylib_cs;
using SkiaSharp;
using Tovik.Runtime.Drawing;

namespace Tovik.Window.Graphics;

/// <summary>Pictures that were not baked but came from outside.</summary>
internal static unsafe class Photo
{
    /// <summary>Larger ones are refused: a small file can claim to hold any number of pixels.</summary>
    private const int Largest = 2048;

    public static bool Is(PicturePage page) => page.File.EndsWith(".png", StringComparison.Ordinal);

    public static byte[]? ToPng(byte[] bytes)
    {
        using var codec = SKCodec.Create(new MemoryStream(bytes));
        if (codec == null || codec.Info.Width > Largest || codec.Info.Height > Largest)
            return null;
        using var picture = SKBitmap.Decode(codec);
        return picture?.Encode(SKEncodedImageFormat.Png, 100).ToArray();
    }

    public static Sheet Load(PicturePage page)
    {
        // A file that was damaged since is shown as nothing.
        using var decoded = SKBitmap.Decode(page.File) ?? new SKBitmap(1, 1);
        using var picture = decoded.Copy(SKColorType.Rgba8888);
        var id = Rlgl.LoadTexture((void*)picture.GetPixels(), picture.Width, picture.Height, PixelFormat.UncompressedR8G8B8A8, 1);
        Sheets.Smooth(id);
        return new(id, new(1f / picture.Width, 1f / picture.Height));
    }
}
