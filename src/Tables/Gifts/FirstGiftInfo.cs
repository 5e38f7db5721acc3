namespace Tovik.Tables;

/// <summary>A day of the gift for the first purchase.</summary>
public sealed record FirstGiftInfo : IKeyedRow<FirstGiftInfo>
{
    public int index;
    public int dayId;
    public List<AwardClassInfo> awardList = [];

    public int Key => index;

    public static FirstGiftInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        dayId = c.Int(1),
        awardList = c.GroupsOrZero<AwardClassInfo>(2),
    };
}
