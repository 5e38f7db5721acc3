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
    private readonly Targets targets = new();
    private readonly Whereabouts whereabouts;
    private readonly Stepper stepper = new();
    private readonly Ring ring = new();

    private bool inUse;
    private bool stickTaken;
    private bool allTaken;

    /// <summary>The line that Enter has ended in the last frame.</summary>
    private Node? ended;

    /// <summary>How far from its middle Confirm would press what is highlighted: there something else may lie.</summary>
    private Vector2 aside;

    /// <summary>What is highlighted lay in the windows of its lists in the last frame.</summary>
    private bool wasShown;

    /// <summary>The stick was pushed for somebody else, or before its page took presses, and counts again once it has been let go and a highlight is seen.</summary>
    private bool stale;

    internal Keys() => whereabouts = new(targets);

    /// <summary>What Confirm would press.</summary>
    public Node? Highlighted { get; private set; }

    /// <summary>Up, down, left or right in the frame in which the stick is pushed that way.</summary>
    public Vector2 Step { get; private set; }

    /// <summary>The highlight, or a list under it, is moved on in this frame.</summary>
    internal bool Moves { get; private set; }

    /// <summary>Open bubbles: Back switches off the last one that a press beside it would, before anything else.</summary>
    internal List<ClosesOutside> Bubbles { get; } = [];

    private static Pointer Finger => World.Current.Pointer;

    /// <summary>Said in every frame by whoever is steered with the stick. Buttons are still reached one after the other.</summary>
    public void TakeStick() => stickTaken = true;

    /// <summary>Said in every frame by whoever is typed into.</summary>
    public void TakeAll() => allTaken = true;

    /// <summary>Said by a line that Enter has ended: whoever has written it goes on with keys, to what takes it.</summary>
    public void LeadOn(Node line) => (ended, inUse) = (line, true);

    /// <summary>Takes the highlight there, if keys are in use: for a bubble, beside which all else can still be pressed.</summary>
    public bool LeadTo(Node button)
    {
        if (inUse)
            whereabouts.Keep(button, button.Area!.Middle);
        return inUse;
    }

    /// <summary>The pages that the player has left begin anew.</summary>
    public void Forget() => whereabouts.Forget();

    internal void Frame(Input input)
    {
        var (steering, typing, written) = (stickTaken, allTaken, ended);
        stickTaken = allTaken = Moves = false;
        ended = null;
        var way = stepper.Next(input.Stick);
        Step = stepper.Repeats ? Vector2.Zero : way;
        stale |= input.Stick != Vector2.Zero && (steering || typing);
        var command = typing ? Command.None : input.Command;
        var isFirst = !inUse;
        inUse = !input.Pressed && (inUse || command != Command.None || input.Stick != Vector2.Zero && !typing);
        if (!inUse)
            Forget();
        // Who steers sees a highlight only where he has led it.
        var isKept = whereabouts.EndsAt(Highlighted);
        if (!inUse || steering && command == Command.None && !isKept)
        {
            Show(null);
            return;
        }
        targets.Gather(Highlighted);
        var target = Finger.IsTapping || steering && isKept ? targets.Of(Highlighted) : steering ? null : whereabouts.Current(Highlighted);
        stale |= input.Stick != Vector2.Zero && Pointer.IsDeaf(target?.Node);
        if (stale)
            way = Vector2.Zero;
        // Nor does a Tab lead on there: it was meant for what lay below. Past a button that waits by itself it does.
        if (command is Command.Next or Command.Previous && Pointer.IsDeaf(target?.Node.Parent))
            command = Command.None;
        // What was scrolled away leaves the highlight to its list, also by a finger before the first key.
        if (target is { } gone && (isFirst ? !gone.InSight : wasShown && gone.Node == Highlighted) && Targets.Hiding(gone.Node) is { } list)
            target = Keep(targets.Read(list));
        // The next of its kind may lie further on in its list, or half behind a bar.
        if (target is { } next && next.Node != Highlighted && Targets.Hiding(next.Node) != null)
            target = Go(null, next);
        // What takes a line stands below it.
        if (written != null && targets.Of(written) is { } line)
            target = Move(line, -Vector2.UnitY);
        // The first key asks for the highlight that it brings up.
        if (target?.Node != Highlighted && !isFirst)
            Finger.Second.Change();
        if (command == Command.Back)
            Back();
        else if (command != Command.Confirm || Finger.Second.Takes(target?.Node))
            target = Follow(command, way, target);
        // It is framed as soon as keys mean it, so nothing that the highlight only passes on its way.
        var isSeen = Finger.Second.Sees(target?.Node);
        Show(target, isSeen && !Pointer.IsDeaf(target?.Node));
        stale &= !isSeen || target == null || input.Stick != Vector2.Zero;
    }

    /// <summary>At the end of a frame.</summary>
    internal void Settle()
    {
        // A page that has come since covers what is highlighted, and so the frame around it.
        if (ring.IsSeen && Target.PageAround(Finger.Top(Highlighted!.Area!.Middle + aside)?.Node) is { } page && !Pointer.IsAround(page, Highlighted))
            ring.Show(null);
        ring.Settle();
    }

    private Target? Follow(Command command, Vector2 way, Target? target)
    {
        // The first key only shows where the highlight is.
        var shown = Highlighted != null;
        if (command is Command.Next or Command.Previous)
            return Go(target, Bearings.After(targets.All, shown ? target : null, command == Command.Next ? 1 : -1)) ?? target;
        if (target is not { } from)
            return null;
        if (command != Command.Confirm)
            return shown && way != Vector2.Zero ? Move(from, way) : from;
        // Nothing is bought unseen, but where there is no choice it is pressed at once.
        if (!shown && !from.Whole && targets.All.Count > 1)
            Finger.Second.Change();
        else if (from.InSight && Pressed(from) is { } pressed)
            Tap(Keep(pressed));
        return from;
    }

    private Target Move(Target from, Vector2 way)
    {
        if (way.X != 0 && from.Node.Get<Slider>() is { } slider)
        {
            slider.Nudge(way.X);
            return from;
        }
        var next = Bearings.Beside(targets.All, from, way);
        // A list is read to its end before the highlight leaves it.
        for (var list = from.List; list != null && !Pointer.IsAround(list.Node, next?.Node); list = Targets.ListAround(list.Node.Parent))
            if (Moves = list.Nudge(way))
                return Keep(from);
        return Go(from, next) ?? Keep(from);
    }

    private Target? Go(Target? from, Target? next)
    {
        if (next is not { } target)
            return null;
        // He comes back to what he has pressed, not to what he only passed.
        if (from is { } passed && !Finger.Second.WasOn(passed.Node))
            whereabouts.Leave(passed.Node);
        Finger.Second.End();
        Moves = true;
        for (var list = Targets.ListAround(target.Node.Parent); list != null; list = Targets.ListAround(list.Node.Parent))
            list.Reveal(target.Node);
        return Keep(target);
    }

    private Target Keep(Target target)
    {
        whereabouts.Keep(target.Node, target.Middle);
        return target;
    }

    /// <summary>What lies on a page that goes on wherever it is tapped only tells more. Pressed once more, it goes on. A list is only read.</summary>
    private Target? Pressed(Target chosen) =>
        (chosen.IsList || Finger.Second.WasOn(chosen.Node)) && Bearings.Around(targets.All, chosen) is { } page ? page : chosen.IsList ? null : chosen;

    private void Back()
    {
        if (Bubbles.FindLast(static bubble => !bubble.Keeps(null)) is { } open)
            open.Node.On = false;
        else if (Bearings.WayBack(targets.All) is { } way && !Finger.Second.HasBrought(way.Node))
            Tap(way);
    }

    private void Tap(Target target)
    {
        whereabouts.Know(Highlighted);
        // An arrow that is held meanwhile chooses nothing on the page that comes.
        stale |= World.Current.Input.Stick != Vector2.Zero;
        // Back means to where he was when the way back came, and at home he begins anew.
        if (Bearings.LeadsBack(target) > 1)
            whereabouts.GoBack(target.Node.Get<Button>()!.Since);
        Finger.Tap(target.Point);
    }

    private void Show(Target? target, bool isSeen = false)
    {
        (Highlighted, aside) = (target?.Node, target is { } there ? there.Point - there.Node.Area!.Middle : default);
        wasShown = target is { } one && Targets.Hiding(one.Node) == null;
        // Whoever leaves a page with his first key has no use for a frame on it, which would only flash.
        isSeen &= ring.IsSeen || !Finger.IsTapping;
        ring.Show(isSeen && target is { InSight: true, Whole: false } ? Highlighted : null);
    }
}
