/*
 * Holds one row of the daily tasks, keyed by id and filled by column position, and turns two of
 * its numbers into yes-or-no answers.
 */
namespace Tovik.Tables;

/// <summary>A task of the day.</summary>
public sealed record DailyTaskInfo : IKeyedRow<DailyTaskInfo>
{
    public int id;
    public int taskType;
    public int desId;
    public string des = "";
    public int value;
    public AwardClassInfo award = new();
    public int taskTab;
    public int openState;

    public int Key => id;

    /// <summary>
    /// Only 1 opens the task; 0 or any other number leaves it closed.
    /// </summary>
    public bool IsOpen => openState == 1;

    public bool NeedsPass => taskTab == 1;

    public static DailyTaskInfo Parse(Cells c) => new()
    {
        id = c.Int(0),
        taskType = c.Int(1),
        desId = c.Int(2),
        des = c.Text(3),
        value = c.Int(4),
        award = c.Group<AwardClassInfo>(5),
        taskTab = c.Int(6),
        openState = c.Int(7),
    };
}
