/*
 * Turns the fonts listed in Files into jobs, one to unpack each font and one for the metrics.bin
 * that measures them together, and hands them to the workshop. The recipes contain the
 * package.json of the npm packages, so a new version of a package changes the recipe of what is
 * made from it.
 */
namespace Tovik.Bake.Fonts;

/// <summary>Unpacks the fonts that the game draws with and writes down their measures.</summary>
public static class FontBaker
{
    private const string Room = "Fonts";
    internal const string Folder = "fonts";
    private const float Han = 0.88f;

    /// <summary>In the order in which they are asked for a letter.</summary>
    private static readonly FontFile[] Files =
    [
        new("baloo-2", "latin", "", 1),
        new("baloo-2", "latin-ext", "", 1),
        new("baloo-2", "vietnamese", "", 1),
        new("noto-sans-sc", "chinese-simplified", "Chinese", Han),
        new("noto-sans-tc", "chinese-traditional", "TraditionalChinese", Han),
        // The marks that the large file lacks.
        new("noto-sans-tc", "119", "TraditionalChinese", Han),
        new("noto-sans-tc", "118", "TraditionalChinese", Han),
        new("noto-sans-tc", "115", "TraditionalChinese", Han),
        new("noto-sans-kr", "korean", "Korean", Han),
        new("noto-sans-jp", "japanese", "Japanese", Han),
    ];

    public static void Run(Workshop workshop)
    {
        if (!Directory.Exists(workshop.Modules))
            throw new DirectoryNotFoundException($"The letters are missing in {workshop.Modules}: run npm ci");
        // The recipes are read here and now; unpacking waits until a job's Make is called with a
        // path.
        var jobs = Files.Select(file => new Job($"{Folder}/{file.Name}", VersionOf(file, workshop),
            path => File.WriteAllBytes(path, file.Unpack(workshop.Modules)))).ToList();
        // The record's own text is in this recipe too, so a changed language, scale or order
        // redoes the measures even when the packages stay the same.
        jobs.Add(new Job($"{Folder}/metrics.bin", string.Join('\n', Files.Select(file => $"{file}{VersionOf(file, workshop)}")),
            path => MetricsWriter.Write(path, Files, workshop.Modules)));
        workshop.Make(Room, jobs);
    }

    private static string VersionOf(FontFile file, Workshop workshop) =>
        File.ReadAllText(Path.Combine(workshop.Modules, "@fontsource", file.Package, "package.json"));
}
