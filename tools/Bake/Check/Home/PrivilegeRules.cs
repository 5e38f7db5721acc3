/*
 * Checks that fund, bank and VIP levels have no gaps, that cards use known products, and that fund
 * and bank return enough for their price. Look calls Fund and Bank, then tests cards and levels
 * itself. Fund and Bank add up all rewards behind one payment before WorthRules compares them with
 * the price.
 */
namespace Tovik.Bake.Check;

/// <summary>Fund, bank and VIP are whole: no step is missing, and what is paid comes back with a gain.</summary>
internal static class PrivilegeRules
{
    /// <summary>
    /// The VIP table must have exactly the keys 1 to this number, in that order.
    /// </summary>
    private const int VipLevels = 5;

    public static void Look(Inspection c)
    {
        Fund(c, c.Tables);
        Bank(c, c.Tables);
        c.Each(c.Tables._monthConfig, (card, at) => at.Need(card.payId is MonthInfo.Month or MonthInfo.Royal or MonthInfo.Week, $"no card is sold as {card.payId}"));
        if (!c.Tables.vipLevelConfig.IsEmpty)
            c.At(c.Tables.vipLevelConfig, "level").Need(c.Tables.vipLevelConfig.Keys.SequenceEqual(Enumerable.Range(1, VipLevels)), $"needs the levels 1 to {VipLevels}");
    }

    private static void Fund(Inspection c, ConfigTables t)
    {
        foreach (var round in t._foundationConfig.Rows.GroupBy(row => row.roundId))
        {
            var at = c.At(t._foundationConfig, $"round {round.Key}");
            at.Need(round.Key is >= 1 and <= FoundationConfig.Rounds, $"is none of {FoundationConfig.Rounds}");
            // A track is paid once per round, so the product comes from the round's first row and
            // the worth from all its rows.
            foreach (var track in FoundationInfo.Sold)
                if (t._payConfig.GetInfo(round.First().PayIdOf(track)) is { } product)
                    WorthRules.Money(at, product, WorthRules.Of(c, round.Select(row => row.AwardOf(track))));
        }
    }

    private static void Bank(Inspection c, ConfigTables t)
    {
        // An empty table would otherwise be reported for each plan of each page.
        if (t._InvestConfig.IsEmpty)
            return;
        for (var page = 1; page <= InvestInfo.Pages; page++)
            for (var plan = 1; plan <= InvestInfo.Blocks; plan++)
            {
                var at = c.At(t._InvestConfig, $"plan {plan} of page {page}");
                var days = t._InvestConfig.Rows.Where(row => row.pageId == page && row.blockId == plan).ToList();
                // The days are not sorted first: 1, 3, 2 fails even though none is missing.
                at.Need(days.Select(row => row.days).SequenceEqual(Enumerable.Range(1, t._InvestConfig.GetMaxDay(page))), "needs each day of its page, in their order");
                var worth = WorthRules.Of(c, days.SelectMany(row => row.awardList));
                // The first day tells how the plan is paid: price is an amount of diamonds or else
                // a product id. A plan without days matches neither branch.
                if (days is [{ payType: InvestInfo.ForDiamonds } first, ..])
                    WorthRules.Diamonds(at, first.price, worth);
                else if (days is [{ } sold, ..] && t._payConfig.GetInfo(sold.price) is { } product)
                    WorthRules.Money(at, product, worth);
            }
    }
}
