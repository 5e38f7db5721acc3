using System.Numerics;
using Tovik.Runtime.Objects;
using Tovik.Runtime.Time;

namespace Tovik.Runtime.Widgets;

/// <summary>A window onto something larger, which the finger or the wheel moves behind it.</summary>
public sealed class ScrollView : Widget, IDrag
{
    private const float WheelStep = 160;
    private const float Margin = 40;

    /// <summary>A list that rolls faster shows nothing for long enough to be aimed at.</summary>
    private const float Fast = 200;

    /// <summary>Each second it glides so many times as far as it has left.</summary>
    private const float Pull = 14;

    /// <summary>What is moved; its first child when nothing else is said.</summary>
    public Node? content;

    /// <summary>Moves sideways in place of up and down.</summary>
    public bool across;

    /// <summary>Follows the finger and the wheel.</summary>
    public bool scrolls = true;

    /// <summary>Rolls on when the finger lets go.</summary>
    public bool rolls = true;

    /// <summary>Always comes to rest at a whole page of its own size.</summary>
    public bool pages;

    /// <summary>How much of its beginning and of its end lies behind a bar.</summary>
    public float head;
    public float foot;

    private float at;
    private float shown;
    private float speed;
    private float goal = float.NaN;
    private float notch;
    private bool held;

    /// <summary>The last moment of real time at which it rolled that fast.</summary>
    private double rolled = double.MinValue;

    public ScrollView() => touch = true;

    /// <summary>The content moved, by finger, wheel or code.</summary>
    public event Action<float>? Changed;

    public event Action? DragBegan;
    public event Action? DragEnded;
    public event Action<int>? PageChanged;

    /// <summary>Whole notches of the wheel turn so many pages on. Whoever listens does that in place of the list.</summary>
    public event Action<int>? Turned;

    /// <summary>It has buttons that turn its pages, so keys need not move it.</summary>
    internal bool Turns => pages || Turned != null;

    /// <summary>0 at the beginning, 1 at the end.</summary>
    public float Value
    {
        get => Range > 0 ? Math.Clamp(at / Range, 0, 1) : 0;
        set
        {
            (speed, goal, rolled) = (0, float.NaN, double.MinValue);
            MoveTo(Range * Math.Clamp(value, 0, 1));
        }
    }

    /// <summary>The page that is shown, or to which it is on its way.</summary>
    public int Page { get; private set; }

    /// <summary>How much longer the content is than the window.</summary>
    public float Range => content?.Area is { } area ? Math.Max(0, Along(area.Extent * new Vector2(content.Scale.X, content.Scale.Y)) - Length) : 0;

    private float Length => Along(Area.Of(Node).Extent);

    /// <summary>Lower left and upper right corner on the canvas of the part that no bar covers.</summary>
    internal (Vector2 Low, Vector2 High) Window
    {
        get
        {
            var (low, high) = Targets.Corners(Node);
            return across ? (low + new Vector2(head, 0), high - new Vector2(foot, 0)) : (low + new Vector2(0, foot), high - new Vector2(0, head));
        }
    }

    /// <summary>A page may ask for its place before the list in it is on.</summary>
    protected internal override void OnWake() => content ??= Node.Children.Count > 0 ? Node.Children[0] : null;

    protected internal override void OnEnable()
    {
        base.OnEnable();
        Area.Of(Node).Clips = true;
        if (content?.Area is not { } area)
            return;
        // The content hangs on the edge at which reading begins.
        area.Anchor = across ? new(0, area.Anchor.Y, 0, area.Anchor.W) : new(area.Anchor.X, 1, area.Anchor.Z, 1);
        area.Pivot = across ? new(0, area.Pivot.Y) : new(area.Pivot.X, 1);
        MoveTo(at);
    }

    protected internal override void OnDisable()
    {
        base.OnDisable();
        Area.Of(Node).Clips = false;
        (held, speed) = (false, 0);
    }

    /// <summary>Whether a list around something rolls, or did until just now: a finger that comes down there only stops it.</summary>
    internal static bool IsRolling(Node? node)
    {
        for (var list = node?.Up<ScrollView>(); list != null; list = list.Node.Parent?.Up<ScrollView>())
            if (RealTime.Now < list.rolled + SecondPress.Glance)
                return true;
        return false;
    }

    /// <summary>Glides to a page.</summary>
    public void GoTo(int page)
    {
        page = Math.Clamp(page, 0, Length > 0 ? (int)MathF.Round(Range / Length) : 0);
        goal = page * Length;
        if (page == Page)
            return;
        Page = page;
        PageChanged.Raise(page);
    }

