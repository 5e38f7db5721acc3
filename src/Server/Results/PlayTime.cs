namespace Tovik.Server;

/// <summary>The time that there was for playing and that no run has used yet. One that was interrupted may end after others that were begun later, on another device.</summary>
public sealed class PlayTime
{
    /// <summary>Nobody falls sooner.</summary>
    public const int Shortest = 5;

    /// <summary>Battles run at double speed.</summary>
    private const int Speed = 2;

    /// <summary>For reports that are slow. What a run takes of it is missing in the next one.</summary>
    private const int Spare = 6;

    /// <summary>Up to when it is used up.</summary>
    public DateTimeOffset used;

    /// <summary>The machine's own time at that moment, which goes on evenly when somebody sets the clock.</summary>
    public long uptime;

    /// <summary>The seconds of a run that it can have been; never more than the longest one has.</summary>
    public int Left(Turn turn) => Stock(turn) is { } stock ? Math.Min(stock, RunLimits.LongestRun(turn.Tables)) : int.MaxValue;

    public void Begin(Turn turn) => Keep(turn, 0);

    /// <param name="leavesAnother">One that was interrupted before this one began: it has used its time already, and still needs it to be won.</param>
    public void Use(Turn turn, int seconds, bool leavesAnother)
    {
        var most = RunLimits.LongestRun(turn.Tables);
        Keep(turn, Stock(turn) is { } stock ? Math.Clamp((leavesAnother ? stock : Math.Min(stock, most)) - seconds, 0, most) - Spare : 0);
    }

    /// <summary>All that was not used; null when nobody knows.</summary>
    private int? Stock(Turn turn)
    {
        var passed = (turn.Now - used).TotalSeconds;
        // The second one says that the clock was set back.
        if (turn.IsDeveloper || passed < -Spare)
            return null;
        passed = Math.Max(passed, (Environment.TickCount64 - uptime) / 1000.0);
        return (int)Math.Clamp(Speed * passed + Spare, 0, int.MaxValue);
    }

    /// <summary>From now on there are so many seconds of a run, without the spare ones.</summary>
    private void Keep(Turn turn, int seconds)
    {
        used = turn.Now.AddSeconds(-seconds / (double)Speed);
        uptime = Environment.TickCount64 - 1000 * seconds / Speed;
    }
}
