namespace Tovik.Tables;

/// <summary>A level within a run.</summary>
public sealed record PlayerInfo : IKeyedRow<PlayerInfo>
{
    public int index;
    public int level;
    public int exp; // to the next level

    public int Key => index;

    public static PlayerInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        level = c.Int(1),
        exp = c.Int(2),
    };
}
