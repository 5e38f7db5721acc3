using Tovik.Runtime.Device;
using Tovik.Runtime.Objects;

namespace Tovik.Runtime.Widgets;

/// <summary>
/// A tree of widgets that fills the display, its middle at (0, 0). Inside another one it is a part that can be lifted
/// out of the order of the tree.
/// </summary>
public sealed class Canvas : Component, IOwnNode
{
    /// <summary>Higher ones are drawn above lower ones. It counts for the outermost canvas and for a lifted one.</summary>
    public int order;

    /// <summary>Draws an inner canvas by its number and not by its place in the tree.</summary>
    public bool lifted;

    private Display? display;

    protected internal override void OnEnable()
    {
        Area.Of(Node).Canvas = this;
        if (Node.Parent?.Up<Canvas>() != null)
            return;
        World.Current.Canvases.Add(this);
        display = World.Current.Display;
        display.Changed += Fit;
        Fit();
    }

    protected internal override void OnDisable()
    {
        if (Node.Area?.Canvas == this)
            Node.Area.Canvas = null;
        World.Current.Canvases.Remove(this);
        if (display != null)
            display.Changed -= Fit;
        display = null;
    }

    private void Fit() => Area.Of(Node).Size = display!.Canvas;
}
