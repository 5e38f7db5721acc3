using Tovik.Runtime.Content;
using Tovik.Runtime.Drawing;

namespace Tovik.Runtime.Widgets;

/// <summary>How letters look. The theme gives each a name: title, label, body ... They never change.</summary>
public sealed class TextStyle : IShared
{
    public static readonly TextStyle Plain = new();

    public string name = "plain";

    /// <summary>Height of the letters in canvas units.</summary>
    public float size = 36;

    public Color color = Color.White;

    public Color outline = Color.Black;

    /// <summary>Width of the pen that goes around letters of this size; its inner half lies under them.</summary>
    public float outlineWidth;

    /// <summary>Added between two letters of this size.</summary>
    public float spacing;

    /// <summary>From one line to the next, as a share of the size.</summary>
    public float line = 1.16f;
}
