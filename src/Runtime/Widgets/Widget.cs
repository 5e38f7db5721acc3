using Tovik.Runtime.Drawing;
using Tovik.Runtime.Objects;

namespace Tovik.Runtime.Widgets;

/// <summary>Something that is seen on the canvas, in the order of the tree. Its fields are read whenever it is drawn.</summary>
public abstract class Widget : Component, IOwnNode, ITinted
{
    public Color color = Color.White;

    /// <summary>Takes presses, so that nothing behind it does.</summary>
    public bool touch;

    Color ITinted.Tint { get => color; set => color = value; }

    protected internal override void OnEnable() => Area.Of(Node).Widget = this;

    protected internal override void OnDisable()
    {
        if (Node.Area?.Widget == this)
            Node.Area.Widget = null;
    }
}
