namespace Tovik.Tables;

/// <summary>A reward of the hundred draws for a day of login or a number of draws.</summary>
public sealed record HundredRewardInfo : IKeyedRow<HundredRewardInfo>
{
    public const int Day = 1;
    public const int Milestone = 2;

    public int index;
    public int awardType; // 1 a day of login, 2 a number of draws
    public int value;
    public List<AwardClassInfo> awardList = [];

    public int Key => index;

    public static HundredRewardInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        awardType = c.Int(1),
        value = c.Int(2),
        awardList = c.Groups<AwardClassInfo>(3),
    };
}
