using System.Numerics;
using Tovik.Runtime.Objects;
using Tovik.Runtime.Time;

namespace Tovik.Runtime.Widgets;

/// <summary>
/// What a press has brought under the finger or the highlight takes none before it could be seen, nor while presses keep
/// coming. What has been in sight takes the first one, and what was pressed itself as many as come.
/// </summary>
internal sealed class SecondPress
{
    internal const float Glance = 0.4f;

    /// <summary>So long after a press the next ones can still belong to it.</summary>
    private const float Fresh = 1.2f;

    /// <summary>Two presses of a finger at one place are no further apart.</summary>
    private const float Near = 60;

    /// <summary>What was pressed last, if that was meant, and when.</summary>
    private Node? pressed;
    private double since = double.MinValue;

    /// <summary>Where the finger was then, and the page or part of one that lies there now.</summary>
    private Vector2 place;
    private Node? page;

    private double seenFrom;

    private bool IsFresh => RealTime.Now < since + Fresh;

    public bool WasOn(Node node) => pressed == node;

    /// <summary>Whether a press on it can be meant.</summary>
    public bool Sees(Node? node) => RealTime.Now >= seenFrom || node?.Get<Button>() is { } next && pressed?.Get<Button>() is { } first && GoesOn(first, next);

    /// <summary>The same for a press that comes now: whoever goes on pressing hasn't looked yet.</summary>
    public bool Takes(Node? node)
    {
        if (Sees(node))
            return true;
        if (IsFresh)
            Change();
        return false;
    }

    /// <summary>Whether a way back has just come with the last one, as a pause does: pressed twice, Escape would leave it unseen.</summary>
    public bool HasBrought(Node way) => pressed?.Get<Button>() is { back: true } && way.Get<Button>() is { } next && next.Since > since && RealTime.Now < since + Glance;

    /// <summary>A press comes down; tells whether it is meant. A finger means all that lies elsewhere and doesn't roll, and keys have asked before.</summary>
    public bool Press(Node? top, Vector2 point, bool byKey)
    {
        var node = Pointer.Around<IClick>(top) ?? top;
        if (!byKey && (ScrollView.IsRolling(top) || IsFresh && Vector2.Distance(point, place) <= Near && !Takes(node)))
            return false;
        (pressed, since, place, page, seenFrom) = (node, RealTime.Now, point, node, 0);
        if (node == null || node.Get<Zone>() is { sheer: true })
            End();
        return true;
    }

    /// <summary>The finger went up. What it has dragged there itself, or has slid to, isn't new to it.</summary>
    public void Lift(Vector2 point, bool hasDragged)
    {
        if (hasDragged || Vector2.Distance(point, place) > Near)
            End();
        place = point;
    }

    /// <summary>In each frame without a finger. A page that still unfolds has been seen since it began to.</summary>
    public void Look(Pointer pointer)
    {
        if (!IsFresh)
            return;
        var top = pointer.Top(place)?.Node;
        var now = Pointer.Around<IClick>(top) ?? top;
        while (now?.Parent is { } around && !Pointer.IsAround(around, pressed))
            now = around;
        if (now == page)
            return;
        page = now;
        Change();
    }

    /// <summary>Something else has come to lie there.</summary>
    public void Change() => seenFrom = RealTime.Now + Glance;

    /// <summary>What comes now is a press of its own.</summary>
    public void End() => (pressed, since, seenFrom) = (null, double.MinValue, 0);

    /// <summary>Also its like in the same list, and the way back that lay below.</summary>
    private bool GoesOn(Button first, Button next) => next == first || next.back && first.back && next.Since < since ||
        next.click == first.click && next.Node.Up<ScrollView>() is { } list && list == first.Node.Up<ScrollView>();
}
