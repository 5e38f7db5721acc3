/*
 * Drives an iterator from one yielded Wait to the next. Routines asks Due in its passes and then
 * calls Continue, which runs to the next yield and notes when to go on; the first Continue comes
 * straight from Routines.Start. Ended is final, and the iterator is disposed once it is set and no
 * step is running.
 */
using Tovik.Runtime.Objects;

namespace Tovik.Runtime.Time;

/// <summary>A running iterator. It belongs to a component and ends when that one's object goes off.</summary>
public sealed class Routine : IEnds
{
    private readonly IEnumerator<Wait> steps;
    private Wait wait;
    private double due;
    private int since;
    private bool running;

    internal Routine(Component host, IEnumerator<Wait> steps) => (Host, this.steps) = (host, steps);

    internal Component Host { get; }
    public bool Ended { get; private set; }

    public void Stop()
    {
        if (Ended)
            return;
        Ended = true;
        // One that stops itself is still inside its iterator, which ends at its next yield.
        if (!running)
            steps.Dispose();
    }

    internal bool WaitsForFrameEnd => wait.For == Wait.Kind.FrameEnd;

    /// <summary>
    /// FrameEnd stands before the frame check, so it can fall due in the frame that yielded it.
    /// Other waits last at least a frame: Seconds(0.5f) yielded at Now 2 gives due 2.5, and Real(0)
    /// yielded in frame 10 goes on no sooner than frame 11.
    /// </summary>
    internal bool Due(Clock clock) => wait.For switch
    {
        Wait.Kind.FrameEnd => true,
        _ when clock.Frame == since => false,
        Wait.Kind.Game => clock.Now >= due,
        Wait.Kind.Real => clock.RealNow >= due,
        Wait.Kind.End => wait.What!.Ended,
        _ => true,
    };

    internal void Continue(Clock clock)
    {
        running = true;
        try
        {
            // Ended is looked at after MoveNext, as the step may have called Stop; what it yielded
            // last is then ignored.
            if (steps.MoveNext() && !Ended)
            {
                wait = steps.Current;
                since = clock.Frame;
                due = wait.Time + (wait.For == Wait.Kind.Game ? clock.Now : clock.RealNow);
            }
            else
                Ended = true;
        }
        catch (Exception error)
        {
            Ended = true;
            World.Current.Log.Failure(Host, error);
        }
        running = false;
        if (Ended)
            steps.Dispose();
    }
}
