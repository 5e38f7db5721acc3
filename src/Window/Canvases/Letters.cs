using System.Numerics;
using System.Runtime.InteropServices;
using Raylib_cs;
using SkiaSharp;
using Tovik.Runtime.Drawing;
using Tovik.Window.Graphics;

namespace Tovik.Window.Canvases;

/// <summary>
/// Letters at exactly the size in pixels at which they are seen, drawn when they first appear and kept on sheets. When
/// there are too many sheets, as after many changes of the window's size, it starts anew.
/// </summary>
internal sealed unsafe class Letters : IDisposable
{
    private const int Side = 1024, MostSheets = 8, Gap = 1;

    private readonly Dictionary<Key, Letter?> known = [];
    private readonly Dictionary<string, SKTypeface> faces = [];
    private readonly List<uint> sheets = [];
    private int x;
    private int y;
    private int row;

    /// <summary>Before the first font is opened, the library reads all those of the system, which takes a while.</summary>
    public static void Prepare() => _ = SKFontManager.Default;

    /// <summary>Between two frames, when no letter is in use.</summary>
    public void Begin()
    {
        if (sheets.Count <= MostSheets)
            return;
        Clear();
    }

    /// <param name="size">Height of the text in pixels.</param>
    /// <param name="pen">Width of the pen that draws its outline; 0 gives the letter itself.</param>
    public Letter? Find(int code, string language, float size, float pen)
    {
        // Quarters of a pixel are as fine as anyone can see.
        var key = new Key(code, language, (int)MathF.Round(size * 4), (int)MathF.Round(pen * 4));
        if (!known.TryGetValue(key, out var letter))
            known[key] = letter = Make(key);
        return letter;
    }

    public void Dispose()
    {
        Clear();
        foreach (var face in faces.Values)
            face.Dispose();
    }

    private void Clear()
    {
        foreach (var sheet in sheets)
            Rlgl.UnloadTexture(sheet);
        sheets.Clear();
        known.Clear();
        (x, y, row) = (0, 0, 0);
    }

    private Letter? Make(Key key)
    {
        if (Fonts.Find(key.Code, key.Language) is not { } font)
            return null;
        using var pencil = new SKFont(Face(font.File), key.Size / 4f * font.Scale) { Subpixel = true, Hinting = SKFontHinting.None, Edging = SKFontEdging.Antialias };
        using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White, StrokeJoin = SKStrokeJoin.Round, StrokeWidth = key.Pen / 4f };
        paint.Style = key.Pen > 0 ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill;
        var text = char.ConvertFromUtf32(key.Code);
        pencil.MeasureText(text, out var bounds, paint);
        var reach = key.Pen / 8f + 1;
        var (left, top) = ((int)MathF.Floor(bounds.Left - reach), (int)MathF.Floor(bounds.Top - reach));
        var (width, height) = ((int)MathF.Ceiling(bounds.Right + reach) - left, (int)MathF.Ceiling(bounds.Bottom + reach) - top);
        if (bounds.Width <= 0 || width > Side || height > Side)
            return null;
        using var picture = new SKBitmap(new SKImageInfo(width, height, SKColorType.Alpha8, SKAlphaType.Premul));
        using var canvas = new SKCanvas(picture);
        canvas.Clear(SKColors.Transparent);
        canvas.DrawText(text, -left, -top, SKTextAlign.Left, pencil, paint);
        canvas.Flush();
        return Place(picture, new(left, -(top + height)));
    }

    private Letter Place(SKBitmap picture, Vector2 offset)
    {
        var (width, height) = (picture.Width, picture.Height);
        if (sheets.Count == 0 || x + width > Side)
            (x, y, row) = (0, y + row, 0);
        if (sheets.Count == 0 || y + height > Side)
        {
            sheets.Add(Fresh());
            (x, y, row) = (0, 0, 0);
        }
        var source = picture.GetPixelSpan();
        // Grey and alpha alike: white, multiplied by its alpha as all pictures are.
        var pixels = new byte[width * height * 2];
        for (var line = 0; line < height; line++)
            for (var column = 0; column < width; column++)
                pixels[(line * width + column) * 2] = pixels[(line * width + column) * 2 + 1] = source[line * picture.RowBytes + column];
        fixed (byte* data = pixels)
            Rlgl.UpdateTexture(sheets[^1], x, y, width, height, PixelFormat.UncompressedGrayAlpha, data);
        const float unit = 1f / Side;
        var letter = new Letter(sheets[^1], new(x * unit, y * unit, (x + width) * unit, (y + height) * unit), offset, new(width, height));
        x += width + Gap;
        row = Math.Max(row, height + Gap);
        return letter;
    }

    private static uint Fresh()
    {
        var empty = NativeMemory.AllocZeroed(Side * Side * 2);
        var sheet = Rlgl.LoadTexture(empty, Side, Side, PixelFormat.UncompressedGrayAlpha, 1);
        NativeMemory.Free(empty);
        Sheets.Smooth(sheet);
        return sheet;
    }

    private SKTypeface Face(string file)
    {
        if (!faces.TryGetValue(file, out var face))
            faces[file] = face = SKTypeface.FromFile(file) ?? throw new InvalidDataException($"The font {file} is missing or damaged.");
        return face;
    }

    private readonly record struct Key(int Code, string Language, int Size, int Pen);
}
