namespace Tovik.Tables;

/// <summary>The gift for having passed a stage.</summary>
public sealed record StageGiftInfo : IKeyedRow<StageGiftInfo>
{
    public int id; // what buys it
    public int chapterLimit; // a stage
    public List<AwardClassInfo> awardList = [];

    public int Key => chapterLimit;

    public static StageGiftInfo Parse(Cells c) => new()
    {
        id = c.Int(0),
        chapterLimit = c.Int(1),
        awardList = c.GroupsOrZero<AwardClassInfo>(2),
    };
}
