/*
 * Checks the daily shop, the gold offers, the chests, the secret shop and the free boxes, each
 * table by itself. Look first has Places compare the filled places with every stage, then goes
 * through the rows of each table. Goods are looked up as items, and what a chest promises is
 * compared with what it can hold. Findings go to the Inspection; nothing is kept between the
 * steps.
 */
namespace Tovik.Bake.Check;

/// <summary>What the shop sells without money: its places are filled in every stage, and its chests can keep what they promise.</summary>
internal static class ShopRules
{
    private const int DailyPlaces = 6;
    private const int GoldPlaces = 3;

    public static void Look(Inspection c)
    {
        var t = c.Tables;
        Places(c, t._shopDailyConfig, DailyPlaces, row => (row.chapterId, row.positionId));
        Places(c, t._goldBuyConfig, GoldPlaces, row => (row.stageId, row.positionId));
        c.Each(t._shopDailyConfig, (row, at) =>
        {
            // A free row has no price, so its payType is not looked up as an item.
            if (!row.IsFree)
                at.Item(row.payType);
            at.Need(row.awardList.Count > 0 && row.numberList.Count > 0 && row.discountList.Count > 0, "needs goods, a number and a discount");
            // TrueForAll also passes on an empty list, which is why the line before asks for a
            // discount. A value of 8 means eight tenths of the worth, and 10 the full worth.
            at.Need(row.discountList.TrueForAll(discount => discount.params_1 is >= 5 and <= 10), "costs 5 to 10 tenths of its worth");
            foreach (var goods in row.awardList)
            {
                at.Item(goods.params_1);
                var isRight = row.positionId == 1 ? goods.params_1 == (int)Enums.CurrencyType.Diamond : Items.KindOf(goods.params_1) is ItemKind.Drawing or ItemKind.Equipment;
                at.Need(isRight, $"item {goods.params_1} can't be bought in place {row.positionId}");
            }
        });
        c.Each(t._goldBuyConfig, (row, at) => at.Need(row is { price: > 0, goldNum: > 0 }, "needs a price and gold"));
        c.Each(t._boxConfig, (box, at) =>
        {
            at.Item(box.keyId);
            // A chest has several slots for promises; those with None are passed over, and for the
            // others at least one piece in the chest has to fit.
            for (var which = 0; which < ChestPromises.Within.Count; which++)
                if (ChestPromises.Of(box.boxId, which) is not ChestPromise.None and var promise)
                    at.Need(t.Keeping(box, promise).Any(), $"promises {promise} and holds no such piece");
        });
        c.Each(t._secretShopConfig, (row, at) =>
        {
            // The price is made from propValue, so an unknown item fails here just like one worth
            // 0.
            foreach (var goods in row.awardList)
                at.Need(t._itemConfig.GetInfo(goods.params_1) is { propValue: > 0 }, $"item {goods.params_1} has no worth, and so no price");
            at.Need(row.discountList.TrueForAll(discount => discount.params_1 is >= 5 and <= 10), "costs 5 to 10 tenths of its worth");
            // A row that starts later needs another row for the same place from stage 1: a place
            // whose only row starts at stage 5 would stay empty in stages 1 to 4.
            at.Need(row.fromStage == 1 || t._secretShopConfig.Rows.Any(other => other.place == row.place && other.fromStage == 1), "the place is empty before that stage");
        });
        c.Each(t._freeBoxConfig, (row, at) =>
        {
            foreach (var goods in row.awardList)
                at.Item(goods.params_1);
            // Either of the two amounts is enough: number 0 with goldPercent 20 passes.
            at.Need(row.seconds > 0 && row.number + row.goldPercent > 0, "needs a wait and a number");
        });
    }

    /// <summary>
    /// Turns the rows into a set of stage and place, then asks for each pair: 10 stages with 6
    /// places make 60 questions. An empty table is thus reported once for each pair, and rows for
    /// other places are ignored.
    /// </summary>
    private static void Places<TRow>(Inspection c, KeyedConfig<TRow> table, int places, Func<TRow, (int Stage, int Place)> of) where TRow : class, IKeyedRow<TRow>
    {
        var filled = table.Rows.Select(of).ToHashSet();
        foreach (var stage in c.Tables._stageConfig.Keys)
            for (var place = 1; place <= places; place++)
                c.At(table, "all").Need(filled.Contains((stage, place)), $"place {place} of stage {stage} is empty");
    }
}
