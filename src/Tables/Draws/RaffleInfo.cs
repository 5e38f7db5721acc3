namespace Tovik.Tables;

/// <summary>A cell of the daily wheel.</summary>
public sealed record RaffleInfo : IKeyedRow<RaffleInfo>
{
    public int index; // 1 is the grand prize
    public int itemId;
    public int itemNum;
    public int weight;
    public int loadId;

    public int Key => index;

    public static RaffleInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        itemId = c.Int(1),
        itemNum = c.Int(2),
        weight = c.Int(3),
        loadId = c.Int(4),
    };
}
