/*
 * Compares the worth of gifts, piggy banks and passes with the price of their product, and checks
 * that packs, banks and passes have no missing step. Look runs the three groups one after the
 * other on the same tables. Gifts, Banks and Passes work out a worth and hand it to Sold, which
 * finds the product and lets WorthRules judge; gifts for a video go to WorthRules directly.
 */
namespace Tovik.Bake.Check;

/// <summary>Gifts are worth their price, and everything that is sold by steps has all of them.</summary>
internal static class GiftRules
{
    /// <summary>
    /// The highest lockedStage that a gift for a video may have.
    /// </summary>
    private const int LastForVideos = 5;

    /// <summary>Whom and what the page of the first purchase shows: Moss, with S keys and gold in his hands.</summary>
    private static readonly int[] First = [403, 10, 2];

    public static void Look(Inspection c)
    {
        Gifts(c, c.Tables);
        Banks(c, c.Tables);
        Passes(c, c.Tables);
    }

    private static void Gifts(Inspection c, ConfigTables t)
    {
        // A gift is valued with the offline earnings of the stage after its lockedStage. Without
        // such a row its worth counts as 0.
        c.Each(t._giftConfig, (gift, at) =>
        {
            // Gold is written in hours, which are worth least where the gift is first seen.
            var worth = t._offlineConfig.GetInfo(gift.lockedStage + 1) is { } earnings ? WorthRules.Of(c, gift.AwardFor(earnings)) : 0;
            if (gift.payType == GiftInfo.ForMoney)
                Sold(c, at, gift.id, worth);
            else if (gift.payType == GiftInfo.ForVideo)
            {
                WorthRules.Video(at, worth);
                at.Need(gift.lockedStage <= LastForVideos, $"waits for stage {gift.lockedStage}, and until then its marker never goes out");
            }
        });
        c.Each(t._stageGiftConfig, (gift, at) => Sold(c, at, gift.id, WorthRules.Of(c, gift.awardList)));
        // The first condition of a level gift is drawn digit by digit, so level 25 needs the
        // pictures digit2 and digit5.
        c.Each(t._timeGiftConfig, (gift, at) =>
        {
            Sold(c, at, gift.id, WorthRules.Of(c, gift.awardList));
            at.Need(gift.conditionList.Count > 0 && gift.duration > 0, "needs a condition and a time");
            // Balloons write the level.
            if (gift is { giftType: TimeGiftInfo.ForLevel, conditionList: [var level, ..] })
                foreach (var digit in $"{level}")
                    at.Picture("timedgift", $"digit{digit}");
        });
        foreach (var pack in t._DaysGiftConfig.Rows.GroupBy(day => day.id))
        {
            var at = c.At(t._DaysGiftConfig, $"pack {pack.Key}");
            // The days are sorted first, so their order in the table is free, but a missing or
            // doubled day fails.
            at.Need(pack.Select(day => day.dayId).Order().SequenceEqual(Enumerable.Range(1, DaysGiftInfo.Days)), $"needs the days 1 to {DaysGiftInfo.Days}");
            at.Products(DaysGiftInfo.Compared, DaysGiftInfo.Both);
            // One payment covers the whole pack, so the awards of all its days are added up before
            // the comparison.
            Sold(c, at, pack.Key, WorthRules.Of(c, pack.SelectMany(day => day.awardList)));
        }
        // The order counts too, as the ids are compared one by one with First.
        if (!t._heroConfig.IsEmpty)
            c.At(t._commonConfig, "FristGift").Need(t.GetCommonParam().FristGift.Select(award => award.itemId).SequenceEqual(First), $"its page shows the items {string.Join(", ", First)}");
        if (!t._giftConfig.IsEmpty)
            c.At(t._commonConfig, "giftReward").Need(t.GetCommonParam().giftReward.Count >= GiftInfo.PresentDays.Max(), "needs an entry for each day");
    }

    private static void Banks(Inspection c, ConfigTables t)
    {
        // Counts on through the rows from the lowest id. It rises even after a mismatch, so with
        // ids 1, 2, 4, 5 both 4 and 5 are reported.
        var next = t._piggyBankConfig.MinPayId();
        c.Each(t._piggyBankConfig, (bank, at) =>
        {
            at.Need(bank.id == next++, "the piggy banks follow each other without a gap");
            at.Need(bank.targetValue > bank.initialValue && bank.addValue > 0, "is full above what it starts with, and grows");
            // A bank is judged by what it holds when full, and targetValue is used as the worth
            // without a conversion.
            Sold(c, at, bank.id, bank.targetValue);
        });
    }

    private static void Passes(Inspection c, ConfigTables t)
    {
        // The highest level in the whole table is the measure for each pass, so a longer pass
        // makes the shorter ones fail.
        var top = t._PassConfig.GetMaxLevel(PassInfo.Level);
        foreach (var pass in t._PassConfig.Rows.GroupBy(row => row.activityId))
        {
            var at = c.At(t._PassConfig, $"pass {pass.Key}");
            var levels = pass.Where(row => row.type == PassInfo.Level).ToList();
            at.Need(levels.Select(row => row.level).Order().SequenceEqual(Enumerable.Range(1, top)), $"needs the levels 1 to {top}, like every pass");
            at.Need(levels.TrueForAll(row => row.freeList.Count > 0 && row.goldList.Count > 0), "needs a reward on both tracks of each level");
            at.Need(pass.Count(row => row.type == PassInfo.Box) == 1, "needs one box");
            // Only the gold track counts as bought; the free one is left out of the worth.
            var gold = WorthRules.Of(c, levels.SelectMany(row => row.goldList));
            // Both offers must exist. The one with levels is worth more by their price: 10 levels
            // at 50 add 500 to the gold track.
            foreach (var payDan in (ReadOnlySpan<int>)[PassPayInfo.Plain, PassPayInfo.WithLevels])
                if (t._PassPayConfig.GetInfo(pass.Key, payDan) is { } offer)
                    Sold(c, at, offer.payId, gold + (payDan == PassPayInfo.Plain ? 0 : t.GetCommonParam().SuperPassLvUp * t.GetCommonParam().PassLevelPrice(0)));
                else
                    at.Need(false, $"has no offer {payDan}");
        }
    }

    /// <summary>
    /// Without a product there is no price, so nothing is compared. OfferRules hands the ids of
    /// these offers to Products.
    /// </summary>
    private static void Sold(Inspection c, Place at, int payId, float worth)
    {
        if (c.Tables._payConfig.GetInfo(payId) is { } product)
            WorthRules.Money(at, product, worth);
    }
}
