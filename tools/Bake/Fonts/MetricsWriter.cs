/*
 * Writes one binary file: the number of fonts, then for each its name, language, scale, ascent,
 * descent, table of widths and kerning pairs. Nothing in the file names these fields, so a reader
 * must follow the same order and types. Write unpacks each font again from the npm packages, and
 * WriteFont measures it through Skia and Kerning.
 */
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Tovik.Bake.Fonts;

/// <summary>Writes the measures of all fonts, in thousandths of their size, as the runtime's FontSheet reads them.</summary>
internal static class MetricsWriter
{
    private const int UnitSize = 1000;

    public static void Write(string path, IReadOnlyCollection<FontFile> files, string modules)
    {
        using var writer = new BinaryWriter(File.Create(path));
        writer.Write(files.Count);
        foreach (var file in files)
            WriteFont(writer, file, file.Unpack(modules));
    }

    private static void WriteFont(BinaryWriter writer, FontFile file, byte[] content)
    {
        using var data = SKData.CreateCopy(content);
        using var typeface = SKTypeface.FromData(data) ?? throw new InvalidDataException($"{file.Name} is no font");
        // At size 1000 without hinting, widths come out in thousandths and are not fitted to a
        // pixel grid.
        using var font = new SKFont(typeface, UnitSize) { Hinting = SKFontHinting.None, LinearMetrics = true };
        font.GetFontMetrics(out var metrics);
        writer.Write(file.Name);
        writer.Write(file.Language);
        writer.Write(file.Scale);
        // Skia counts the ascent as negative, upwards from the baseline. Ascent and descent are
        // written already scaled; widths and pair distances are not.
        writer.Write(-metrics.Ascent / UnitSize * file.Scale);
        writer.Write(metrics.Descent / UnitSize * file.Scale);

        var widths = Widths(font);
        // The table has 65536 entries of two bytes, so it needs no length before it.
        writer.Write(MemoryMarshal.AsBytes(widths.AsSpan()));
        // Only the Latin letters are spaced in pairs.
        var pairs = file.Language == "" ? Kerning.Read(typeface, Enumerable.Range(' ', 0x250 - ' ').Where(code => widths[code] > 0)) : [];
        writer.Write(pairs.Count);
        foreach (var (pair, distance) in pairs)
        {
            writer.Write(pair);
            writer.Write(distance);
        }
    }

    /// <summary>Width plus 1 for each code point of the basic plane, 0 for those the font lacks.</summary>
    private static ushort[] Widths(SKFont font)
    {
        var widths = new ushort[char.MaxValue + 1];
        var codes = Enumerable.Range(' ', widths.Length - ' ').Where(font.ContainsGlyph).ToArray();
        var advances = font.GetGlyphWidths(font.GetGlyphs(codes));
        // An advance of 599.6 is stored as 601, and a letter without width as 1, which keeps it
        // apart from a missing one.
        for (var i = 0; i < codes.Length; i++)
            widths[codes[i]] = (ushort)(MathF.Round(advances[i]) + 1);
        return widths;
    }
}
