namespace Tovik.Server;

/// <summary>The one clock of a server: the real time or one that stands still, and either can be moved.</summary>
public sealed class ServerClock : TimeProvider
{
    private readonly DateTimeOffset? standsAt;
    private long movedTicks;

    public ServerClock() => LocalTimeZone = TimeZoneInfo.Local;

    /// <summary>A clock that goes only when it is moved, in a zone with the offset of its time.</summary>
    public ServerClock(DateTimeOffset standsAt)
    {
        this.standsAt = standsAt.ToUniversalTime();
        LocalTimeZone = TimeZoneInfo.CreateCustomTimeZone("Fixed", standsAt.Offset, null, null);
    }

    public override TimeZoneInfo LocalTimeZone { get; }

    public override DateTimeOffset GetUtcNow() => (standsAt ?? System.GetUtcNow()).AddTicks(Interlocked.Read(ref movedTicks));

    public void Move(TimeSpan by) => Interlocked.Add(ref movedTicks, by.Ticks);

    public void MoveTo(DateTime localTime) => Move(Moment(localTime) - GetUtcNow());

    /// <summary>Undoes all moves.</summary>
    public void Reset() => Interlocked.Exchange(ref movedTicks, 0);

    public DateTimeOffset EndOf(Day day) => Moment(day.Date.AddDays(1).ToDateTime(TimeOnly.MinValue));

    private DateTimeOffset Moment(DateTime localTime) => new(localTime, LocalTimeZone.GetUtcOffset(localTime));
}
