namespace Tovik.Tables;

/// <summary>A star of a box stage.</summary>
public sealed record BoxStageRewardInfo : IKeyedRow<BoxStageRewardInfo>
{
    public int indexId;
    public int chapterId; // a box stage
    public int type; // 1 clear it, 2 kill more than targetValue in all
    public int targetValue;
    public List<AwardClassInfo> passAward = [];

    public int Key => indexId;

    public bool AsksForKills => type == 2;

    /// <param name="value">The kills of all runs, or 1 once the stage is cleared.</param>
    public bool IsReached(int value) => AsksForKills ? value > targetValue : value > 0;

    public static BoxStageRewardInfo Parse(Cells c) => new()
    {
        indexId = c.Int(0),
        chapterId = c.Int(1),
        type = c.Int(2),
        targetValue = c.Int(3),
        passAward = c.Groups<AwardClassInfo>(4),
    };
}
