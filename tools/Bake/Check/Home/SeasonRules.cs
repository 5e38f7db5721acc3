/*
 * Checks the season's boxes, tasks, leagues and shop, and the place bands of the paid ranking.
 * Look calls four separate checks that share only the Inspection, where their findings gather, so
 * their order matters just for the order of the findings. Prices and contents are turned into
 * diamonds by WorthRules, which also holds the allowed margins. Checks that need a first or last
 * row stop early on an empty table.
 */
using Tovik.Protocol;

namespace Tovik.Bake.Check;

/// <summary>The season and the diamond board: a league for each arena, places without a gap, and goods that are worth their price.</summary>
internal static class SeasonRules
{
    private const int LastSpender = 20;

    public static void Look(Inspection c)
    {
        var t = c.Tables;
        Runs(c, t);
        Leagues(c, t);
        Shop(c, t);
        Spenders(c, t);
    }

    private static void Runs(Inspection c, ConfigTables t)
    {
        c.Unbroken(t._SeasonBoxConfig);
        c.Unbroken(t._SeasonTaskConfig);
        c.Each(t._SeasonTaskConfig, (task, at) => at.Need(task.value is > 0 and <= int.MaxValue, "asks for more than a bar can show"));
        c.Each(t._SeasonBoxConfig, (box, at) => at.Drops(box.probabilityId));
        // Rows.Last() below throws on an empty table, and without boxes there is nothing to weigh
        // against a ticket.
        if (t._SeasonBoxConfig.IsEmpty)
            return;
        foreach (var arena in t._SeasonStageConfig.Rows)
        {
            // The arena ends one interval after its last wave starts: with a start at 570 and an
            // interval of 30, the last box has to come before 600. WavesOf has to give at least
            // one wave, or the index throws.
            var last = t._waveEnemyConfig.WavesOf(arena)[^1];
            c.At(t._SeasonBoxConfig, "the last box", t._SeasonBoxConfig.KeyCount).Need(
                t._SeasonBoxConfig.Rows.Last().time < last.startRunTime + last.interval, $"comes after the end of arena {arena.stageId}");
        }
        // One ticket pays for all boxes of a run, so their averages are added up. For a ticket
        // worth 100 the sum may lie between 97 and 154, which is 1 to 1.5 times the price with the
        // rounding of WorthRules.
        var boxes = t._SeasonBoxConfig.Rows.Sum(box => Average(c, box.probabilityId));
        WorthRules.Ticket(c.At(t._SeasonBoxConfig, "all"), WorthRules.Of(c, SeasonPrice.Ticket, 1), boxes);
    }

    private static void Leagues(Inspection c, ConfigTables t)
    {
        c.Unbroken(t._SeasonRewardConfig);
        c.Unbroken(t._SeasonRoundRewardConfig);
        c.Each(t._SeasonRoundRewardConfig, (row, at) => at.Need(row.rankList.Count == 2, "a band has two numbers"));
        if (t._SeasonRewardConfig.IsEmpty)
            return;
        foreach (var arena in t._SeasonStageConfig.Rows)
        {
            c.At(t._SeasonRewardConfig, arena.stageId).Need(t._SeasonRewardConfig.Keys.Contains(arena.stageId), "is missing: each arena has its league");
            var above = 0;
            // Bands without two numbers are reported above and left out here, because the indexing
            // would throw on them.
            foreach (var band in t._SeasonRoundRewardConfig.GetInfoList(arena.stageId).Where(band => band.rankList.Count == 2))
            {
                // The bands 0-1, 1-3 and 3-10 form a chain; after 0-1, a band 2-3 is reported. The
                // next line goes on from the band's own end even then, so one gap gives one
                // finding and not a row of them.
                c.At(t._SeasonRoundRewardConfig, band.index).Need(band.rankList[0] == above && band.rankList[1] > above, $"begins where the band before it ends, with {above}");
                above = band.rankList[1];
            }
            c.At(t._SeasonRoundRewardConfig, $"league {arena.stageId}").Need(above == SeasonPlace.Shown, $"has rewards for the places to {SeasonPlace.Shown}");
        }
    }

    private static void Shop(Inspection c, ConfigTables t)
    {
        c.Unbroken(t._SeasonShopConfig);
        // The payType decides what price means: a number of coins, nothing for a video, or else
        // the id of a product in t._payConfig. That product has to hold the same items and numbers
        // in the same order.
        c.Each(t._SeasonShopConfig, (good, at) =>
        {
            var worth = WorthRules.Of(c, good.awardList);
            if (good.payType == SeasonShopInfo.ForCoins)
                WorthRules.Ticket(at, WorthRules.Of(c, SeasonPrice.Coin, good.price), worth);
            else if (good.payType == SeasonShopInfo.ForVideo)
                WorthRules.Video(at, worth);
            else
                at.Need(t._payConfig.GetInfo(good.price) is { } product && Listed(product.awardList).SequenceEqual(Listed(good.awardList)), $"holds something else than product {good.price}");
        });
    }

    private static void Spenders(Inspection c, ConfigTables t)
    {
        var bands = t.payRankingConfig.Rows.ToList();
        if (bands.Count == 0)
            return;
        // The first places have to match SpendGroup.Firsts one by one, and each band has to start
        // right after the one before: if one ends with 3, the next begins with 4.
        c.At(t.payRankingConfig, "all").Need(
            bands.Select(band => band.First).SequenceEqual(SpendGroup.Firsts) && bands[^1].Last == LastSpender && bands.Zip(bands.Skip(1)).All(pair => pair.First.Last + 1 == pair.Second.First),
            $"its bands begin with the places {string.Join(", ", SpendGroup.Firsts)} and end with {LastSpender}");
        c.Each(t.payRankingConfig, (band, at) =>
        {
            foreach (var reward in band.payRankingRewardList)
                at.Award(reward.id, reward.num);
        });
    }

    /// <summary>
    /// Tuples compare by their values, so two lists can match though their award objects differ.
    /// </summary>
    private static IEnumerable<(int, int)> Listed(List<AwardClassInfo> awards) => awards.Select(award => (award.itemId, award.number));

    /// <summary>
    /// Weighted mean worth of one draw: contents worth 20 with weight 3 and 40 with weight 1 give
    /// (60 + 40) / 4 = 25. Unknown drops count as 0.
    /// </summary>
    private static float Average(Inspection c, int drops) => c.Tables._probabilityConfig.GetInfo(drops)?.content.itemList is { } items
        ? items.Sum(item => WorthRules.Of(c, item.itemId, item.number) * item.weight) / items.Sum(item => item.weight) : 0;
}
