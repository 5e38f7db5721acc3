namespace Tovik.Server;

/// <summary>The time that there was for playing since the last start or result. No run has lasted longer.</summary>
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

    /// <summary>The seconds of a run that it can have been.</summary>
    public int Left(Turn turn)
    {
        var passed = (turn.Now - used).TotalSeconds;
        // After the clock was set back nobody knows.
        if (turn.IsDeveloper || passed < -Spare)
            return int.MaxValue;
        passed = Math.Max(passed, (Environment.TickCount64 - uptime) / 1000.0);
        return (int)Math.Clamp(Speed * passed + Spare, 0, int.MaxValue);
    }

    public void Begin(Turn turn) => Use(turn, 0);

    public void Use(Turn turn, int seconds)
    {
        var borrowed = Math.Clamp(seconds + Spare - (long)Left(turn), 0, Spare) / (double)Speed;
        used = turn.Now.AddSeconds(borrowed);
        uptime = Environment.TickCount64 + (long)(1000 * borrowed);
    }
}
