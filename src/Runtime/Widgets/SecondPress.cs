using System.Numerics;
using Tovik.Runtime.Objects;
using Tovik.Runtime.Time;

namespace Tovik.Runtime.Widgets;

/// <summary>
/// People press twice, and go on until something happens. What has come by itself to lie where they press, under the
/// finger or under the highlight, was never meant: it takes no press before it could be seen.
/// </summary>
internal sealed class SecondPress
{
    private const float Glance = 0.4f;

    /// <summary>So long after a press the next ones can still belong to it. Only then it is worth looking.</summary>
    private const float Fresh = 1;

    /// <summary>Two presses of a finger at one place are no further apart.</summary>
    private const float Near = 60;

    private double freshUntil;
    private double unseenUntil;
    private bool isMeant;

    /// <summary>What was pressed, when, and the list around it.</summary>
    private Node? pressed;
    private Button? button;
    private double since;
    private ScrollView? list;

    /// <summary>Where the finger was last, what lies there now, and the page or part of one that has come with it.</summary>
    private Vector2 place;
    private Node? under;
    private Node? came;

    /// <summary>The last press was on a way back.</summary>
    public bool LedBack => button is { back: true };

    /// <summary>Whether a press on it can be meant.</summary>
    public bool Sees(Node? node) => RealTime.Now >= unseenUntil || node?.Get<Button>() is { } next && GoesOn(next);

    /// <summary>Whether a way back has just come with the last one, as a pause does: pressed twice, Escape would leave it unseen.</summary>
    public bool HasBrought(Node way) => LedBack && way.Get<Button>() is { } next && next.Since > since && RealTime.Now < since + Glance;

    /// <summary>A press comes down; tells whether it is meant. A finger means all that lies elsewhere, and keys have asked before.</summary>
    public bool Press(Node? top, Vector2 point, bool byKey)
    {
        var node = Pointer.Around<IClick>(top);
        isMeant = byKey || Sees(node) || Vector2.Distance(point, place) > Near;
        if (isMeant)
        {
            (pressed, button, since, list) = (node ?? top, node?.Get<Button>(), RealTime.Now, node?.Up<ScrollView>());
            (place, under, came, unseenUntil) = (point, node, null, 0);
        }
        else
            Change();
        return isMeant;
    }

    /// <summary>The finger went up. What it has dragged there itself isn't new to it.</summary>
    public void Lift(Vector2 point, bool hasDragged)
    {
        place = point;
        if (isMeant)
            freshUntil = hasDragged ? 0 : RealTime.Now + Fresh;
    }

    /// <summary>In each frame.</summary>
    public void Look(Pointer pointer)
    {
        if (RealTime.Now >= freshUntil)
            return;
        var top = pointer.Top(place)?.Node;
        var now = Pointer.Around<IClick>(top);
        if (now == under)
            return;
        under = now;
        // A page that still unfolds has been seen since it began to.
        if (came != null && Pointer.IsAround(came, top))
            return;
        for (came = top; came?.Parent is { } around && !Pointer.IsAround(around, pressed); came = around)
        {
        }
        Change();
    }

    /// <summary>Something else lies there, or whoever goes on pressing hasn't looked yet.</summary>
    /// <param name="unasked">It has come between two presses, however long ago the last one was.</param>
    public void Change(bool unasked = false)
    {
        if (unasked || RealTime.Now < freshUntil)
            unseenUntil = RealTime.Now + Glance;
    }

    /// <summary>What was pressed takes as many presses as come, and so do its like in the same list and the way back that lay below.</summary>
    private bool GoesOn(Button next) => button is { } first &&
        (next == first || next.back && first.back && next.Since < since || list != null && next.click == first.click && next.Node.Up<ScrollView>() == list);
}
