namespace Tovik.Server;

/// <summary>A number that grows by itself up to a limit: what it was, and when that was true.</summary>
public static class Growing
{
    /// <summary>What it is now, and since when its next step has been growing.</summary>
    /// <param name="since">Moves back with a clock that was set back: else nothing would grow until that had caught up.</param>
    /// <param name="amount">What a step brings.</param>
    public static (int Value, DateTimeOffset Since) Until(DateTimeOffset now, int value, ref DateTimeOffset since, int seconds, int amount, int most)
    {
        if (since > now)
            since = now;
        var step = TimeSpan.FromSeconds(seconds);
        var steps = (now - since).Ticks / step.Ticks;
        return value + steps * amount >= most ? (Math.Max(value, most), now) : (value + (int)steps * amount, since + step * steps);
    }
}
