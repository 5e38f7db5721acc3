namespace Tovik.Tables;

/// <summary>When an activity opens for a player, and for how long.</summary>
public sealed record ActivationInfo : IKeyedRow<ActivationInfo>
{
    public int index;
    public int askDay; // day 1 is the one on which the stage was reached
    public int askStage;
    public int activityType;
    public int activityId;
    public int durationHour; // from the midnight before that day on
    public int repeatDay; // days from one beginning to the next; 0: never again

    public int Key => index;

    public ActivityKind Kind => (ActivityKind)activityType;

    public static ActivationInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        askDay = c.Int(1),
        askStage = c.Int(2),
        activityType = c.Int(3),
        activityId = c.Int(4),
        durationHour = c.Int(5),
        repeatDay = c.Has(6) ? c.Int(6) : 0,
    };

    /// <summary>The day on which a round begins; the first is round 0.</summary>
    public int BeginOf(int round) => askDay + round * repeatDay;

    /// <summary>The round that runs on a day; null between two.</summary>
    public int? RoundOn(int day)
    {
        var round = repeatDay == 0 ? 0 : (day - askDay) / repeatDay;
        return day >= askDay && (day - BeginOf(round)) * 24 < durationHour ? round : null;
    }

    /// <summary>The first round that begins after a day; null when there is none.</summary>
    public int? RoundAfter(int day) => day < askDay ? 0 : repeatDay == 0 ? null : (day - askDay) / repeatDay + 1;
}
