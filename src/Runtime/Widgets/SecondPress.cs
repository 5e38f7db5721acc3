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

    /// <summary>Whether it can be meant. What was pressed takes as many presses as come, and so do its like in the same list and the way back that lay below.</summary>
    public bool Sees(Node? node) => RealTime.Now >= unseenUntil || button is { } first && node?.Get<Button>() is { } next &&
        (next == first || next.back && first.back && next.Since < since || list != null && next.click == first.click && node.Up<ScrollView>() == list);

    /// <summary>The same for a finger, which means all that lies elsewhere.</summary>
    public bool Sees(Node? node, Vector2 point) => Sees(node) || Vector2.Distance(point, place) > Near;

    /// <summary>Whether a way back has just come with the last one, as a pause does: pressed twice, Escape would leave it unseen.</summary>
    public bool HasBrought(Node way) => LedBack && way.Get<Button>() is { } next && next.Since > since && RealTime.Now < since + Glance;

    public void Press(Node? node, Vector2 point)
    {
        (pressed, button, since, list) = (node, node?.Get<Button>(), RealTime.Now, node?.Up<ScrollView>());
        (place, under, came, unseenUntil, isMeant) = (point, node, null, 0, true);
    }

    /// <summary>It wasn't meant. Whoever goes on pressing hasn't looked yet, for a while.</summary>
    public void Refuse()
    {
        isMeant = false;
        Change();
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

    /// <summary>Something else lies there.</summary>
    /// <param name="unasked">It has come between two presses, however long ago the last one was.</param>
    public void Change(bool unasked = false)
    {
        if (unasked || RealTime.Now < freshUntil)
            unseenUntil = RealTime.Now + Glance;
    }
}
