namespace Tovik.Tables;

/// <summary>A gift of a limited activity.</summary>
public sealed record ActivityGiftInfo : IKeyedRow<ActivityGiftInfo>
{
    public int id; // also what buys it
    public List<AwardClassInfo> awardList = [];

    public int Key => id;

    public static ActivityGiftInfo Parse(Cells c) => new()
    {
        id = c.Int(0),
        awardList = c.GroupsOrZero<AwardClassInfo>(1),
    };
}
