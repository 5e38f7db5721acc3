/*
 * Measures each letter alone and each ordered pair of letters with HarfBuzz, and keeps the pairs
 * whose width differs from the sum of the two. Read sets up the font and one buffer that all calls
 * of Shape share; Table hands HarfBuzz the font's tables out of Skia.
 */
using HarfBuzzSharp;
using SkiaSharp;

namespace Tovik.Bake.Fonts;

/// <summary>Finds out by shaping which pairs of letters stand closer or wider than their widths say.</summary>
internal static class Kerning
{
    private const int UnitSize = 1000;

    public static Dictionary<int, short> Read(SKTypeface typeface, IEnumerable<int> letters)
    {
        using var face = new Face((_, tag) => Table(typeface, tag)) { UnitsPerEm = typeface.UnitsPerEm };
        using var font = new Font(face);
        font.SetFunctionsOpenType();
        font.SetScale(UnitSize, UnitSize);
        using var buffer = new HarfBuzzSharp.Buffer();

        // The letters must be distinct, or ToDictionary throws, and fit into 16 bits, as a pair is
        // packed into one int.
        var codes = letters.ToArray();
        var widths = codes.ToDictionary(code => code, code => Shape(font, buffer, [code]));
        var pairs = new Dictionary<int, short>();
        // With widths of 600 and 580 and a pair 1140 wide, -40 is stored.
        foreach (var left in codes)
            foreach (var right in codes)
                if (Shape(font, buffer, [left, right]) - widths[left] - widths[right] is not 0 and var distance)
                    pairs.Add(left << 16 | right, (short)distance);
        return pairs;
    }

    private static int Shape(Font font, HarfBuzzSharp.Buffer buffer, ReadOnlySpan<int> letters)
    {
        buffer.ClearContents();
        buffer.AddCodepoints(letters);
        buffer.GuessSegmentProperties();
        // Ligatures are off, since the width of a joined glyph would pass for a distance between
        // two letters.
        font.Shape(buffer, new Feature(Tag.Parse("liga"), 0));
        var width = 0;
        foreach (var position in buffer.GetGlyphPositionSpan())
            width += position.XAdvance;
        return width;
    }

    private static Blob Table(SKTypeface typeface, Tag tag)
    {
        var size = typeface.GetTableSize(tag);
        if (size == 0)
            return Blob.Empty;
        // HarfBuzz reads this memory after the method has returned, so the blob frees it through
        // its callback.
        var memory = System.Runtime.InteropServices.Marshal.AllocCoTaskMem(size);
        return typeface.TryGetTableData(tag, 0, size, memory)
            ? new Blob(memory, size, MemoryMode.ReadOnly, () => System.Runtime.InteropServices.Marshal.FreeCoTaskMem(memory))
            : Blob.Empty;
    }
}
