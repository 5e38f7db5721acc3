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
        using var page = new SKPixmap(new SKImageInfo(pixels.Width, pixels.Height, SKColorType.Rgba8888, SKAlphaType.Premul), pixels.Address);
        var (x, y, width, height) = picture.Source;
        using var part = page.ExtractSubset(SKRectI.Create(x, y, width, height));
        using var png = part!.Encode(SKPngEncoderOptions.Default);
        return png!.ToArray();
    }
}
