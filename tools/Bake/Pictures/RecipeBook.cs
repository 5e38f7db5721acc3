/*
 * Reads the picture recipes from the XML files in the content's art folder and finds them by name.
 * The constructor passes each file to Read, which takes the file's defaults from the root, fills
 * in templates and turns each Picture into a Recipe through ReadPicture and ReadBorders. Nothing
 * is added after construction, and the painters' threads rely on that when they look up copies.
 * FullText gives PictureBaker the text that describes a picture together with all it draws on.
 */
using System.Xml.Linq;
using Tovik.Runtime.Content;

namespace Tovik.Bake.Pictures;

/// <summary>All picture recipes of the content, by full name.</summary>
internal sealed class RecipeBook
{
    /// <summary>
    /// Must fit the packer's largest page of 2048 with a gutter of 4 on both sides: 2000 + 8 =
    /// 2008.
    /// </summary>
    private const int LargestSize = 2000;

    private readonly Dictionary<string, Recipe> recipes = [];

    public RecipeBook(Workshop workshop)
    {
        // Without the folder the book stays empty, which is no error.
        var folder = Path.Combine(workshop.Content, "art");
        if (!Directory.Exists(folder))
            return;
        // Sorted because the file system promises no order, while the order of recipes decides
        // that of the tile pages.
        foreach (var path in Directory.GetFiles(folder, "*.xml").Order(StringComparer.Ordinal))
            Read(path, Path.GetRelativePath(workshop.Root, path).Replace('\\', '/'));
    }

    public IReadOnlyCollection<Recipe> All => recipes.Values;

    public Recipe? Find(string name) => recipes.GetValueOrDefault(name);

    /// <summary>The recipe's text with those of the pictures it copies, so that a change in any of them shows.</summary>
    public string FullText(Recipe recipe)
    {
        var texts = new Dictionary<Recipe, string>();
        Collect(recipe);
        return string.Join('\n', texts.Values);

        void Collect(Recipe one)
        {
            // The entry also marks the recipe as visited, so copies that run in a circle end here
            // and a picture copied twice is listed once.
            if (!texts.TryAdd(one, one.Element.ToString(SaveOptions.DisableFormatting)))
                return;
            foreach (var copy in one.Element.Descendants("Copy"))
                if (copy.Attribute("of")?.Value is { } name && Find(name) is { } other)
                    Collect(other);
        }
    }

    private void Read(string path, string file)
    {
        var root = Library.Read(path, file);
        var list = Path.GetFileNameWithoutExtension(path);
        var defaults = new Attributes(file, root);
        var size = defaults.Number("size", 128);
        // A picture's own shelf goes before the root's, and that before the file's name.
        var shelf = defaults.Text("shelf") ?? list;
        defaults.RefuseOthers();
        // Must come before the loop, which reads the elements as the templates leave them.
        Templates.Fill(file, root);
        foreach (var element in root.Elements())
        {
            if (element.Name != "Picture")
                throw ContentError.At(file, element, $"<{element.Name}> stands where only <Picture> and <Template> may");
            var recipe = ReadPicture(new Attributes(file, element), list, size, shelf);
            if (!recipes.TryAdd(recipe.Name, recipe))
                throw ContentError.At(file, element, $"There are two pictures named {recipe.Name}");
        }
    }

    private static Recipe ReadPicture(Attributes attributes, string list, float defaultSize, string shelf)
    {
        var size = attributes.Number("size", defaultSize);
        // Width and height each fall back to the picture's size, then to the file's, then to 128.
        // Fractions are cut off, so 0.9 becomes 0 and is refused below.
        var width = (int)attributes.Number("width", size);
        var height = (int)attributes.Number("height", size);
        if (width < 1 || height < 1 || width > LargestSize || height > LargestSize)
            throw attributes.Error($"A picture of {width} x {height} does not fit a page");
        // The file's name is part of the picture's: "apple" in fruit.xml becomes "fruit/apple",
        // and copies must name it so.
        return new Recipe($"{list}/{attributes.Required("name")}", attributes.File, attributes.Element)
        {
            Width = width,
            Height = height,
            Borders = ReadBorders(attributes, width, height),
            Density = attributes.Number("density", 1),
            Tile = attributes.Flag("tile"),
            Shelf = attributes.Text("shelf") ?? shelf,
        };
    }

    /// <summary>One number for all sides, two for left-right and top-bottom, or left, top, right, bottom.</summary>
    private static int[] ReadBorders(Attributes attributes, int width, int height)
    {
        var numbers = attributes.Numbers("border").Select(number => (int)number).ToArray();
        int[] borders = numbers switch
        {
            [] => [0, 0, 0, 0],
            [var all] => [all, all, all, all],
            [var x, var y] => [x, y, x, y],
            [_, _, _, _] => numbers,
            _ => throw attributes.Error("border takes one, two or four numbers"),
        };
        // Opposite borders may meet but not overlap: 10 and 10 are fine on a width of 20, 10 and
        // 11 are not.
        if (borders.Any(border => border < 0) || borders[0] + borders[2] > width || borders[1] + borders[3] > height)
            throw attributes.Error("The borders are wider than the picture");
        return borders;
    }
}
