namespace Tovik.Tables;

/// <summary>A reward for the score of the seven-day event.</summary>
public sealed record SevenRewardInfo : IKeyedRow<SevenRewardInfo>
{
    public int index;
    public int scoreNum;
    public List<AwardClassInfo> awardList = [];
    public int showType;
    public int activityId;
    public int level; // its place within the event

    public int Key => index;

    public static SevenRewardInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        scoreNum = c.Int(1),
        awardList = c.Groups<AwardClassInfo>(2),
        showType = c.Int(3),
        activityId = c.Has(5) ? c.Int(4) : 0,
        level = c.Has(5) ? c.Int(5) : c.Int(0),
    };
}
