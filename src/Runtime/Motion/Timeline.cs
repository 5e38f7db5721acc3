using Tovik.Runtime.Objects;

namespace Tovik.Runtime.Motion;

/// <summary>The steps of one motion and how far it has come. It is used again when the motion has ended.</summary>
internal sealed class Timeline
{
    /// <summary>Frame times are rounded, so their sum may fall short by as much of what was written.</summary>
    public const double Slack = 1e-6;

    private Step[] steps = new Step[4];
    private int count;
    private int last;
    private double time;
    private int passes;
    private bool back;

    /// <summary>Counts up with each end, so that a handle knows whether its motion still runs.</summary>
    public int Life { get; private set; }

    public bool Ended { get; private set; } = true;
    public Node Owner { get; private set; } = null!;

    /// <summary>The frame in which it began. What begins within a frame begins at that frame's time.</summary>
    public int Began { get; set; }

    /// <summary>What the next step changes.</summary>
    public Node Target { get; set; } = null!;

    /// <summary>When the next step begins.</summary>
    public double Next { get; set; }

    public double Length { get; set; }
    public bool Real { get; set; }

    /// <summary>How often it runs; 0 is without end.</summary>
    public int Loops { get; set; }

    /// <summary>Whether each second pass runs backwards.</summary>
    public bool Returns { get; set; }

    public Action? AtEnd { get; set; }

    /// <summary>The step that was added last.</summary>
    public ref Step Last => ref steps[last];

    public void Begin(Node owner, int frame)
    {
        (Owner, Target, Began) = (owner, owner, frame);
        time = 0;
        Next = 0;
        Length = 0;
        passes = 0;
        last = 0;
        Loops = 1;
        Real = false;
        Returns = false;
        back = false;
        Ended = false;
        AtEnd = null;
    }

    /// <summary>Puts a step in order of time, after those that begin at the same moment.</summary>
    public ref Step Add(float length)
    {
        if (count == steps.Length)
            Array.Resize(ref steps, count * 2);
        for (last = count++; last > 0 && steps[last - 1].Start > Next; last--)
            steps[last] = steps[last - 1];
        steps[last] = new Step { Start = Next, Length = length, Target = Target, Ease = Motion.Ease.OutQuad };
        Next = Length = Math.Max(Length, Next + length);
        return ref steps[last];
    }

    /// <summary>Ends it where it is.</summary>
    public void Stop()
    {
        if (Ended)
            return;
        Ended = true;
        Life++;
        Owner.Motions--;
    }

    /// <summary>Lets go of everything, ready for the next motion.</summary>
    public void Clear(Stack<Route> routes)
    {
        for (var i = 0; i < count; i++)
            if (steps[i].Route is { } route)
                routes.Push(route);
        Array.Clear(steps, 0, count);
        count = 0;
        Owner = Target = null!;
        AtEnd = null;
    }

    public void Advance(double delta, int frame)
    {
        if (frame != Began)
            time += delta;
        while (!Ended && time >= Length - Slack)
        {
            Play(back ? 0 : Length);
            if (Ended)
                return;
            if (++passes == Loops)
            {
                var call = AtEnd;
                Stop();
                call?.Invoke();
                return;
            }
            time = Math.Max(0, time - Length);
            back = Returns && !back;
            if (!back)
                Rewind(-1);
            if (Length <= 0)
                return;
        }
        if (!Ended)
            Play(back ? Length - time : time);
    }

    private void Play(double to)
    {
        if (back)
        {
            Rewind(to);
            return;
        }
        for (var i = 0; i < count && !Ended && steps[i].Start <= to + Slack; i++)
        {
            if (steps[i].Share == 1)
                continue;
            steps[i].Play(to);
            if (steps[i].Call is { } call)
                Invoke(call);
        }
    }

    private void Rewind(double to)
    {
        for (var i = count - 1; i >= 0; i--)
            if (steps[i].Share > 0 && steps[i].End > to)
                steps[i].Play(to);
    }

    private static void Invoke(Action call)
    {
        try
        {
            call();
        }
        catch (Exception error)
        {
            World.Current.Log.Failure(call, error);
        }
    }
}
