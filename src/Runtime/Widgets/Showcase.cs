using Tovik.Runtime.Drawing;

namespace Tovik.Runtime.Widgets;

/// <summary>
/// A place on the canvas for figures of the field: what stands below it is seen here, between the widgets before and after.
/// The scale of a figure's object says how many canvas units one of its own has; the ground is at half the height.
/// </summary>
public sealed class Showcase : Widget
{
    /// <summary>What is shown here and not on the field.</summary>
    public Drawn Drawn { get; } = new();
}
