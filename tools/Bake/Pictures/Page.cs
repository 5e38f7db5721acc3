namespace Tovik.Bake.Pictures;

/// <summary>One sheet of pictures and where each of them lies on it.</summary>
internal sealed class Page(string name, bool wraps)
{
    /// <summary>Free pixels around each picture, filled with its edge so that no neighbour shows when it is drawn smaller.</summary>
    public const int Gutter = 4;

    public string Name => name;

    public bool Wraps => wraps;

    public List<(Recipe Recipe, int X, int Y)> Places { get; } = [];

    public int Width { get; set; }

    public int Height { get; set; }
}
