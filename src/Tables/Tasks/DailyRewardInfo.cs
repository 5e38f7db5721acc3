/*
 * Holds one row of the day's score boxes, read by column position, with the awards as a list.
 */
namespace Tovik.Tables;

/// <summary>A box for the day's score.</summary>
public sealed record DailyRewardInfo : IKeyedRow<DailyRewardInfo>
{
    public int id;
    public int value;
    public List<AwardClassInfo> awardList = [];

    public int Key => id;

    public static DailyRewardInfo Parse(Cells c) => new()
    {
        id = c.Int(0),
        value = c.Int(1),
        awardList = c.Groups<AwardClassInfo>(2),
    };
}
