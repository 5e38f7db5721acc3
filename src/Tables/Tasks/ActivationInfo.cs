namespace Tovik.Tables;

/// <summary>When an activity opens for a player, and for how long.</summary>
public sealed record ActivationInfo : IKeyedRow<ActivationInfo>
{
    public int index;
    public int askDay;
    public int askStage;
    public int activityType;
    public int activityId;
    public int durationHour;

    public int Key => index;

    public static ActivationInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        askDay = c.Int(1),
        askStage = c.Int(2),
        activityType = c.Int(3),
        activityId = c.Int(4),
        durationHour = c.Int(5),
    };
}
