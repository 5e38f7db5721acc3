using Tovik.Runtime.Objects;

namespace Tovik.Runtime.Widgets;

/// <summary>Puts the active children of its object in order, in the order of the tree.</summary>
public abstract class Layout : Component
{
    protected internal override void OnEnable()
    {
        Area.Of(Node).Layout = this;
        Layouts.Mark(this);
    }

    protected internal override void OnDisable()
    {
        if (Node.Area?.Layout == this)
            Node.Area.Layout = null;
    }

    /// <summary>Places the children now.</summary>
    public abstract void Arrange();
}
