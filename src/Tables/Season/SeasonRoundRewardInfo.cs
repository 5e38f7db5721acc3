namespace Tovik.Tables;

/// <summary>A reward for a place within a rank.</summary>
public sealed record SeasonRoundRewardInfo : IKeyedRow<SeasonRoundRewardInfo>
{
    public int index;
    public int danLv; // the rank
    public List<int> rankList = []; // the place before the first one, and the last
    public List<AwardClassInfo> awardList = [];

    public int Key => index;

    public bool Holds(int place) => rankList[0] < place && place <= rankList[1];

    public static SeasonRoundRewardInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        danLv = c.Int(1),
        rankList = c.Ints(2, '/'),
        awardList = c.Groups<AwardClassInfo>(3),
    };
}
