using System.Numerics;
using Tovik.Runtime.Device;
using Tovik.Runtime.Objects;
using Tovik.Runtime.Time;

namespace Tovik.Runtime.Widgets;

/// <summary>
/// Keys and gamepad on every screen: the stick moves a highlight among what a finger could press, Confirm taps there, and
/// Back taps the way out. The highlight is seen from the first key until the finger comes down again.
/// </summary>
public sealed class Keys
{
    private readonly Targets targets = new();
    private readonly Stepper stepper = new();
    private readonly Ring ring = new();

    /// <summary>Where the player has been, the latest last, and since which moment of real time.</summary>
    private readonly List<(Node Node, Vector2 Place, double Since)> trail = [];

    /// <summary>What there was to press when he was there, and what has come since.</summary>
    private readonly List<Node> known = [];
    private readonly List<Target> come = [];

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

    /// <summary>The highlight, or a list under it, is moved on in this frame.</summary>
    internal bool Moves { get; private set; }

    /// <summary>Open bubbles: Back switches off the last one that a press beside it would, before anything else.</summary>
    internal List<ClosesOutside> Bubbles { get; } = [];

    /// <summary>Said in every frame by whoever is steered with the stick. Buttons are still reached one after the other.</summary>
    public void TakeStick() => stickTaken = true;

    /// <summary>Said in every frame by whoever is typed into.</summary>
    public void TakeAll() => allTaken = true;

    /// <summary>Takes the highlight there, if keys are in use: for a bubble, beside which all else can still be pressed.</summary>
    public bool LeadTo(Node button)
    {
        if (inUse)
            Keep(button, button.Area!.Middle);
        return inUse;
    }

    internal void Frame(Input input, Pointer pointer)
    {
        var (steering, typing) = (stickTaken, allTaken);
        stickTaken = allTaken = Moves = false;
        var way = stepper.Next(input.Stick);
        Step = stepper.Repeats ? Vector2.Zero : way;
        stale = input.Stick != Vector2.Zero && (stale || steering || typing);
        if (stale)
            way = Vector2.Zero;
        var command = typing ? Command.None : input.Command;
        inUse = !input.Pressed && (inUse || command != Command.None || input.Stick != Vector2.Zero);
        if (!inUse || steering && command == Command.None && !IsKept(Highlighted))
        {
            // He has left whatever was open: the next pause begins anew.
            trail.RemoveAll(static been => !been.Node.Active);
            Show(null);
            return;
        }
        targets.Gather(Highlighted);
        var target = pointer.IsTapping || steering && IsKept(Highlighted) ? targets.Of(Highlighted) : steering ? null : Current(pointer.Second.LedBack);
        // What was scrolled away leaves the highlight to its list.
        if (wasShown && target is { } gone && gone.Node == Highlighted && Targets.Hiding(gone.Node) is { } list)
            target = Keep(targets.Read(list));
        // The arrow that brings the highlight up asks for it.
        if (target?.Node != Highlighted && (Highlighted != null || way == Vector2.Zero))
            pointer.Second.Change(command == Command.None);
        if (command == Command.Back)
            Back(pointer);
        else if (pointer.Second.Sees(target?.Node))
            target = Follow(command, way, target, pointer);
        else if (command == Command.Confirm)
            pointer.Second.Change();
        // It is framed as soon as keys mean it, so nothing that the highlight only passes on its way.
        Show(target, pointer.Second.Sees(target?.Node));
    }

    /// <summary>At the end of a frame.</summary>
    internal void Settle() => ring.Settle();

    private Target? Follow(Command command, Vector2 way, Target? target, Pointer pointer)
    {
        // The first key only shows where the highlight is.
        var shown = Highlighted != null;
        if (command is Command.Next or Command.Previous)
            return Go(Bearings.After(targets.All, shown ? target : null, command == Command.Next ? 1 : -1)) ?? target;
        if (target is not { } from)
            return null;
        if (command != Command.Confirm)
            return shown && way != Vector2.Zero ? Move(from, way) : from;
        // Nothing is bought unseen, but where there is no choice it is pressed at once.
        if (from.InSight && (shown || from.Whole || targets.All.Count == 1) && Pressed(from) is { } pressed)
            Tap(Keep(pressed), pointer);
        return from;
    }

    private bool IsKept(Node? node) => node != null && trail.Count > 0 && trail[^1].Node == node;

