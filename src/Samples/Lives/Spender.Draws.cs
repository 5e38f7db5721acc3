/*
 * Plays the hundred-draw machine, the plain raffle, the ticket train and the running star raffles,
 * in the order that TryHisLuck sets. The longer ones share a pattern: claim what may bring
 * tickets, spend the tickets, then take the boxes that the draws have earned. State is asked of
 * the server anew wherever draws may have changed it, so the order of the steps matters.
 */
namespace Tovik.Samples;

// Luck: every free draw, and whatever tickets and coins he has. He never pays diamonds for one.
public sealed partial class Spender
{
    private const int RaffleTicket = 17;

    private void TryHisLuck()
    {
        TurnTheCrank();
        Do(Op.Raffle_Run, new { type = 0 });
        RideTheTrain();
        // The festivals and the pass are found in this same list, so a run counts as a raffle only
        // if its activeId has a row in the raffle table.
        foreach (var run in me.Ask<ActivitiesReply>(Op.GeneralRaffleActivityData).activeList)
            if (tables._GeneralRaffleConfig.GetInfo(run.activeId) is { } raffle)
                DrawStars(raffle, run.index);
    }

    private void TurnTheCrank()
    {
        var machine = me.Ask<HundredDrawReply>(Op.HundredRaffleData);
        // The sign-in day is the one after those already picked: with three picked he asks for day
        // 4.
        if (!machine.picked)
            Do(Op.HundredSignInReward, new { day = machine.pickedList.Count + 1 });
        // Tens go first and singles use up the rest: 23 tickets, at one a draw, go as 10, 10, 1,
        // 1, 1.
        Repeat(() => Do(Op.HundredRaffleTicket, new { times = 10 }) || Do(Op.HundredRaffleTicket, new { times = 1 }));
        // The first reply is stale after the draws; milestones need the new count.
        machine = me.Ask<HundredDrawReply>(Op.HundredRaffleData);
        foreach (var box in tables._HundredRewardConfig.GetInfoList(HundredRewardInfo.Milestone).Where(box => box.value <= machine.times && !machine.timesPicked.Contains(box.value)))
            Do(Op.HundredBoxReward, new { times = box.value });
    }

    private void RideTheTrain()
    {
        var train = me.Ask<TicketRaffleReply>(Op.GetNewRaffleData).item;
        if (train.finish == 1 || train.nowTime == train.endTime)
            return;
        // Tickets are spent inside the loop, so whatever the draws after class 1 add to the tasks
        // of class 2 is in the progress asked for next.
        foreach (var taskClass in (int[])[1, 2])
        {
            foreach (var task in me.Ask<TicketTasksReply>(Op.GetNewRaffleTaskData, new { taskClass }).items)
                foreach (var row in tables._NewRaffleTaskConfig.GetInfoList(task.taskType).Where(row => row.value <= task.currentValue && !task.picked.Contains(row.index)))
                    Do(Op.GetNewRaffleTaskReward, new { taskId = row.index });
            Repeat(() => me.Held(RaffleTicket) > 0 && Do(Op.NewRaffleTicketReward, new { times = 1, type = 1 }));
        }
    }

    /// <summary>
    /// The round names the raffle to the server, the series finds its rows in the tables. Goods and
    /// tasks come before the draws, so that keys they bring are used on the same visit.
    /// </summary>
    private void DrawStars(GeneralRaffleInfo raffle, int round)
    {
        foreach (var goods in tables._GeneralRaffleShopConfig.GetInfoList(raffle.raffleSeriesId).Where(goods => goods.payType == GeneralRaffleShopInfo.ForVideo))
            Do(Op.GetGeneralRaffleShopAward, new { round, goodsId = goods.unitId });
        foreach (var task in me.Ask<EventRaffleTasksReply>(Op.GeneralRaffleTaskData, new { round }).items)
            foreach (var step in tables._GeneralRaffleTaskConfig.GetInfoList(raffle.raffleSeriesId, task.mission).Where(step => step.targetValue <= task.currentValue && !task.pickedList.Contains(step.unitId)))
                Do(Op.GetGeneralRaffleTaskReward, new { round, task.mission, taskId = step.unitId });
        Repeat(() => me.Held(raffle.keyId) > 0 && Do(Op.GeneralRaffleTicket, new { round, times = 1 }));
        // Asked only after the draws, so that their score counts towards the rewards.
        var state = me.Ask<EventRaffleReply>(Op.GeneralRaffleDataByRound, new { round });
        foreach (var reward in tables._GeneralRaffleRewardConfig.GetInfoList(raffle.raffleSeriesId).Where(reward => reward.targetValue <= state.score && !state.receiveScoreList.Contains(reward.unitId)))
            Do(Op.GetGeneralRaffleScoreReward, new { round, rewardId = reward.unitId });
    }
}
