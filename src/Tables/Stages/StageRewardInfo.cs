namespace Tovik.Tables;

/// <summary>A box of a stage, opened by surviving or by passing it.</summary>
public sealed record StageRewardInfo : IKeyedRow<StageRewardInfo>
{
    public const int BySurviving = 1;
    private const int ByPassing = 2;

    public int indexId;
    public int chapterId; // a stage
    public int timeCondition; // seconds to survive
    public int type;
    public List<AwardClassInfo> passAward = [];

    public int Key => indexId;

    /// <summary>Whether the chest of a normal stage may be opened by who has this best time there.</summary>
    public bool IsEarned(int bestSeconds, bool isPassed) => type == BySurviving ? bestSeconds >= timeCondition : type == ByPassing && isPassed;

    /// <summary>The same for a box of the daily challenge, where a pass earns all boxes, however fast it was.</summary>
    public bool IsEarnedDaily(int bestSeconds, bool isPassed) => isPassed || IsEarned(bestSeconds, false);

    public static StageRewardInfo Parse(Cells c) => new()
    {
        indexId = c.Int(0),
        chapterId = c.Int(1),
        timeCondition = c.Int(2),
        type = c.Int(3),
        passAward = c.Groups<AwardClassInfo>(4),
    };
}
