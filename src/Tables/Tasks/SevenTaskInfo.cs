namespace Tovik.Tables;

/// <summary>A task of one day of the seven-day event.</summary>
public sealed record SevenTaskInfo : IKeyedRow<SevenTaskInfo>
{
    public int index;
    public int taskId;
    public int day;
    public int missionId;
    public int targetNumber;
    public int recordType; // 0 adds up, else the most at once
    public int desId;
    public string mes = "";
    public int itemId;
    public int itemNum;
    public int scoreId;
    public int scoreNum; // points for the week
    public int activityId;

    public int Key => index;

    public static SevenTaskInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        taskId = c.Int(1),
        day = c.Int(2),
        missionId = c.Int(3),
        targetNumber = c.Int(4),
        recordType = c.Int(5),
        desId = c.Int(6),
        mes = c.Text(7),
        itemId = c.Int(8),
        itemNum = c.Int(9),
        scoreId = c.Int(10),
        scoreNum = c.Int(11),
        activityId = c.Has(12) ? c.Int(12) : 0,
    };
}
