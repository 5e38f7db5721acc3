using System.Numerics;

namespace Tovik.Runtime.Widgets;

/// <summary>Children below each other, each as high as it is.</summary>
public sealed class Column : Layout
{
    public float spacing;

    /// <summary>Makes the children as wide as the column.</summary>
    public bool stretch;

    /// <summary>The first child stands at the bottom, so that each is drawn over the one below it.</summary>
    public bool upward;

    public override void Arrange()
    {
        var needs = new Vector2(0, -spacing);
        foreach (var child in Node.Children)
            if (Counts(child))
                needs = new(Math.Max(needs.X, child.Area!.Extent.X), needs.Y + child.Area.Extent.Y + spacing);
        needs.Y = Math.Max(0, needs.Y);
        var low = Frame(needs, !stretch, true);
        var width = stretch ? Area.Of(Node).Extent.X - Padding.X : needs.X;
        if (stretch)
            low.X = Area.Of(Node).Low.X + padding.X;
        var top = low.Y + needs.Y;
        for (var i = 0; i < Node.Children.Count; i++)
        {
            var child = Node.Children[upward ? ^(i + 1) : i];
            if (!Counts(child))
                continue;
            var size = child.Area!.Extent;
            if (stretch)
                size.X = width;
            child.Area.Put(new(low.X + (width - size.X) * align.Share().X, top - size.Y), size);
            top -= size.Y + spacing;
        }
    }
}
