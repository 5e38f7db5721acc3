using System.Numerics;
using Tovik.Runtime.Drawing;

namespace Tovik.Runtime.Widgets;

/// <summary>A letter of a text that has been laid out.</summary>
public struct Glyph
{
    /// <summary>The letter's code point.</summary>
    public int Code;

    /// <summary>Where it begins on its base line, in the text's own coordinates.</summary>
    public Vector2 Place;

    public float Width;

    /// <summary>The colour of the tag around it; the text's own colour counts where there is none.</summary>
    public Color? Color;

    /// <summary>Its place in the text as given, tags included.</summary>
    public int Index;
}
