namespace Tovik.Tests.Game.Online;

/// <summary>A wall clock whose alarms ring when the test has moved it far enough.</summary>
internal sealed class HandClock : TimeProvider
{
    private readonly List<(TimeSpan At, ITimer Timer)> alarms = [];
    private TimeSpan now;

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period)
    {
        alarms.Add((now + dueTime, base.CreateTimer(callback, state, Timeout.InfiniteTimeSpan, period)));
        return alarms[^1].Timer;
    }

    /// <returns>How many alarms it has set off.</returns>
    public int Move(double seconds)
    {
        now += TimeSpan.FromSeconds(seconds);
        return alarms.RemoveAll(alarm => alarm.At <= now && alarm.Timer.Change(TimeSpan.Zero, Timeout.InfiniteTimeSpan));
    }
}
