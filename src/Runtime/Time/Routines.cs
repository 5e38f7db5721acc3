using Tovik.Runtime.Objects;

namespace Tovik.Runtime.Time;

/// <summary>All running routines of a world, in the order in which they began.</summary>
public sealed class Routines
{
    private readonly List<Routine> running = [];

    internal Routine Start(Component host, IEnumerator<Wait> steps)
    {
        var routine = new Routine(host, steps);
        // Listed first: its beginning may already switch its host off.
        running.Add(routine);
        routine.Continue(World.Current.Clock);
        return routine;
    }

    internal void StopAll(Component host)
    {
        for (var i = 0; i < running.Count; i++)
            if (running[i].Host == host)
                running[i].Stop();
    }

    internal void Frame() => Run(false);

    internal void FrameEnd()
    {
        Run(true);
        running.RemoveAll(static r => r.Ended);
    }

    private void Run(bool frameEnd)
    {
        var clock = World.Current.Clock;
        var count = running.Count;
        for (var i = 0; i < count; i++)
        {
            var routine = running[i];
            if (!routine.Ended && routine.WaitsForFrameEnd == frameEnd && routine.Due(clock))
                routine.Continue(clock);
        }
    }
}
