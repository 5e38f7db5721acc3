namespace Tovik.Tables;

/// <summary>A level of the pass, or the box beyond its last level.</summary>
public sealed record PassInfo : IKeyedRow<PassInfo>
{
    public int index;
    public int type; // 1 a level, 2 the box beyond the last one
    public int level;
    public List<AwardClassInfo> freeList = [];
    public List<AwardClassInfo> goldList = [];
    public int activityId;

    public int Key => index;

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
