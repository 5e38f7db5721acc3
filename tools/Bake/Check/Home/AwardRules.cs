/*
 * Passes what the tables give to the player, from stages and tasks to gifts, raffles and seasons,
 * to the Award and Awards checks of the row's place. Single pairs of id and count go to Award,
 * while lists go to Awards, with lone award objects wrapped in a list. The calls don't depend on
 * each other, so their order only sets the order of the findings. A new table with awards has to
 * be added here to be checked.
 */
namespace Tovik.Bake.Check;

/// <summary>Whatever a table gives is an item that can be given.</summary>
internal static class AwardRules
{
    /// <summary>
    /// Only what is given is looked at here; prices and conditions in the same rows are left to
    /// other rules.
    /// </summary>
    public static void Look(Inspection c)
    {
        var t = c.Tables;
        // The three lists of the constants share one place, so a mistake in FristGift or
        // initialResources is also shown at giftReward.
        var constants = c.At(t._commonConfig, "giftReward");
        constants.Awards([.. t.GetCommonParam().giftReward, .. t.GetCommonParam().FristGift, .. t.GetCommonParam().initialResources]);

        // Tables of the same class are gathered in one array and share a rule, so a rule added in
        // the loop holds for all four kinds of stages.
        foreach (var stages in new[] { t._stageConfig, t._dailyStageConfig, t._boxStageConfig, t._SeasonStageConfig })
            c.Each(stages, (row, at) =>
            {
                // The awards for the three difficulties are joined with the pass award, so an
                // unknown item in any of them is found.
                at.Awards([.. row.passAward, .. row.difficulityAward_1, .. row.difficulityAward_2, .. row.difficulityAward_3]);
                // Half of a single item can't be paid: an award of 2 leaves 1 after a defeat, but
                // 1 would leave half a piece. Only the pass award is held to this, not the awards
                // for difficulty. An empty list passes.
                at.Need(row.passAward.TrueForAll(award => award.number != 1), "a defeat pays half of the award, so each count is 2 or more");
            });
        // The box stages have rewards of another class, so they can't join this array and get a
        // call of their own.
        foreach (var boxes in new[] { t._stageRewardConfig, t._dailyStageRewardConfig })
            c.Each(boxes, (row, at) => at.Awards(row.passAward));
        c.Each(t._boxStageRewardConfig, (row, at) => at.Awards(row.passAward));
        c.Each(t._levelConfig, (row, at) => at.Awards(row.passAward));
        // These rows hold one id and one count in plain fields, which is why Award is used and not
        // Awards.
        c.Each(t._skillCollectConfig, (row, at) => at.Award(row.rewardItemId, row.rewardItemNum));

        // The old and the new seven-day tables come in pairs of the same class, for rewards,
        // targets and tasks alike.
        foreach (var rewards in new[] { t._sevenRewardConfig, t._SevenNewRewardConfig })
            c.Each(rewards, (row, at) => at.Awards(row.awardList));
        foreach (var targets in new[] { t._SevenTargetConfig, t._SevenNewTargetConfig })
            c.Each(targets, (row, at) => at.Awards(row.awardList));
        foreach (var tasks in new[] { t._sevenTaskConfig, t._SevenNewTaskConfig })
            c.Each(tasks, (row, at) => at.Award(row.itemId, row.itemNum));
        c.Each(t._dailyRewardConfig, (row, at) => at.Awards(row.awardList));
        // The row has a single award object; the brackets make it a list of one, so that it passes
        // through the same check as longer lists.
        c.Each(t._achievementConfig, (row, at) => at.Awards([row.award]));
        c.Each(t._activityTaskConfig, (row, at) => at.Award(row.awardItemId, row.awardItemNum));
        c.Each(t._signInConfig, (row, at) => at.Awards(row.awardList));

        c.Each(t._payConfig, (row, at) => at.Awards(row.awardList));
        c.Each(t._InvestConfig, (row, at) => at.Awards(row.awardList));
        // The three tracks of a level are checked together, so a finding here may concern the
        // free, silver or gold one.
        c.Each(t._foundationConfig, (row, at) => at.Awards([row.freeAward, row.silverAward, row.goldAward]));
        c.Each(t._giftConfig, (row, at) => at.Awards(row.awardList));
        c.Each(t._firstGiftConfig, (row, at) => at.Awards(row.awardList));
        c.Each(t._DaysGiftConfig, (row, at) => at.Awards(row.awardList));
        c.Each(t._timeGiftConfig, (row, at) => at.Awards(row.awardList));
        c.Each(t._stageGiftConfig, (row, at) => at.Awards(row.awardList));
        c.Each(t._activityGiftConfig, (row, at) => at.Awards(row.awardList));
        // Only the item received is checked as an award, not what is handed over for it.
        c.Each(t._activityExchangeConfig, (row, at) => at.Award(row.targetItemId, row.targetItemNum));
        c.Each(t._SevenNewPayConfig, (row, at) => at.Awards(row.awardList));
        // Both lists of the pass are joined, so the paid one is checked as strictly as the free
        // one.
        c.Each(t._PassConfig, (row, at) => at.Awards([.. row.freeList, .. row.goldList]));

        // Each prize of a raffle is a row of its own here, so its item and count are checked one
        // by one.
        c.Each(t._RaffleConfig, (row, at) => at.Award(row.itemId, row.itemNum));
        c.Each(t._GeneralRaffleRewardConfig, (row, at) => at.Awards(row.awardList));
        c.Each(t._GeneralRaffleShopConfig, (row, at) => at.Awards(row.awardList));
        c.Each(t._GeneralRaffleTaskConfig, (row, at) => at.Awards([row.award]));
        c.Each(t._HundredRaffleConfig, (row, at) => at.Awards([row.award]));
        c.Each(t._HundredRewardConfig, (row, at) => at.Awards(row.awardList));
        c.Each(t._NewRaffleConfig, (row, at) => at.Awards([row.award]));
        c.Each(t._NewRaffleTaskConfig, (row, at) => at.Awards(row.awardList));
        c.Each(t._CallShopConfig, (row, at) => at.Awards(row.awardList));
        // The card gives one award at once and one each day, and both must be things that can be
        // given.
        c.Each(t._CallVipConfig, (row, at) => at.Awards([row.awardNow, row.awardDay]));

        c.Each(t._SeasonRewardConfig, (row, at) => at.Awards(row.awardList));
        c.Each(t._SeasonRoundRewardConfig, (row, at) => at.Awards(row.awardList));
        c.Each(t._SeasonShopConfig, (row, at) => at.Awards(row.awardList));
        c.Each(t._SeasonTaskConfig, (row, at) => at.Awards(row.awardList));
    }
}
