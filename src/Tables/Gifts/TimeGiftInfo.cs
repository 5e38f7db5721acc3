namespace Tovik.Tables;

/// <summary>A gift that something in the game opens for a while.</summary>
public sealed record TimeGiftInfo : IKeyedRow<TimeGiftInfo>
{
    // What opens it. The other kinds are for heroes, relics and stages.
    public const int AfterDefeats = 1;
    public const int ForPiece = 2;
    public const int ForLevel = 3;

    public int id; // also what buys it
    public int giftType; // what opens it
    public int languageId;
    public string giftName = "";
    public List<int> conditionList = []; // when; the first number stands in its name
    public int duration; // seconds
    public List<AwardClassInfo> awardList = [];

    public int Key => id;

    public static TimeGiftInfo Parse(Cells c) => new()
    {
        id = c.Int(0),
        giftType = c.Int(1),
        languageId = c.Int(2),
        giftName = c.Text(3),
        conditionList = c.Ints(4, ','),
        duration = c.Int(5),
        awardList = c.GroupsOrZero<AwardClassInfo>(6),
    };
}
