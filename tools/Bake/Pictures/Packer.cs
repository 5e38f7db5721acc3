using System.Numerics;
using Tovik.Runtime.Drawing;

namespace Tovik.Bake.Pictures;

/// <summary>Lays pictures out on pages, the tallest first. Only names and sizes decide, so a redrawn picture stays where it is.</summary>
internal static class Packer
{
    private const int LargestPage = 2048;
    private const int SmallestPage = 512;

    private const int Grid = 8;

    public static List<Page> Pack(IEnumerable<Recipe> recipes)
    {
        var pages = new List<Page>();
        foreach (var shelf in recipes.GroupBy(recipe => recipe.Shelf).OrderBy(shelf => shelf.Key, StringComparer.Ordinal))
        {
            var number = 0;
            foreach (var size in shelf.Where(recipe => !recipe.Tile).GroupBy(PageFor).OrderByDescending(size => size.Key))
                PackShelf(shelf.Key, ref number, size.Key, size, pages);
            foreach (var tile in shelf.Where(recipe => recipe.Tile))
                pages.Add(new Page(tile.Name.Replace('/', '.'), true) { Width = tile.Width, Height = tile.Height, Places = { (tile, 0, 0) } });
        }
        return pages;
    }

    /// <summary>What is read while somebody waits for a screen lies on the smallest page that holds it, so that little else comes with it.</summary>
    private static int PageFor(Recipe recipe) => PicturePage.Stays(recipe.Shelf)
        ? LargestPage
        : Math.Max(SmallestPage, (int)BitOperations.RoundUpToPowerOf2((uint)(Cells(Math.Max(recipe.Width, recipe.Height)) * Grid)));

    private static void PackShelf(string shelf, ref int number, int size, IEnumerable<Recipe> recipes, List<Page> pages)
    {
        Page? page = null;
        var tops = new int[size / Grid];
        foreach (var recipe in recipes.OrderByDescending(r => r.Height).ThenByDescending(r => r.Width).ThenBy(r => r.Name, StringComparer.Ordinal))
        {
            var (width, height) = (Cells(recipe.Width), Cells(recipe.Height));
            var (x, y) = HighestPlace(tops, width);
            if (page == null || y + height > tops.Length)
            {
                pages.Add(page = new Page($"{shelf}-{++number}", false));
                tops.AsSpan().Clear();
                (x, y) = (0, 0);
            }
            tops.AsSpan(x, width).Fill(y + height);
            page.Places.Add((recipe, x * Grid + Page.Gutter, y * Grid + Page.Gutter));
            page.Width = Math.Max(page.Width, (x + width) * Grid);
            page.Height = Math.Max(page.Height, (y + height) * Grid);
        }
    }

    /// <summary>tops holds how far down each column of the page is taken.</summary>
    private static (int X, int Y) HighestPlace(int[] tops, int width)
    {
        var best = (X: 0, Y: int.MaxValue);
        for (var x = 0; x + width <= tops.Length; x++)
        {
            var y = 0;
            foreach (var top in tops.AsSpan(x, width))
                y = Math.Max(y, top);
            if (y < best.Y)
                best = (x, y);
        }
        return best;
    }

    private static int Cells(int size) => (size + 2 * Page.Gutter + Grid - 1) / Grid;
}
