namespace Tovik.Tables;

/// <summary>What a player earns while he is away.</summary>
public sealed record OfflineInfo : IKeyedRow<OfflineInfo>
{
    private const int Experience = 7;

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

    /// <summary>What so many seconds bring: gold and experience by the hour, and an item for each step.</summary>
    /// <param name="goldBonus">In percent.</param>
    public List<AwardClassInfo> Earned(int seconds, int goldBonus, int expBonus)
    {
        List<AwardClassInfo> all =
        [
            new() { itemId = (int)Enums.CurrencyType.Gold, number = With(goldBonus, goldEarn) },
            new() { itemId = Experience, number = With(expBonus, expEarn) },
            new() { itemId = itemId, number = stepTime > 0 ? (int)(seconds / stepTime) : 0 },
        ];
        return all.FindAll(award => award is { itemId: > 0, number: > 0 });

        // The bonus by itself, to the nearest: of the first stages' few points it would often be less than one.
        int With(int bonus, int earn) => (int)((long)earn * seconds / 3600 + (long)Math.Round((double)earn * seconds * bonus / 360_000));
    }

    /// <summary>The minutes that tasks count: whole blocks of ten.</summary>
    public static int CountedMinutes(int seconds) => seconds / 600 * 10;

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
