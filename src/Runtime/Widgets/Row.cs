/*
 * Lays out the counted children in two passes: the first sums widths and finds the greatest
 * height, the second places them from the left. Both must skip the same children and measure with
 * Width, or places and sum disagree.
 */
using System.Numerics;
using Tovik.Runtime.Objects;

namespace Tovik.Runtime.Widgets;

/// <summary>Children side by side, from left to right, each as wide as it is.</summary>
public sealed class Row : Layout
{
    public float spacing;

    /// <summary>Makes the children as high as the row.</summary>
    public bool stretch;

    public override void Arrange()
    {
        // Each child adds one spacing, so this starts one short: widths 10 and 20 with spacing 5
        // give 35.
        var needs = new Vector2(-spacing, 0);
        var texts = 0f;
        foreach (var child in Node.Children)
        {
            if (!Counts(child))
                continue;
            needs = new(needs.X + Width(child) + spacing, Math.Max(needs.Y, child.Area!.Extent.Y));
            texts += IsText(child) ? Width(child) : 0;
        }
        needs.X = Math.Max(0, needs.X);
        // Texts give way when there is too little room.
        var room = Area.Of(Node).Extent.X - Padding.X;
        // Capped at the texts' total width, so other children keep theirs even if the row then
        // sticks out.
        var over = fit || room <= 0 ? 0 : Math.Clamp(needs.X - room, 0, texts);
        needs.X -= over;
        var low = Frame(needs, true, !stretch);
        var height = stretch ? Area.Of(Node).Extent.Y - Padding.Y : needs.Y;
        if (stretch)
            low.Y = Area.Of(Node).Low.Y + padding.Y;
        foreach (var child in Node.Children)
        {
            if (!Counts(child))
                continue;
            var size = child.Area!.Extent with { X = Width(child) };
            // Both right sides use the old values. Earlier texts give way first: with 50 over,
            // widths 30 and 40 become 0 and 20.
            if (over > 0 && IsText(child))
                (size.X, over) = (Math.Max(0, size.X - over), Math.Max(0, over - size.X));
            if (stretch)
                size.Y = height;
            child.Area.Put(low + new Vector2(0, (height - size.Y) * align.Share().Y), size);
            low.X += size.X + spacing;
        }
    }
    private static float Width(Node child) => IsText(child) ? ((Text)child.Area!.Widget!).Wanted : child.Area!.Extent.X;

    private static bool IsText(Node child) => child.Area!.Widget is Text { fit: true, wrap: false };
}
