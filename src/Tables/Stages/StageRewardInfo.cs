namespace Tovik.Tables;

/// <summary>A box of a stage, opened by surviving or by passing it.</summary>
public sealed record StageRewardInfo : IKeyedRow<StageRewardInfo>
{
    public int indexId;
    public int chapterId; // a stage
    public int timeCondition; // seconds to survive
    public int type; // 1 by surviving, 2 by passing
    public List<AwardClassInfo> passAward = [];

    public int Key => indexId;

    public static StageRewardInfo Parse(Cells c) => new()
    {
        indexId = c.Int(0),
        chapterId = c.Int(1),
        timeCondition = c.Int(2),
        type = c.Int(3),
        passAward = c.Groups<AwardClassInfo>(4),
    };
}
