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
    public int Left(Turn turn)
    {
        var passed = (turn.Now - used).TotalSeconds;
        // After the clock was set back nobody knows.
        if (turn.IsDeveloper || passed < -Spare)
            return int.MaxValue;
        passed = Math.Max(passed, (Environment.TickCount64 - uptime) / 1000.0);
        return (int)Math.Clamp(Speed * passed + Spare, 0, RunLimits.LongestRun(turn.Tables));
    }

    public void Begin(Turn turn) => Keep(turn, 0);

    public void Use(Turn turn, int seconds) => Keep(turn, Left(turn) is not int.MaxValue and var left ? Math.Max(left - seconds, 0) - Spare : 0);

    /// <summary>From now on there are so many seconds of a run, without the spare ones.</summary>
    private void Keep(Turn turn, int seconds)
    {
        used = turn.Now.AddSeconds(-seconds / (double)Speed);
        uptime = Environment.TickCount64 - 1000 * seconds / Speed;
    }
}
