using System.Xml.Linq;

namespace Tovik.Bake.Pictures;

/// <summary>One picture to be drawn: its full name, its size and the element that says how.</summary>
internal sealed record Recipe(string Name, string File, XElement Element)
{
    public int Width { get; init; }

    public int Height { get; init; }

    /// <summary>Left, top, right and bottom edges that keep their size when the picture is stretched.</summary>
    public int[] Borders { get; init; } = [0, 0, 0, 0];

    /// <summary>Pixels for each unit of the canvas.</summary>
    public float Density { get; init; } = 1;

    /// <summary>Tiles repeat without a seam and have a page of their own.</summary>
    public bool Tile { get; init; }

    /// <summary>Pictures with the same shelf share pages.</summary>
    public string Shelf { get; init; } = "";
}