    /// <summary>
    /// Where the player has gone, as long as that is there. A page begins with what it is for, one that he comes back to
    /// with where he was, and what has gone leaves the highlight to the next of its kind.
    /// </summary>
    private Target? Current(bool returns)
    {
        if (targets.All.Count == 0)
            return null;
        trail.RemoveAll(static been => !been.Node.Exists());
        if (trail.Count > 0 && targets.Of(trail[^1].Node) is { } here)
        {
            Know();
            trail[^1] = trail[^1] with { Place = here.Middle };
            return here;
        }
        for (var i = trail.Count - 1; i >= 0; i--)
        {
            var (node, place, _) = trail[i];
            // Bars that stay around a new page don't keep the highlight from it.
            var next = targets.Of(node) is not { } there ? Heir(node, place) : returns || !known.Contains(node) ? there : null;
            if (next == null)
                continue;
            // What lay on the pages that he has left since begins anew.
            for (var left = trail.Count - 1; left > i; left--)
                if (!trail[left].Node.Active)
                    trail.RemoveAt(left);
            return next;
        }
        come.Clear();
        foreach (var target in targets.All)
            if (!known.Contains(target.Node))
                come.Add(target);
        return Bearings.Main(come) ?? targets.Of(Highlighted) ?? Bearings.Main(targets.All);
    }

    private void Know()
    {
        known.Clear();
        foreach (var target in targets.All)
            known.Add(target.Node);
    }

    /// <summary>What is nearest to something that went, or can't be pressed any more, on a page that is still open.</summary>
    private Target? Heir(Node gone, Vector2 place)
    {
        if (Target.IsWhole(gone) || gone.Active && gone.Get<Button>() is not { usable: false })
            return null;
        var page = gone.Parent;
        while (page != null && (page.Area == null || !Target.IsWhole(page)))
            page = page.Parent;
        return page is { Active: true } ? Bearings.Nearest(targets.All, place, page, gone.Get<Button>()) : null;
    }

    private Target Move(Target from, Vector2 way)
    {
        if (way.X != 0 && from.Node.Get<Slider>() is { } slider)
        {
            slider.Nudge(way.X);
            return from;
        }
        var next = Bearings.Beside(targets.All, from, way);
        Keep(from);
        // A list is read to its end before the highlight leaves it.
        for (var list = from.List; list != null && !Pointer.IsAround(list.Node, next?.Node); list = Targets.ListAround(list.Node.Parent))
            if (Moves = list.Nudge(way))
                return from;
        return Go(next) ?? from;
    }

    private Target? Go(Target? next)
    {
        if (next is not { } target)
            return null;
        (told, Moves) = (null, true);
        for (var list = Targets.ListAround(target.Node.Parent); list != null; list = Targets.ListAround(list.Node.Parent))
            list.Reveal(target.Node);
        return Keep(target);
    }

    private Target Keep(Target target)
    {
        Keep(target.Node, target.Middle);
        return target;
    }

    private void Keep(Node node, Vector2 place)
    {
        trail.RemoveAll(been => been.Node == node);
        trail.Add((node, place, RealTime.Now));
    }

    /// <summary>What lies on a page that goes on wherever it is tapped only tells more. Pressed once more, it goes on. A list is only read.</summary>
    private Target? Pressed(Target chosen)
    {
        if ((chosen.IsList || chosen.Node == told) && Bearings.Around(targets.All, chosen) is { } page)
            return page;
        told = chosen.Node;
        return chosen.IsList ? null : chosen;
    }

    private void Back(Pointer pointer)
    {
        if (Bubbles.FindLast(static bubble => !bubble.Keeps(null)) is { } open)
            open.Node.On = false;
        else if (Bearings.WayBack(targets.All) is { } way && !pointer.Second.HasBrought(way.Node))
            Tap(way, pointer);
    }

    private void Tap(Target target, Pointer pointer)
    {
        Know();
        // Back means to where he was when the way back came, and at home he begins anew.
        if (Bearings.LeadsBack(target) > 1)
            trail.RemoveAll(been => been.Since >= target.Node.Get<Button>()!.Since);
        pointer.Tap(target.Point);
    }

    private void Show(Target? target, bool isSeen = false)
    {
        Highlighted = target?.Node;
        wasShown = target is { } one && Targets.Hiding(one.Node) == null;
        ring.Show(isSeen && target is { InSight: true, Whole: false } ? Highlighted : null);
    }
}
