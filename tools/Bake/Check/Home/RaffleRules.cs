/*
 * Compares the average worth of a draw with its ticket and checks that prizes, rewards and dialogs
 * fit together. Look(Inspection) handles the clock raffle itself, then calls Tickets, Events and
 * Hundred. Tickets and Hundred play their raffle through with Average and Pick, because what can
 * be drawn changes with what is gone; Events calculates its average directly from the weights.
 * Look(Node) reads the built-in tables and reports where a dialog has another number of places
 * than there are rows.
 */
using Tovik.Runtime.Objects;

namespace Tovik.Bake.Check;

/// <summary>The raffles: a draw brings on average what its ticket promises, and their dialogs have a place for each prize.</summary>
public static class RaffleRules
{
    /// <summary>
    /// Item that pays for one draw in _NewRaffleConfig; Coin does the same for
    /// _HundredRaffleConfig.
    /// </summary>
    private const int Ticket = 17;
    private const int Coin = 45;

    /// <summary>So often each is played through. More would only cost time.</summary>
    private const int Plays = 200;

    /// <summary>Draws that follow a jackpot in the same five come from its round.</summary>
    private const int Following = 3;

    internal static bool IsScore(ConfigTables t, int itemId) => t._GeneralRaffleConfig.Rows.Any(raffle => raffle.integralId == itemId);

    internal static void Look(Inspection c)
    {
        var t = c.Tables;
        c.Unbroken(t._RaffleConfig);
        c.Each(t._RaffleConfig, (row, at) => DropRules.Prizes(t, at, [row.itemId]));
        if (!t._RaffleConfig.IsEmpty)
        {
            var cost = t.GetCommonParam().RaffleCost;
            // Distinct and Order together demand strictly rising prices: 10, 20, 20 fails because
            // of the double, 20, 10 because of the order.
            c.At(t._commonConfig, "RaffleCost").Need(cost.Count == t._RaffleConfig.GetMaxLevel() && cost.SequenceEqual(cost.Distinct().Order()), "has a price for each cell, rising");
            // Each cell counts once, so the sum of all prices is compared with the worth of all
            // cells.
            WorthRules.Diamonds(c.At(t._RaffleConfig, "all"), cost.Sum(), WorthRules.Of(c, t._RaffleConfig.Rows.Select(row => new AwardClassInfo { itemId = row.itemId, number = row.itemNum })));
        }
        Tickets(c, t);
        Events(c, t);
        Hundred(c, t);
    }

    /// <summary>What a dialog lacks for its rows.</summary>
    public static IEnumerable<string> Look(Node model)
    {
        var t = ConfigAssetsMgr.BuiltIn;
        List<(string What, int Rows, int Places)> needs = [];
        if (model.Get<RaffleDlg>() is { } clock)
            needs.Add(("cells", t._RaffleConfig.GetMaxLevel(), clock.itemList.Count));
        if (model.Get<NewRaffleDlg>() is { } train)
        {
            needs.Add(("jackpots", t._NewRaffleConfig.GetMaxRoundIndex(), train.bigShowList.Count));
            // Each round is compared with the same list of places, so all rounds need the same
            // number of cells.
            needs.AddRange(Enumerable.Range(1, t._NewRaffleConfig.GetMaxRoundIndex()).Select(round => ($"cells in round {round}", t._NewRaffleConfig.GetInfoList(round).Count, train.raffleItemList.Count)));
        }
        if (model.Get<GeneralRaffleDlg>() is { } stars)
            foreach (var raffle in t._GeneralRaffleConfig.Rows)
                needs.AddRange([
                    ($"prizes on the left of {raffle.raffleSeriesId}", raffle.awardList_1.Count, stars.showList_1.Count),
                    ($"prizes on the right of {raffle.raffleSeriesId}", raffle.awardList_2.Count, stars.showList_2.Count),
                    ($"prizes below in {raffle.raffleSeriesId}", raffle.awardList_3.Count, stars.showList_3.Count),
                    ($"score rewards of {raffle.raffleSeriesId}", t._GeneralRaffleRewardConfig.GetInfoList(raffle.raffleSeriesId).Count, stars.scoreItemList.chestList.Count)]);
        if (model.Get<HundredRaffleDlg>() is { } machine)
            needs.AddRange([
                ("milestones", t._HundredRewardConfig.GetInfoList(HundredRewardInfo.Milestone).Count, machine.boxList.chestList.Count),
                ("groups of prizes", t._HundredRaffleConfig.GetAllUnlockedList().Count, machine.awardShowList.Count)]);
        // Too many places are reported as well as too few.
        return needs.Where(need => need.Rows != need.Places).Select(need => $"{need.Rows} {need.What} for {need.Places} places");
    }

