namespace Tovik.Server;

/// <summary>A run is played in the game, so its loot is the one thing taken from a request: up to what a very good run could bring.</summary>
public sealed class LootLimits(ConfigTables tables, StageInfo stage, int awardTimes, int kills)
{
    /// <summary>Perks and bonuses raise the award's gold and experience.</summary>
    private const int BonusTimes = 3;
    private const int GoldMaxTimes = 5;
    private const int ForThousandKills = 100;

    /// <summary>Eight chests of the wheel.</summary>
    private const int ChestGold = 3200;

    private const int MostBags = 20;
    private const int DeepestBox = 8;
    private static readonly int[] Bags = [2001, 2002];

    /// <summary>Each id once. What is above its limit is cut, not refused: a player never loses a whole run to it.</summary>
    public IEnumerable<Item> Cut(IEnumerable<Item> claimed) => claimed
        .Where(item => item.num > 0)
        .GroupBy(item => item.id)
        .Select(same => new Item(same.Key, Balances.Add(0, Math.Min(same.Sum(item => (long)item.num), Most(same.Key)))));

    public long Most(int id)
    {
        var award = awardTimes * stage.passAward.Where(item => item.itemId == id).Sum(item => (long)item.number);
        var earned = BonusTimes * award + kills / 1000L * ForThousandKills;
        if (id == Ledger.Gold)
            return earned + GoldMaxTimes * stage.goldMax + ChestGold;
        return Items.KindOf(id) == ItemKind.Experience ? earned : award + MostBags * Bags.Max(bag => MostOfOneRoll(bag, id, DeepestBox));
    }

    private long MostOfOneRoll(int row, int id, int depth) => (depth == 0 ? [] : tables._probabilityConfig.GetInfo(row)?.content.itemList ?? [])
        .Where(item => item.weight > 0)
        .Select(item => tables._itemConfig.GetInfo(item.itemId)?.useType == Enums.UseType.Employ ? MostOfOneRoll(item.itemId, id, depth - 1) : item.itemId == id ? item.number : 0)
        .DefaultIfEmpty()
        .Max();
}
