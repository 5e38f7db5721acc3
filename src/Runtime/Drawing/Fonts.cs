namespace Tovik.Runtime.Drawing;

/// <summary>The fonts of the baked content. Like the content they never change while the program runs.</summary>
public static class Fonts
{
    /// <summary>What the measures of all fonts are kept in.</summary>
    public const string MetricsFile = "metrics.bin";

    /// <summary>In the order in which they are asked for a letter.</summary>
    private static FontSheet[] sheets = [];

    /// <summary>Opens the fonts that the baker put into this folder.</summary>
    public static void Load(string folder) => sheets = Read(folder);

    /// <summary>Reads the measures of a folder's fonts without opening them for the game.</summary>
    public static FontSheet[] Read(string folder)
    {
        using var reader = new BinaryReader(new BufferedStream(File.OpenRead(Path.Combine(folder, MetricsFile)), 1 << 16));
        var read = new FontSheet[reader.ReadInt32()];
        for (var i = 0; i < read.Length; i++)
            read[i] = new FontSheet(reader, folder);
        return read;
    }

    /// <summary>
    /// The font that has this letter, or null. Characters that several languages share come from the font of the given
    /// one ("English", "TraditionalChinese" ...), for each draws them in its own way.
    /// </summary>
    public static FontSheet? Find(int code, string language)
    {
        FontSheet? other = null;
        foreach (var sheet in sheets)
        {
            if (!sheet.Has(code))
                continue;
            if (sheet.Language == "" || sheet.Language == language)
                return sheet;
            other ??= sheet;
        }
        return other;
    }
}
