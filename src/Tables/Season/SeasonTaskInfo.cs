namespace Tovik.Tables;

/// <summary>A task of the season.</summary>
public sealed record SeasonTaskInfo : IKeyedRow<SeasonTaskInfo>
{
    public int index;
    public int taskType; // 1 a day, 2 the whole season
    public int taskId;
    public int missionId;
    public long value;
    public List<AwardClassInfo> awardList = [];
    public int mesId; // takes value

    public int Key => index;

    public static SeasonTaskInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        taskType = c.Int(1),
        taskId = c.Int(2),
        missionId = c.Int(3),
        value = c.Long(4),
        awardList = c.Groups<AwardClassInfo>(5),
        mesId = c.Int(6),
    };
}
