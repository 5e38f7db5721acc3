namespace Tovik.Tables;

/// <summary>A step of a task that gives tickets.</summary>
public sealed record NewRaffleTaskInfo : IKeyedRow<NewRaffleTaskInfo>
{
    public int index;
    public int taskType; // 1 one step after the other, 2 single ones
    public int taskId;
    public int value;
    public List<AwardClassInfo> awardList = [];
    public int languageId; // takes value
    public string mes = "";

    public int Key => index;

    public static NewRaffleTaskInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        taskType = c.Int(1),
        taskId = c.Int(2),
        value = c.Int(3),
        awardList = c.Groups<AwardClassInfo>(4),
        languageId = c.Int(5),
        mes = c.Text(6),
    };
}