    private static void Tickets(Inspection c, ConfigTables t)
    {
        var (table, patience) = (t._NewRaffleConfig, t.GetCommonParam().NewRaffleMin);
        c.Each(table, (row, at) => DropRules.Prizes(t, at, [row.award.itemId]));
        for (var round = 1; round <= table.GetMaxRoundIndex() && !table.IsEmpty; round++)
        {
            var cells = table.GetInfoList(round);
            var at = c.At(table, $"round {round}", cells.FirstOrDefault()?.index);
            // The two counts together say that there is a single jackpot cell and that its number
            // is 1.
            at.Need(cells.Count(cell => cell is { IsJackpot: true, number: 1 }) == 1 && cells.Count(cell => cell.IsJackpot) == 1, "has one jackpot, once");
            // With a patience of 10, the other cells must hold 13 prizes in sum, so that the draws
            // before and right after the jackpot find something.
            at.Need(cells.Where(cell => !cell.IsJackpot).Sum(cell => cell.number) >= patience + Following, $"needs {patience + Following} other prizes");
            // The order in the table counts as well. Play uses unitIndex as the key for what is
            // drawn, so a double number would mix up two cells.
            at.Need(cells.Select(cell => cell.unitIndex).SequenceEqual(Enumerable.Range(1, cells.Count)), "its cells are numbered from 1");
        }
        // Rows of one task may repeat, but only with the same taskType.
        foreach (var task in t._NewRaffleTaskConfig.Rows.GroupBy(row => row.taskId).Where(task => task.DistinctBy(row => row.taskType).Count() > 1))
            c.At(t._NewRaffleTaskConfig, task.Last().index).Need(false, $"task {task.Key} stands on both pages");
        if (!table.IsEmpty)
            WorthRules.Ticket(c.At(table, "all"), WorthRules.Of(c, Ticket, 1), Average(Play));

        (float, int) Play(Random random)
        {
            var (worth, draws) = (0f, 0);
            // A round ends only with its jackpot. The inner loop has no other limit, so Next must
            // offer the jackpot at some point.
            for (var round = 1; round <= table.GetMaxRoundIndex(); round++)
                for (var drawn = new Dictionary<int, int>(); ; draws++)
                {
                    // Next gets what this round has given so far. The dictionary starts empty in
                    // each round.
                    var cell = Pick(random, table.Next(round, drawn, patience), row => row.weight);
                    drawn[cell.unitIndex] = drawn.GetValueOrDefault(cell.unitIndex) + 1;
                    worth += WorthRules.Of(c, [cell.award]);
                    if (!cell.IsJackpot)
                        continue;
                    // The break skips the loop's own draws++, so the jackpot is counted here.
                    // Without this each round would be one draw short and the average too high.
                    draws++;
                    break;
                }
            return (worth, draws);
        }
    }

    private static void Events(Inspection c, ConfigTables t)
    {
        c.Each(t._GeneralRaffleConfig, (row, at) =>
        {
            // Without a pool there is no average, and the rest of the row is not checked.
            if (t._probabilityConfig.GetInfo(row.probabilityId)?.content.itemList is not { } pool)
                return;
            DropRules.Odds(t, at, row.probabilityId, row.showProbabilyList);
            DropRules.Prizes(t, at, pool.Select(item => item.itemId));
            List<RegularAward> sure = [.. row.SureBetween(0, int.MaxValue)];
            // Max would throw on an empty list, so the count is tested first.
            at.Need(row.targetAward.Count > 0 && row.bigAward.targetNum == row.targetAward.Max(award => award.targetNum), "the grand prize is the last sure one");
            // Average by weight: a worth of 10 with weight 3 and of 50 with weight 1 give (30 +
            // 50) / 4 = 20.
            var rolled = pool.Sum(item => WorthRules.Of(c, item.itemId, item.number) * item.weight) / pool.Sum(item => item.weight);
            // The sure awards are spread over the draws up to the grand prize: a worth of 300 over
            // 100 draws adds 3 to each. Max keeps a target of 0 from dividing by zero.
            WorthRules.Ticket(at, WorthRules.Of(c, row.keyId, 1), rolled + sure.Sum(award => WorthRules.Of(c, award.awardId, award.awardNum)) / Math.Max(1, row.bigAward.targetNum));
            // Item and number must both match: 5 of an item are not covered by a pool entry of 10.
            foreach (var shown in (List<AwardClassInfo>)[.. row.awardList_1, .. row.awardList_2, .. row.awardList_3])
                at.Need(pool.Exists(item => item.itemId == shown.itemId && item.number == shown.number), $"shows {shown.number} of item {shown.itemId}, which nobody can draw");
            foreach (var award in sure)
                at.Award(award.awardId, award.awardNum);
        });
        c.Each(t._GeneralRaffleShopConfig, (row, at) =>
        {
            // For diamonds price is an amount. For money it is a product id, and the product must
            // hold the same awards in the same order.
            if (row.payType == GeneralRaffleShopInfo.ForDiamonds)
                WorthRules.Diamonds(at, row.price, WorthRules.Of(c, row.awardList));
            else if (row.payType == GeneralRaffleShopInfo.ForMoney && t._payConfig.GetInfo(row.price) is { } product)
                at.Need(product.awardList.Select(award => (award.itemId, award.number)).SequenceEqual(row.awardList.Select(award => (award.itemId, award.number))), $"holds something else than product {row.price}");
        });
        // Only the tasks of the same series count towards the target.
        c.Each(t._GeneralRaffleRewardConfig, (row, at) => at.Need(row.targetValue <= t._GeneralRaffleTaskConfig.GetInfoList(row.raffleSeriesId).Sum(step => step.integralNum), "asks for more than all tasks give"));
    }

