/*
 * Holds one task of the season, filled by Parse from seven columns by their position, with index
 * as its key.
 */
namespace Tovik.Tables;

/// <summary>A task of the season.</summary>
public sealed record SeasonTaskInfo : IKeyedRow<SeasonTaskInfo>
{
    public const int Daily = 1;
    public const int WholeSeason = 2;

    // What the missions count.
    public const int Damage = 1;
    public const int Plays = 2;
    public const int Days = 3;
    public const int Purchases = 4;

    public int index;
    public int taskType;
    public int taskId;
    public int missionId;
    /// <summary>
    /// Read with c.Long, so an amount beyond the 2,147,483,647 of an int still fits; the other
    /// numbers are ints.
    /// </summary>
    public long value;
    public List<AwardClassInfo> awardList = [];
    public int mesId; // takes value

    public int Key => index;

    public static SeasonTaskInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        taskType = c.Int(1),
        taskId = c.Int(2),
        missionId = c.Int(3),
        value = c.Long(4),
        awardList = c.Groups<AwardClassInfo>(5),
        mesId = c.Int(6),
    };
}
