namespace Tovik.Tables;

/// <summary>A card that gives something each day.</summary>
public sealed record MonthInfo : IKeyedRow<MonthInfo>
{
    public int index;
    public int nameLanguageId;
    public string name = "";
    public int diamondAward; // a day
    public List<AwardClassInfo> awardList = []; // perks and their values, no items
    public int payId;

    public int Key => index;

    public static MonthInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        nameLanguageId = c.Int(1),
        name = c.Text(2),
        diamondAward = c.Int(3),
        awardList = c.GroupsOrZero<AwardClassInfo>(4),
        payId = c.Int(5),
    };
}
