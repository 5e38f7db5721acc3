/*
 * Holds one row of a limited activity's tasks. Parse reads it by column position, so a column
 * moved in the sheet must be moved there too; ActivityTaskConfig picks rows by taskType.
 */
namespace Tovik.Tables;

/// <summary>A task of a limited activity.</summary>
public sealed record ActivityTaskInfo : IKeyedRow<ActivityTaskInfo>
{
    public int id;
    public int taskType; // what is counted
    public int desId;
    public string des = "";
    public int value;
    public int awardItemId;
    public int awardItemNum;

    public int Key => id;

    public static ActivityTaskInfo Parse(Cells c) => new()
    {
        id = c.Int(0),
        taskType = c.Int(1),
        desId = c.Int(2),
        des = c.Text(3),
        value = c.Int(4),
        awardItemId = c.Int(5),
        awardItemNum = c.Int(6),
    };
}
