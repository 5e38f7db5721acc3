using System.Numerics;
using Tovik.Runtime.Objects;

namespace Tovik.Runtime.Widgets;

/// <summary>
/// Puts the active children of its object in order, in the order of the tree. It does so at the end of a frame in which
/// something changed; switched off, it leaves everything where it is.
/// </summary>
public abstract class Layout : Component, IOwnNode
{
    /// <summary>Room kept free at the left, bottom, right and top edge.</summary>
    public Vector4 padding;

    /// <summary>Where the children stand when there is more room than they need.</summary>
    public Align align;

    /// <summary>The rectangle becomes as large as the children need.</summary>
    public bool fit;

    internal bool Marked { get; set; }

    protected internal override void OnEnable()
    {
        Area.Of(Node).Layout = this;
        World.Current.Layouts.Mark(this);
    }

    protected internal override void OnDisable()
    {
        if (Node.Area?.Layout == this)
            Node.Area.Layout = null;
    }

    /// <summary>Places the children now.</summary>
    public abstract void Arrange();

    private protected Vector2 Padding => new(padding.X + padding.Z, padding.Y + padding.W);

    private protected static bool Counts(Node child) => child is { On: true, Area: not null };

    /// <summary>Grows or shrinks by what the children need, where it may; gives the lower left corner of their block.</summary>
    private protected Vector2 Frame(Vector2 needs, bool wide, bool high)
    {
        var area = Area.Of(Node);
        if (fit)
        {
            var change = needs + Padding - area.Extent;
            area.Size += new Vector2(wide ? change.X : 0, high ? change.Y : 0);
        }
        var room = area.Extent - Padding - needs;
        // Without a size of its own it grows from its pivot.
        var (own, share) = (area.Extent, align.Share());
        share = new(own.X > 0 ? share.X : area.Pivot.X, own.Y > 0 ? share.Y : area.Pivot.Y);
        return area.Low + new Vector2(padding.X, padding.Y) + room * share;
    }
}
