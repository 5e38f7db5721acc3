using System.Runtime.InteropServices;
using SkiaSharp;
using Tovik.Protocol;
using Tovik.Runtime.Drawing;

namespace Tovik.Bake;

/// <summary>Makes the two bundles with which a server replaces the content of games that are already out.</summary>
public static class Publisher
{
    /// <summary>The folders of the content whose templates may be replaced.</summary>
    private static readonly string[] Templates = ["objects/enemies", "objects/grounds", "objects/events"];

    /// <summary>Writes them into a folder, from which they are copied to server/published in a player's folder.</summary>
    public static void Publish(string content, string baked, int version, string folder)
    {
        Bundle.Pack(Path.Combine(folder, Release.TablesBundle), version, Entries(content, ConfigTables.SheetsIn(content)));
        var templates = Templates.SelectMany(group => Directory.GetFiles(Path.Combine(content, group), "*.xml", SearchOption.AllDirectories));
        Bundle.Pack(Path.Combine(folder, Release.TemplatesBundle), version, Entries(content, templates).Concat(ChapterPictures(baked)));
    }

    private static IEnumerable<(string, byte[])> Entries(string content, IEnumerable<string> files) =>
        files.Order(StringComparer.Ordinal).Select(file => (Path.GetRelativePath(content, file).Replace('\\', '/'), File.ReadAllBytes(file)));

    /// <summary>A game cannot bake, so each picture is cut out of its page and travels as a PNG file.</summary>
    private static IEnumerable<(string, byte[])> ChapterPictures(string baked) => Runtime.Drawing.Pictures.Read(baked)
        .Where(picture => picture.Name.StartsWith("chapters/", StringComparison.Ordinal))
        .Select(picture => ($"art/{picture.Name}.png", Png(picture)));

    private static byte[] Png(Picture picture)
    {
        using var pixels = picture.Page.Open();
        var (left, top, width, height) = picture.Source;
        using var part = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        var cut = MemoryMarshal.Cast<byte, uint>(part.GetPixelSpan());
        for (var i = 0; i < cut.Length; i++)
            cut[i] = pixels[left + i % width, top + i / width];
        using var png = part.Encode(SKEncodedImageFormat.Png, 100);
        return png!.ToArray();
    }
}
