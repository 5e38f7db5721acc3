using System.Globalization;
using System.Text;

namespace Tovik.Bake.Pictures;

/// <summary>Draws the recipes of content/art onto pages and lists where each picture lies.</summary>
public static class PictureBaker
{
    private const string Room = "Pictures";

    public static void Run(Workshop workshop)
    {
        var book = new RecipeBook(workshop);
        var icons = new IconSet(workshop.Modules);
        var pages = Packer.Pack(book.All);
        var jobs = pages.Select(page => new Job($"{page.Name}.page", Describe(page, book) + icons.Version,
            path => PageWriter.Write(page, path, recipe => Painter.Paint(recipe, icons, book)))).ToList();
        var list = List(pages);
        jobs.Add(new Job("pictures.tsv", list, path => File.WriteAllText(path, list)));
        workshop.Make(Room, jobs);
    }

    private static string Describe(Page page, RecipeBook book) =>
        string.Join('\n', page.Places.Select(place => $"{place.X} {place.Y} {place.Recipe.Width} {place.Recipe.Height} {book.FullText(place.Recipe)}"));

    /// <summary>Name, page, x, y, width, height, left, top, right and bottom border, pixels for each canvas unit, 1 for a tile.</summary>
    private static string List(List<Page> pages)
    {
        var text = new StringBuilder();
        foreach (var page in pages)
            foreach (var (recipe, x, y) in page.Places)
                text.AppendJoin('\t', recipe.Name, page.Name, x, y, recipe.Width, recipe.Height, string.Join('\t', recipe.Borders),
                    recipe.Density.ToString(CultureInfo.InvariantCulture), page.Wraps ? 1 : 0).Append('\n');
        return text.ToString();
    }
}
