using System.Numerics;
using Tovik.Runtime.Drawing;

namespace Tovik.Runtime.Widgets;

/// <summary>A widget as it is to be drawn at this moment.</summary>
public struct Seen
{
    public Widget Widget;

    /// <summary>From the widget's own coordinates to the canvas: canvas units from its middle, y up.</summary>
    public Matrix3x2 Place;

    /// <summary>The widget's rectangle in its own coordinates.</summary>
    public Vector2 Low;

    public Vector2 High;

    /// <summary>Its colour with the fading of all groups around it.</summary>
    public Color Color;

    /// <summary>Left, bottom, right and top edge on the canvas beyond which nothing of it is seen.</summary>
    public Vector4 Clip;

    /// <summary>It lets presses reach it, if it takes them.</summary>
    internal bool Reached;

    internal Canvas Canvas;
}
