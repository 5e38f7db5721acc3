namespace Tovik.Runtime.Drawing;

/// <summary>
/// The measures of one font file, so that texts can be laid out without drawing. All lengths are shares of the text's
/// size; scripts whose letters look bigger are drawn smaller by <see cref="Scale"/>, which is already in them.
/// </summary>
public sealed class FontSheet
{
    private const float Thousandth = 0.001f;

    /// <summary>For each code point of the basic plane the width in thousandths, plus 1; 0 where the font has no letter.</summary>
    private readonly ushort[] widths = new ushort[char.MaxValue + 1];

    /// <summary>What two letters that follow each other move together, in thousandths.</summary>
    private readonly Dictionary<int, short> kerning = [];

    internal FontSheet(BinaryReader reader, string folder)
    {
        File = Path.Combine(folder, reader.ReadString());
        Language = reader.ReadString();
        Scale = reader.ReadSingle();
        Ascent = reader.ReadSingle();
        Descent = reader.ReadSingle();
        reader.BaseStream.ReadExactly(System.Runtime.InteropServices.MemoryMarshal.AsBytes(widths.AsSpan()));
        for (var count = reader.ReadInt32(); count > 0; count--)
            kerning.Add(reader.ReadInt32(), reader.ReadInt16());
    }

    /// <summary>The font file that a renderer draws the letters from.</summary>
    public string File { get; }

    /// <summary>The language whose characters it shapes; empty for one that serves all.</summary>
    public string Language { get; }

    /// <summary>The size to draw this font at, as a share of the text's size.</summary>
    public float Scale { get; }

    /// <summary>From the base line up to the top of the tallest letters.</summary>
    public float Ascent { get; }

    public float Descent { get; }

    public bool Has(int code) => code < widths.Length && widths[code] != 0;

    public float Advance(int code) => Has(code) ? (widths[code] - 1) * Thousandth * Scale : 0;

    /// <summary>What is added between two letters, mostly below 0, as in "AV".</summary>
    public float Kerning(int left, int right) =>
        kerning.Count > 0 && left <= char.MaxValue && right <= char.MaxValue && kerning.TryGetValue(left << 16 | right, out var thousandths)
            ? thousandths * Thousandth * Scale
            : 0;
}