    public bool Wants(Vector2 move) => scrolls && Range > 0 && across == MathF.Abs(move.X) > MathF.Abs(move.Y);

    public void OnDragBegin(Pointer pointer)
    {
        held = true;
        goal = float.NaN;
        DragBegan.Raise();
    }

    public void OnDrag(Pointer pointer)
    {
        var move = across ? -pointer.Move.X : pointer.Move.Y;
        // Beyond its ends the content follows with growing resistance.
        var over = at < 0 ? -at : Math.Max(0, at - Range);
        MoveTo(at + move * (1 - Math.Min(0.9f, over / Math.Max(1, Length) * 2)));
        if (RealTime.Delta > 0)
            speed = float.Lerp(speed, move / RealTime.Delta, 0.5f);
    }

    public void OnDragEnd(Pointer pointer)
    {
        held = false;
        if (pages && Length > 0)
        {
            var turn = MathF.Abs(speed) > 500 ? MathF.Sign(speed) * 0.5f : 0;
            GoTo((int)MathF.Round(at / Length + turn));
        }
        if (!rolls || pages)
            speed = 0;
        DragEnded.Raise();
    }

    /// <summary>Moves by turns of the wheel, if there is anything to move.</summary>
    internal bool Turn(float turns)
    {
        if (!scrolls || Range <= 0)
            return false;
        if (Turns)
        {
            // A touchpad turns by small parts.
            notch = notch * turns < 0 ? turns : notch + turns;
            var whole = (int)notch;
            notch -= whole;
            if (pages)
                GoTo(Page - whole);
            else if (whole != 0)
                Turned.Raise(-whole);
        }
        else
            goal = Math.Clamp((float.IsNaN(goal) ? at : goal) - turns * WheelStep, 0, Range);
        return true;
    }

    /// <summary>Moves a little for a key; false when there is no more to see that way.</summary>
    internal bool Nudge(Vector2 way)
    {
        var (on, bound) = (across ? way.X : -way.Y, float.IsNaN(goal) ? at : goal);
        return (on > 0 ? Range - bound : on < 0 ? bound : 0) > WheelStep / 4 && Turn(-on);
    }

    /// <summary>Glides as far as it takes to show something inside it whole. What lies on a page that turns comes with all of the page: a price with its offer.</summary>
    internal void Reveal(Node inner)
    {
        var (low, high) = Targets.Corners(inner.Up<ScrollView>() is { Turns: true } page ? page.Node : inner);
        var area = Area.Of(Node);
        (low, high) = (area.ToLocal(low), area.ToLocal(high));
        var (from, to) = across ? (at + low.X - area.Low.X, at + high.X - area.Low.X) : (at + area.High.Y - high.Y, at + area.High.Y - low.Y);
        goal = Math.Clamp(Math.Min(Math.Max(at, to + Margin + foot - Length), from - Margin - head), 0, Range);
    }

    protected internal override void OnFrame()
    {
        var pointer = World.Current.Pointer;
        // Who holds it still has stopped it.
        if (held && pointer.Move == Vector2.Zero)
            speed /= 2;
        if (held || content == null)
            return;
        if (speed != 0 && pointer.Pressed && Area.Of(Node).Contains(pointer.Point))
            speed = 0;
        var time = RealTime.Delta;
        var near = 1 - MathF.Exp(-Pull * time);
        var inside = Math.Clamp(at, 0, Range);
        if (!float.IsNaN(goal))
        {
            speed = 0;
            // Pages turn as a whole, and may be pressed on the way.
            if (!Turns && MathF.Abs(goal - at) * Pull > Fast)
                rolled = RealTime.Now;
            var next = float.Lerp(at, goal, near);
            var there = MathF.Abs(next - goal) < 0.5f;
            MoveTo(there ? goal : next);
            if (there)
                goal = float.NaN;
        }
        else if (at != inside)
        {
            speed = 0;
            var next = float.Lerp(at, inside, near);
            MoveTo(MathF.Abs(next - inside) < 0.5f ? inside : next);
        }
        else if (speed != 0)
        {
            if (MathF.Abs(speed) > Fast)
                rolled = RealTime.Now;
            MoveTo(at + speed * time);
            speed *= MathF.Exp(-2.5f * time);
            if (MathF.Abs(speed) < 20)
                speed = 0;
        }
    }

    private float Along(Vector2 size) => across ? size.X : size.Y;

    private void MoveTo(float place)
    {
        at = place;
        if (content?.Area is not { } area)
            return;
        area.Offset = across ? area.Offset with { X = -at } : area.Offset with { Y = at };
        if (at == shown)
            return;
        shown = at;
        Changed.Raise(Value);
    }
}
