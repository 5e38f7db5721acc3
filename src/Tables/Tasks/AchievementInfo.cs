/*
 * Holds one achievement step read from a sheet row; id is its key, while taskType and taskIndex
 * together give its place in a line.
 */
namespace Tovik.Tables;

/// <summary>A step of a line of achievements.</summary>
public sealed record AchievementInfo : IKeyedRow<AchievementInfo>
{
    public int id;
    public int taskType; // the line
    public int taskIndex; // the step
    public int desId;
    public string des = "";
    public int value;
    public AwardClassInfo award = new();

    public int Key => id;

    /// <summary>
    /// The award is a single group in column 6, not a list as in other tables.
    /// </summary>
    public static AchievementInfo Parse(Cells c) => new()
    {
        id = c.Int(0),
        taskType = c.Int(1),
        taskIndex = c.Int(2),
        desId = c.Int(3),
        des = c.Text(4),
        value = c.Int(5),
        award = c.Group<AwardClassInfo>(6),
    };
}
