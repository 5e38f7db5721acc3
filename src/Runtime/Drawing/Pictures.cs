using System.Globalization;

namespace Tovik.Runtime.Drawing;

/// <summary>All pictures of the baked content by full name, such as "items/coin". Like the content they never change while the program runs.</summary>
public static class Pictures
{
    private const string ListFile = "pictures.tsv";

    private static Dictionary<string, Picture> pictures = [];

    /// <summary>The textures that hold them; a renderer reads their pixels when it starts.</summary>
    public static IReadOnlyList<PicturePage> Pages { get; private set; } = [];

    /// <summary>Opens the pictures that the baker drew into this folder.</summary>
    public static void Load(string folder)
    {
        pictures = Read(folder).ToDictionary(picture => picture.Name);
        Pages = [.. pictures.Values.Select(picture => picture.Page).Distinct()];
    }

    /// <summary>Reads the list of a folder without opening it for the game.</summary>
    public static IEnumerable<Picture> Read(string folder)
    {
        var pages = new Dictionary<string, PicturePage>();
        foreach (var line in File.ReadLines(Path.Combine(folder, ListFile)))
        {
            var cells = line.Split('\t');
            if (!pages.TryGetValue(cells[1], out var page))
                pages[cells[1]] = page = new PicturePage(Path.Combine(folder, cells[1] + ".page"), cells[11] == "1");
            var density = float.Parse(cells[10], CultureInfo.InvariantCulture);
            yield return new Picture(cells[0], page,
                new PixelRect(Int(cells[2]), Int(cells[3]), Int(cells[4]), Int(cells[5])),
                new Edges(Int(cells[6]) / density, Int(cells[7]) / density, Int(cells[8]) / density, Int(cells[9]) / density),
                density);
        }
    }

    /// <summary>The picture of that name, or null.</summary>
    public static Picture? Find(string name) => pictures.GetValueOrDefault(name);

    private static int Int(string cell) => int.Parse(cell, CultureInfo.InvariantCulture);
}