    private static void Hundred(Inspection c, ConfigTables t)
    {
        var (prizes, rewards) = (t._HundredRaffleConfig, t._HundredRewardConfig);
        c.Each(prizes, (row, at) => DropRules.Prizes(t, at, [row.award.itemId]));
        foreach (var day in rewards.GetInfoList(HundredRewardInfo.Day))
            c.At(rewards, day.index).Need(day.index == day.value, "a day stands in the row of its number");
        // The value of the last milestone is the number of draws that are played, so without a
        // milestone there is nothing to simulate.
        if (prizes.IsEmpty || rewards.GetInfoList(HundredRewardInfo.Milestone) is not [.., var last] boxes)
            return;
        // Pick throws on an empty list, so something must be left however often one draws.
        c.At(prizes, "all").Need(prizes.Next(0, new Dictionary<int, int>()).Exists(row => row.rNumber == 0), "the first group has something that never runs out");
        // Milestones are certain, so their worth is spread evenly: 600 over 300 draws adds 2 to
        // each draw.
        var sure = boxes.Sum(box => WorthRules.Of(c, box.awardList)) / last.value;
        WorthRules.Ticket(c.At(prizes, "all"), WorthRules.Of(c, Coin, 1), sure + Average(random =>
        {
            var (worth, taken) = (0f, new Dictionary<int, int>());
            for (var draws = 0; draws < last.value; draws++)
            {
                // What can be drawn depends on the draws so far and on what has been taken, so
                // both are handed over each time.
                var prize = Pick(random, prizes.Next(draws, taken), row => row.rWeight);
                taken[prize.index] = taken.GetValueOrDefault(prize.index) + 1;
                worth += WorthRules.Of(c, [prize.award]);
            }
            return (worth, last.value);
        }));
    }

    /// <summary>What a draw is worth when all is played through again and again, each time with the same luck.</summary>
    private static float Average(Func<Random, (float Worth, int Draws)> play)
    {
        // The fixed seed makes the result repeatable. All plays share this one generator, so they
        // still differ from each other.
        var random = new Random(1);
        // ToList runs each play once. Without it the two sums below would each play anew, with
        // different luck.
        var plays = Enumerable.Range(0, Plays).Select(_ => play(random)).ToList();
        // All worth is divided by all draws, so long plays weigh more: 100 in 10 draws and 100 in
        // 40 give 200 / 50 = 4, not the 6.25 of averaging both plays.
        return plays.Sum(one => one.Worth) / plays.Sum(one => one.Draws);
    }

    /// <summary>
    /// Draws one row by weight. The weights must have a sum above 0, otherwise First finds no row
    /// and throws; a row of weight 0 is not picked.
    /// </summary>
    private static T Pick<T>(Random random, List<T> rows, Func<T, int> weight)
    {
        // With weights 3 and 1 this is 0 to 3: 0, 1 and 2 fall below zero at the first row, 3 only
        // at the second.
        var left = random.Next(rows.Sum(weight));
        return rows.First(row => (left -= weight(row)) < 0);
    }
}
