namespace Tovik.Tables;

/// <summary>A card that gives keys for a call box each day.</summary>
public sealed record CallVipInfo : IKeyedRow<CallVipInfo>
{
    public int index;
    public int callBoxId;
    public int payId; // what buys it
    public int dayNum; // how many days it gives awardDay
    public AwardClassInfo awardNow = new();
    public AwardClassInfo awardDay = new();
    public string price = "";
    public int nameId;
    public int mesId;

    public int Key => index;

    public static CallVipInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        callBoxId = c.Int(1),
        payId = c.Int(2),
        dayNum = c.Int(3),
        awardNow = c.Group<AwardClassInfo>(4),
        awardDay = c.Group<AwardClassInfo>(5),
        price = c.Text(6),
        nameId = c.Int(7),
        mesId = c.Int(9),
    };
}
