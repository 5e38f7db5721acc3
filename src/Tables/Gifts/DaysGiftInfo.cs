namespace Tovik.Tables;

/// <summary>A day of a gift that is bought once and claimed daily.</summary>
public sealed record DaysGiftInfo : IKeyedRow<DaysGiftInfo>
{
    public int index;
    public int id; // what buys it
    public int dayId;
    public List<AwardClassInfo> awardList = [];

    public int Key => index;

    public static DaysGiftInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        id = c.Int(1),
        dayId = c.Int(2),
        awardList = c.GroupsOrZero<AwardClassInfo>(3),
    };
}
