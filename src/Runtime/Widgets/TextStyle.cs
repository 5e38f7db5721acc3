using Tovik.Runtime.Content;
using Tovik.Runtime.Drawing;

namespace Tovik.Runtime.Widgets;

/// <summary>How letters look. The theme names them: title, label, body ...</summary>
public sealed record TextStyle : IShared
{
    public static readonly TextStyle Plain = new();

    public string Name { get; init; } = "plain";

    /// <summary>Height of the letters in canvas units.</summary>
    public float Size { get; init; } = 36;

    public Color Color { get; init; } = Color.White;

    public Color Outline { get; init; } = Color.Black;

    /// <summary>Width of the pen that goes around the letters, at <see cref="Size"/>; its inner half lies under them.</summary>
    public float OutlineWidth { get; init; }

    /// <summary>Added between two letters, at <see cref="Size"/>.</summary>
    public float Spacing { get; init; }

    /// <summary>From one line to the next, as a share of the size.</summary>
    public float Line { get; init; } = 1.16f;
}
