namespace Tovik.Tables;

/// <summary>What a player earns while he is away.</summary>
public sealed record OfflineInfo : IKeyedRow<OfflineInfo>
{
    public int index;
    public string name = "";
    public int level; // the stage reached
    public float stepTime;
    public float maxTime; // seconds
    public int itemId;
    public int goldEarn;
    public int expEarn;
    public float fastEarningTime;

    public int Key => index;

    public static OfflineInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        name = c.Text(1),
        level = c.Int(2),
        stepTime = c.Float(3),
        maxTime = c.Float(4),
        itemId = c.Int(5),
        goldEarn = c.Int(6),
        expEarn = c.Int(7),
        fastEarningTime = c.Float(8),
    };
}
