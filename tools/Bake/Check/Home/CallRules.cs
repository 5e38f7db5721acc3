/*
 * Compares what boxes, shop goods and cards cost with what they contain, and the odds they show
 * with those of their drops. Look runs Calls for the call boxes, their shop and the daily cards,
 * then Surprises for the surprise boxes and the rewards for opening them. Both get the worth of
 * items from WorthRules, which also judges it by the way of payment: ticket, video, diamonds or
 * money.
 */
namespace Tovik.Bake.Check;

/// <summary>The call boxes with their shops, and the surprise boxes: true odds, and worth what they cost.</summary>
internal static class CallRules
{
    /// <summary>
    /// The shown rates must include enough that aren't 0, so a pool of 20 things in only three
    /// qualities is reported.
    /// </summary>
    private const int FewestPrizes = 20;
    private const int FewestQualities = 4;

    /// <summary>
    /// Neither half uses results of the other, so either may be run or changed alone.
    /// </summary>
    public static void Look(Inspection c)
    {
        Calls(c, c.Tables);
        Surprises(c, c.Tables);
    }

    private static void Calls(Inspection c, ConfigTables t)
    {
        c.Each(t._CallBoxConfig, (box, at) =>
        {
            at.Reads(box.name, box.nameId);
            at.Text(box.mesId);
            if (t._probabilityConfig.GetInfo(box.probalityId)?.content.itemList is not { } pool)
                return;
            // From here the pool is known to exist; a box whose drops are missing has left the
            // rule before.
            DropRules.Odds(t, at, box.probalityId, box.showProbabilyList);
            DropRules.Prizes(t, at, pool.Select(item => item.itemId));
            at.Need(pool.Count >= FewestPrizes && box.showProbabilyList.Count(rate => rate != "0") >= FewestQualities, $"holds {FewestPrizes} things in {FewestQualities} qualities at least");
            // The ticket is weighed against the average of one draw. A thing worth 10 with weight
            // 3 and one worth 50 with weight 1 give (30 + 50) / 4 = 20.
            WorthRules.Ticket(at, WorthRules.Of(c, box.keyId, 1), pool.Sum(item => WorthRules.Of(c, item.itemId, item.number) * item.weight) / pool.Sum(item => item.weight));
        });
        c.Each(t._CallShopConfig, (good, at) =>
        {
            // The meaning of price depends on typeId: an amount for diamonds, and a product id for
            // goods that are neither for diamonds nor for a video. Such goods must hold the same
            // items and counts as the product, in the same order.
            var worth = WorthRules.Of(c, good.awardList);
            if (good.typeId == CallShopInfo.ForVideo)
                WorthRules.Video(at, worth);
            else if (good.typeId == CallShopInfo.ForDiamonds)
                WorthRules.Diamonds(at, good.price, worth);
            else if (t._payConfig.GetInfo(good.price) is { } product)
                at.Need(product.awardList.Select(award => (award.itemId, award.number)).SequenceEqual(good.awardList.Select(award => (award.itemId, award.number))), $"holds something else than product {good.price}");
        });
        c.Each(t._CallVipConfig, (card, at) =>
        {
            // The card is worth its first award plus all the daily ones: 100 at once and 10 on
            // each of 30 days make 400.
            if (t._payConfig.GetInfo(card.payId) is { } product)
                WorthRules.Money(at, product, WorthRules.Of(c, [card.awardNow]) + card.dayNum * WorthRules.Of(c, [card.awardDay]));
        });
    }

    private static void Surprises(Inspection c, ConfigTables t)
    {
        // An empty table is let through, since otherwise each of the ids required next would be
        // missing.
        if (t._surprisedBoxConfig.IsEmpty)
            return;
        // The ids run without a gap from Daily: one for the daily box, then three for each tier.
        // Four tiers would need 1 + 3 * 4 = 13 rows.
        c.Needs(t._surprisedBoxConfig, Enumerable.Range(SurprisedBoxInfo.Daily, 1 + 3 * (SurprisedBoxInfo.LastTier - SurprisedBoxInfo.FirstTier + 1)));
        c.Each(t._surprisedBoxConfig, (box, at) =>
        {
            foreach (var one in box.Contents)
                at.Award(one.id, one.num);
            // A sum of 0 stands for a box with fixed contents, which Of counts in full; otherwise
            // the chances must make exactly 100.
            at.Need(box.Contents.Sum(one => one.probability) is 0 or 100, "its percentages make 100");
            // The daily box is paid with a video, so its average worth is judged as such.
            if (box.f_type == SurpriseKind.Daily)
                WorthRules.Video(at, Of(box.f_box_id));
            if (box.f_type != SurpriseKind.Discount)
                return;
            // Only discount boxes get this far, and for them f_box_id is also the id of the
            // product. The price is weighed against the boxes of days 0 to Followers together.
            at.Products(box.f_box_id);
            if (t._payConfig.GetInfo(box.f_box_id) is { } product)
                WorthRules.Money(at, product, Enumerable.Range(0, SurprisedBoxInfo.Followers + 1).Sum(days => Of(SurprisedBoxInfo.FollowerOf(box.f_box_id, days))));
        });
        c.Each(t._openRewardConfig, (reward, at) => at.Award(reward.openRewardHave.id, reward.openRewardHave.num));

        // Each thing counts by its chance: one worth 40 at 25 percent adds 10. A probability of 0
        // counts as certain. A box that doesn't exist is worth 0, so a missing follower lowers the
        // sum.
        float Of(int boxId) => t._surprisedBoxConfig.GetInfo(boxId)?.Contents.Sum(one => WorthRules.Of(c, one.id, one.num) * (one.probability > 0 ? one.probability / 100f : 1)) ?? 0;
    }
}
