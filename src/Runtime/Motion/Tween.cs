using Tovik.Runtime.Objects;
using Tovik.Runtime.Time;

namespace Tovik.Runtime.Motion;

/// <summary>
/// A motion, written as a chain: <c>node.Motion().Wait(0.2f).ScaleTo(1.2f, 0.2f).ScaleTo(1, 0.1f).Then(Close)</c>.
/// Each step begins when all before it are over, reads its start value then, and eases out unless told otherwise.
/// One that has ended, or was never begun, takes every call and does nothing.
/// </summary>
public readonly partial struct Tween : IEnds
{
    private readonly Timeline? timeline;
    private readonly int life;

    internal Tween(Timeline timeline) => (this.timeline, life) = (timeline, timeline.Life);

    public bool Ended => Running == null;

    /// <summary>Seconds of one pass, as written so far.</summary>
    public float Length => (float)(Running?.Length ?? 0);

    private Timeline? Running => timeline is { Ended: false } && timeline.Life == life ? timeline : null;

    /// <summary>Ends it where it is. No further call is made.</summary>
    public void Stop() => Running?.Stop();

    /// <summary>Takes the place of another one, and with it the time of this frame: what is begun anew in every frame still moves.</summary>
    public Tween InsteadOf(Tween other)
    {
        if (Running is { } t && other.Running is { } old)
        {
            t.Began = old.Began;
            old.Stop();
        }
        return this;
    }

    public Tween Wait(float seconds)
    {
        if (Running is { } t)
        {
            t.Next += seconds;
            t.Length = Math.Max(t.Length, t.Next);
        }
        return this;
    }

    /// <summary>The next step begins together with the last one.</summary>
    public Tween With()
    {
        if (Running is { } t)
            t.Next = t.Last.Start;
        return this;
    }

    /// <summary>The next step begins so many seconds after the first one.</summary>
    public Tween At(float seconds)
    {
        if (Running is { } t)
            t.Next = seconds;
        return this;
    }

    /// <summary>The next steps move another object.</summary>
    public Tween For(Node target)
    {
        if (Running is { } t)
            t.Target = target;
        return this;
    }

    /// <summary>Makes a call when the steps before are over, on each pass.</summary>
    public Tween Then(Action call)
    {
        if (Running is { } t)
            t.Add(0).Call = call;
        return this;
    }

    /// <summary>Makes a call once, when all passes are over. A motion that is stopped makes none.</summary>
    public Tween AtEnd(Action call)
    {
        if (Running is { } t)
            t.AtEnd += call;
        return this;
    }

    /// <summary>How the last step spends its time.</summary>
    public Tween Ease(Ease ease)
    {
        if (Running is { } t)
            t.Last.Ease = ease;
        return this;
    }

    /// <summary>How the last step spends its time, drawn by hand.</summary>
    public Tween Ease(Curve curve)
    {
        if (Running is { } t)
            t.Last.Curve = curve;
        return this;
    }

    /// <summary>Runs on real time, whatever the game's clock does.</summary>
    public Tween Real()
    {
        if (Running is { } t)
            t.Real = true;
        return this;
    }

    /// <summary>Runs the whole chain so many times, or without end.</summary>
    public Tween Loop(int times = 0)
    {
        if (Running is { } t)
            t.Loops = times;
        return this;
    }

    /// <summary>Runs the whole chain forth, back, forth: so many ways in all, or without end.</summary>
    public Tween Yoyo(int ways = 0)
    {
        if (Running is { } t)
            (t.Loops, t.Returns) = (ways, true);
        return this;
    }
}
