namespace Tovik.Tables;

/// <summary>A level of the pass, or the box beyond its last level.</summary>
public sealed record PassInfo : IKeyedRow<PassInfo>
{
    public const int Level = 1;
    public const int Box = 2;

    public int index;
    public int type; // a level, or the box beyond the last one
    public int level;
    public List<AwardClassInfo> freeList = [];
    public List<AwardClassInfo> goldList = [];
    public int activityId;

    public int Key => index;

    /// <summary>Points fill one level after the other, also beyond the last one that has gifts.</summary>
    public static void AddPoints(ref int level, ref int points, int number, int perLevel)
    {
        points += number;
        level += points / perLevel;
        points %= perLevel;
    }

    public static PassInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        type = c.Int(1),
        level = c.Int(2),
        freeList = c.GroupsOrZero<AwardClassInfo>(3),
        goldList = c.GroupsOrZero<AwardClassInfo>(4),
        activityId = c.Int(5),
    };
}
