using System.Text;
using Tovik.Protocol;

namespace Tovik.Bake;

/// <summary>Makes the two bundles with which a server replaces the content of games that are already out.</summary>
public static class Publisher
{
    private const string Chapters = "chapters";

    /// <summary>The folders of the content whose templates may be replaced.</summary>
    private static readonly string[] Templates = ["objects/enemies", "objects/grounds"];

    /// <summary>Writes them into a folder, from which they are copied to server/published in a player's folder.</summary>
    public static void Publish(string content, string baked, int version, string folder)
    {
        Bundle.Pack(Path.Combine(folder, Release.TablesBundle), version, Entries(content, ConfigTables.SheetsIn(content)));
        var templates = Templates.SelectMany(group => Directory.GetFiles(Path.Combine(content, group), "*.xml", SearchOption.AllDirectories));
        Bundle.Pack(Path.Combine(folder, Release.TemplatesBundle), version, Entries(content, templates).Concat(ChapterPictures(baked)));
    }

    private static IEnumerable<(string, byte[])> Entries(string content, IEnumerable<string> files) =>
        files.Order(StringComparer.Ordinal).Select(file => (Path.GetRelativePath(content, file).Replace('\\', '/'), File.ReadAllBytes(file)));

    /// <summary>A game cannot bake, so pictures travel as their pages, with their lines of the index.</summary>
    private static IEnumerable<(string, byte[])> ChapterPictures(string baked)
    {
        var lines = File.ReadLines(Path.Combine(baked, "pictures.tsv")).Where(line => line.StartsWith(Chapters + "/", StringComparison.Ordinal)).ToList();
        yield return ("art/pictures.tsv", Encoding.UTF8.GetBytes(string.Join('\n', lines) + '\n'));
        foreach (var page in lines.Select(line => line.Split('\t')[1] + ".page").Distinct())
            yield return ("art/" + page, File.ReadAllBytes(Path.Combine(baked, page)));
    }
}
