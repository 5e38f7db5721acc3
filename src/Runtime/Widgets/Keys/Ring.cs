using System.Numerics;
using Tovik.Runtime.Content;
using Tovik.Runtime.Objects;
using Tovik.Runtime.Time;

namespace Tovik.Runtime.Widgets;

/// <summary>The theme's "Highlight" around what Enter would press. It glides from one to the next, and stays with what moves.</summary>
internal sealed class Ring
{
    private const float Quick = 26;

    private Node? frame;
    private Node? around;

    /// <summary>So far its lower left and upper right corner still have to glide.</summary>
    private (Vector2 Low, Vector2 High) left;

    public bool IsSeen => around != null;

    public void Show(Node? node)
    {
        if (node != null && around != null && node != around)
        {
            var (from, to) = (Around(around), Around(node));
            left = (left.Low + from.Low - to.Low, left.High + from.High - to.High);
        }
        around = node;
    }

    /// <summary>At the end of a frame, when everything has its place.</summary>
    public void Settle()
    {
        if (around is not { Active: true })
        {
            (around, left) = (null, default);
            frame?.On = false;
            return;
        }
        if (frame == null)
        {
            var canvas = World.Current.Lasting.Add(new Node("Highlight"));
            canvas.Add(new Canvas { order = 1000 });
            frame = Library.Template("Highlight").Model.Copy(canvas, false);
        }
        var far = MathF.Exp(-Quick * RealTime.Delta);
        left = (left.Low * far, left.High * far);
        var (low, high) = Around(around);
        (low, high) = (low + left.Low, high + left.High);
        (frame.Area!.Offset, frame.Area.Size) = ((low + high) / 2, high - low);
        frame.On = true;
    }

    /// <summary>What is seen of a button. Names that hang out of it are framed too, each with its plate, and not crossed out.</summary>
    private static (Vector2 Low, Vector2 High) Around(Node node)
    {
        var whole = Targets.Shown(node);
        // Of what a list cuts off nothing hangs out.
        if (node.Area!.Clips || Targets.Corners(node) != whole)
            return whole;
        (Vector2 Low, Vector2 High) seen = node.Get<Zone>() != null ? (whole.High, whole.Low) : whole;
        TakeIn(node, whole, ref seen);
        return seen.Low.X < seen.High.X ? seen : whole;
    }

    private static void TakeIn(Node plate, (Vector2 Low, Vector2 High) whole, ref (Vector2 Low, Vector2 High) seen)
    {
        var children = plate.Children;
        for (var i = 0; i < children.Count; i++)
        {
            if (children[i] is not { Active: true, Area: { Clips: false } area } child)
                continue;
            if (child.Get<Image>() is { picture: not null })
            {
                var (low, high) = Targets.Corners(child);
                Widen(ref seen, (Vector2.Clamp(low, whole.Low, whole.High), Vector2.Clamp(high, whole.Low, whole.High)));
            }
            if (child.Get<Text>() is { Measured: { X: > 0 } letters } name)
            {
                var at = child.ToWorld(new(area.Low + name.align.Share() * (area.Extent - letters) + letters / 2, 0));
                // Where a button is drawn smaller, its full size leaves room between name and frame.
                Widen(ref seen, (new Vector2(at.X, at.Y) - letters / 2, new Vector2(at.X, at.Y) + letters / 2));
                if (plate.Get<Image>() != null)
                    Widen(ref seen, Targets.Corners(plate));
            }
            TakeIn(child, whole, ref seen);
        }
    }

    private static void Widen(ref (Vector2 Low, Vector2 High) seen, (Vector2 Low, Vector2 High) by) =>
        seen = (Vector2.Min(seen.Low, by.Low), Vector2.Max(seen.High, by.High));
}
