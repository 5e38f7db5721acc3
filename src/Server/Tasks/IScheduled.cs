namespace Tovik.Server;

/// <summary>A section whose feature comes and goes. It hears of each run of every activity and picks its own.</summary>
public interface IScheduled : ISection
{
    /// <summary>A run has begun: its counts, claims and purchases start anew. One that passed while the player was away never does.</summary>
    void Begin(Turn turn, ActivityRun run);
}
