namespace Tovik.Tables;

/// <summary>A level of the player's role.</summary>
public sealed record LevelInfo : IKeyedRow<LevelInfo>
{
    public int index;
    public int exp; // to the next level
    public List<AwardClassInfo> passAward = [];

    public int Key => index;

    public static LevelInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        exp = c.Int(1),
        passAward = c.Groups<AwardClassInfo>(2),
    };
}
