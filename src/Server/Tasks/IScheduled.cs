namespace Tovik.Server;

/// <summary>A section whose feature comes and goes. It hears of each run of its kind of activity.</summary>
public interface IScheduled : ISection
{
    ActivityKind Kind { get; }

    /// <summary>A run has begun: its counts, claims and purchases start anew. One that passed while the player was away never does.</summary>
    void Begin(Turn turn, ActivityRun run);

    /// <summary>A run is over. What is marked as <see cref="PassingAttribute"/> is kept for a while after this.</summary>
    void End(Turn turn, int index)
    {
    }

    /// <summary>A run has ended in its time: what was earned in it and not taken goes out as a letter. Asked of what is kept of it as well, when it has ended while the clock was behind.</summary>
    void SendUnclaimed(Turn turn, int index)
    {
    }

    /// <summary>A run that was over goes on, since the date was wrong. What is marked is as it was.</summary>
    void Resume(Turn turn, ActivityRun run)
    {
    }

    /// <summary>The date was wrong, and the runs begin and end earlier than it has noted. Asked of what is kept of it as well.</summary>
    void Reschedule(Turn turn)
    {
    }
}
