using System.Numerics;
using Tovik.Runtime.Device;
using Tovik.Runtime.Objects;

namespace Tovik.Runtime.Widgets;

/// <summary>
/// Keys and gamepad on every screen: the stick moves a highlight among what a finger could press, Confirm taps there, and
/// Back taps the way out. The highlight is seen from the first key until the finger comes down again.
/// </summary>
public sealed class Keys
{
    /// <summary>When more targets than these go at once, a page has been turned between bars that stay.</summary>
    private const int FewGone = 2;

    private readonly Targets targets = new();
    private readonly Stepper stepper = new();
    private readonly Ring ring = new();

    /// <summary>Where the player has been, the latest last: a dialog that closes gives the highlight back.</summary>
    private readonly List<(Node Node, Vector2 Place)> trail = [];
    private readonly List<Node> before = [];

    /// <summary>What Confirm pressed last, unless the highlight has moved on since.</summary>
    private Node? told;
    private bool inUse;
    private bool stickTaken;
    private bool allTaken;

    /// <summary>What is highlighted lay in the windows of its lists in the last frame.</summary>
    private bool wasShown;

    /// <summary>The stick was pushed for somebody else, and counts again once it has been let go.</summary>
    private bool stale;

    /// <summary>What Confirm would press.</summary>
    public Node? Highlighted { get; private set; }

    /// <summary>Up, down, left or right in the frame in which the stick is pushed that way.</summary>
    public Vector2 Step { get; private set; }

    /// <summary>A list is moved on in this frame.</summary>
    internal bool Scrolls { get; private set; }

    /// <summary>Open bubbles: Back switches off the last one that a press beside it would, before anything else.</summary>
    internal List<ClosesOutside> Bubbles { get; } = [];

    /// <summary>Said in every frame by whoever is steered with the stick. Buttons are still reached one after the other.</summary>
    public void TakeStick() => stickTaken = true;

    /// <summary>Said in every frame by whoever is typed into.</summary>
    public void TakeAll() => allTaken = true;

    /// <summary>Takes the highlight there, if keys are in use: for a bubble, beside which all else can still be pressed.</summary>
    public void LeadTo(Node button)
    {
        if (!inUse)
            return;
        Keep(button, button.Area!.Middle);
    }

    internal void Frame(Input input, Pointer pointer)
    {
        var (steering, typing) = (stickTaken, allTaken);
        stickTaken = allTaken = Scrolls = false;
        var way = stepper.Next(input.Stick);
        Step = stepper.Repeats ? Vector2.Zero : way;
        stale = input.Stick != Vector2.Zero && (stale || steering || typing);
        var command = typing ? Command.None : input.Command;
        var shown = Highlighted != null;
        inUse = !input.Pressed && (inUse || command != Command.None || input.Stick != Vector2.Zero);
        if (!inUse || steering && command == Command.None && !IsKept(Highlighted))
        {
            Show(null);
            return;
        }
        targets.Gather(Highlighted);
        var target = steering ? targets.Of(IsKept(Highlighted) ? Highlighted : null) : Current();
        // What was scrolled away leaves the highlight to its list.
        if (wasShown && target is { } gone && gone.Node == Highlighted && Targets.Hiding(gone.Node) is { } list)
            target = Keep(targets.Read(list));
        if (command is Command.Next or Command.Previous)
            target = Go(Bearings.After(targets.All, shown ? target : null, command == Command.Next ? 1 : -1));
        else if (command == Command.Back)
            Back(pointer);
        // Nothing is bought unseen: where there is a choice, the first key only shows where it is.
        else if (command == Command.Confirm && target is { InSight: true } chosen && !(chosen.IsList && targets.Holds(chosen.List!)) && (shown || chosen.Whole || targets.All.Count == 1))
            pointer.Tap(Keep(Press(chosen)).Point);
        else if (way != Vector2.Zero && !stale && shown && target is { } from)
            target = Move(from, way);
        Show(target);
    }

    private bool IsKept(Node? node) => node != null && trail.Count > 0 && trail[^1].Node == node;

    private Target? Current()
    {
        if (targets.All.Count == 0)
            return null;
        var (last, place) = trail.LastOrDefault();
        var lost = last is { Active: false } && before.Contains(last);
        trail.RemoveAll(static been => !been.Node.Exists() || !been.Node.Active && ListOf(been.Node) == null);
        var stayed = 0;
        foreach (var target in targets.All)
            stayed += before.Contains(target.Node) ? 1 : 0;
        var isSamePage = stayed > 0 && before.Count - stayed <= FewGone;
        before.Clear();
        foreach (var target in targets.All)
            before.Add(target.Node);
        // A button that went away with its reward leaves the highlight to its neighbour.
        if (lost && isSamePage && Bearings.Nearest(targets.All, place) is { } neighbour)
            return Keep(neighbour);
        for (var i = trail.Count - 1; i >= 0; i--)
        {
            var (node, at) = trail[i];
            if (targets.Of(node) is { } known)
            {
                trail[i] = (node, known.Middle);
                return known;
            }
            // So does one that went while its reward lay over the list, or that is just sliding aside.
            if (ListOf(node) is { } list && Bearings.Nearest(targets.All, at, list.Node) is { } next)
                return node.Active ? next : Keep(next);
        }
        return Bearings.Main(targets.All) ?? Bearings.Nearest(targets.All, Vector2.Zero);
    }

    private Target Move(Target from, Vector2 way)
    {
        if (way.X != 0 && from.Node.Get<Slider>() is { } slider)
        {
            slider.Nudge(way.X);
            return from;
        }
        var next = Bearings.Beside(targets.All, from, way);
        // First, since whoever turns the page may lead the highlight on.
        Keep(from);
        // A list is read to its end before the highlight leaves it.
        for (var list = from.List; list != null && !Pointer.IsAround(list.Node, next?.Node); list = Targets.ListAround(list.Node.Parent))
            if (Scrolls = list.Nudge(way))
                return from;
        return Go(next) ?? from;
    }

    private Target? Go(Target? next)
    {
        if (next is not { } target)
            return null;
        told = null;
        for (var list = Targets.ListAround(target.Node.Parent); list != null; list = Targets.ListAround(list.Node.Parent))
            Scrolls |= list.Reveal(target.Node);
        return Keep(target);
    }

    private Target Keep(Target target)
    {
        Keep(target.Node, target.Middle);
        return target;
    }

    private void Keep(Node node, Vector2 place)
    {
        for (var i = trail.Count - 1; i >= 0; i--)
            if (trail[i].Node == node)
                trail.RemoveAt(i);
        trail.Add((node, place));
    }

    /// <summary>What lies on a page that goes on wherever it is tapped only tells more. Pressed once more, it goes on.</summary>
    private Target Press(Target chosen)
    {
        if (chosen.Node == told && Bearings.Around(targets.All, chosen) is { } page)
            return page;
        told = chosen.Node;
        return chosen;
    }

    /// <summary>The open list in which something lies, or lay.</summary>
    private static ScrollView? ListOf(Node node) => node.Up<ScrollView>() is { Running: true } list ? list : null;

    private void Back(Pointer pointer)
    {
        if (Bubbles.FindLast(static bubble => !bubble.Keeps(null)) is { } open)
            open.Node.On = false;
        else if (Bearings.WayBack(targets.All) is { } way)
            pointer.Tap(way.Point);
    }

    private void Show(Target? target)
    {
        Highlighted = target?.Node;
        wasShown = target is { } one && Targets.Hiding(one.Node) == null;
        ring.Show(target is { InSight: true } ? target : null);
    }
}
