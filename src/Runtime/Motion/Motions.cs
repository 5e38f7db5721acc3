using Tovik.Runtime.Objects;
using Tovik.Runtime.Time;

namespace Tovik.Runtime.Motion;

/// <summary>Everything that is moving by itself in a world, in the order in which it began.</summary>
public sealed class Motions
{
    private readonly List<Timeline> running = [];
    private readonly Stack<Timeline> idle = new();
    private readonly Stack<Route> routes = new();
    private float share;

    /// <summary>Ends all motions of an object where they are.</summary>
    public void Stop(Node target)
    {
        for (var i = 0; target.Motions > 0 && i < running.Count; i++)
            if (running[i].Owner == target)
                running[i].Stop();
    }

    /// <summary>Ends the motions of an object and of all below it, such as one that goes back to a pool.</summary>
    public void StopAll(Node target)
    {
        Stop(target);
        for (var i = 0; i < target.Children.Count; i++)
            StopAll(target.Children[i]);
    }

    internal Tween Begin(Node owner)
    {
        if (owner.Destroyed)
            return default;
        var timeline = idle.Count > 0 ? idle.Pop() : new Timeline();
        timeline.Begin(owner, World.Current.Clock.Frame);
        owner.Motions++;
        running.Add(timeline);
        return new(timeline);
    }

    /// <summary>A different share each time, spread evenly from 0 to 1, and no use of the game's chance.</summary>
    internal float NextShare() => share = (share + 0.618034f) % 1;

    internal Route Route() => routes.Count > 0 ? routes.Pop() : new();

    internal void Frame(Clock clock)
    {
        var count = running.Count;
        for (var i = 0; i < count; i++)
        {
            var timeline = running[i];
            if (timeline.Ended)
                continue;
            try
            {
                timeline.Advance(timeline.Real ? clock.RealDelta : clock.Delta, clock.Frame);
            }
            catch (Exception error)
            {
                World.Current.Log.Failure($"A motion of {timeline.Owner.Path}", error);
                timeline.Stop();
            }
        }
        Close();
    }

    private void Close()
    {
        var to = 0;
        for (var i = 0; i < running.Count; i++)
        {
            var timeline = running[i];
            if (!timeline.Ended)
            {
                running[to++] = timeline;
                continue;
            }
            timeline.Clear(routes);
            idle.Push(timeline);
        }
        running.RemoveRange(to, running.Count - to);
    }
}
