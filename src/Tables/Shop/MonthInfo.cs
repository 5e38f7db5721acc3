namespace Tovik.Tables;

/// <summary>A card that gives something each day.</summary>
public sealed record MonthInfo : IKeyedRow<MonthInfo>
{
    public const int Month = 203;
    public const int Royal = 204;
    public const int Week = 208;

    // Perks that others ask for. The first two have a value in percent.
    public const int IdlePerk = 1;
    public const int BattlePerk = 2;
    public const int SpeedPerk = 3;
    public const int VideoPerk = 5;

    public int index;
    public int nameLanguageId;
    public string name = "";
    public int diamondAward; // a day
    public List<AwardClassInfo> awardList = []; // perks and their values, no items
    public int payId;

    public int Key => index;

    /// <summary>It gives nothing from day to day.</summary>
    public bool IsWeek => payId == Week;

    /// <summary>The first of them is the day of the purchase.</summary>
    public int Days => IsWeek ? 7 : 30;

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
