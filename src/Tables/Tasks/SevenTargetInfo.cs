namespace Tovik.Tables;

/// <summary>A goal over all seven days: days of login or money spent.</summary>
public sealed record SevenTargetInfo : IKeyedRow<SevenTargetInfo>
{
    // The kinds of targets; the gifts of an event are counted beside them.
    public const int Days = 1;
    public const int Payments = 2;
    public const int Gifts = 3;

    public int index;
    public int taskType;
    public int unit; // its place within its kind
    public int value;
    public int languageId;
    public string mes = "";
    public List<AwardClassInfo> awardList = [];
    public int activityId;

    public int Key => index;

    public static SevenTargetInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        taskType = c.Int(1),
        unit = c.Int(2),
        value = c.Int(3),
        languageId = c.Int(4),
        mes = c.Text(5),
        awardList = c.Groups<AwardClassInfo>(6),
        activityId = c.Has(7) ? c.Int(7) : 0,
    };
}
