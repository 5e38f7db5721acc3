/*
 * Keeps the player's rounds, one for each raffle, and leads requests, schedule events and
 * purchases to the right one. Requests name a round by its index. Looking needs only Find, so it
 * works after the end; drawing, claiming and buying go through Running, which refuses a round that
 * is over. Purchases for money come in as products instead: Allow checks them, and GiveOut counts
 * them.
 */
namespace Tovik.Server;

/// <summary>The event raffles. The last round of each can still be looked at.</summary>
public sealed class EventRaffles : IScheduled, IDaily, ISeller
{
    [Passing]
    public List<EventRaffleRun> runs = [];

    public ActivityKind Kind => ActivityKind.EventRaffle;

    public void Begin(Turn turn, ActivityRun run)
    {
        // Only the earlier round of the same raffle makes way, so rounds of different raffles
        // stand side by side.
        runs.RemoveAll(last => last.raffleId == run.ActivityId);
        runs.Add(EventRaffleRun.Begin(turn, run));
    }

    /// <summary>
    /// Here and in the next two methods, an index without a round is passed over in silence.
    /// </summary>
    public void End(Turn turn, int index) => runs.Find(run => run.index == index)?.tally.End(turn, TaskList.EventRaffle);

    public void SendUnclaimed(Turn turn, int index) => runs.Find(run => run.index == index)?.SendUnclaimed(turn);

    public void Resume(Turn turn, ActivityRun run) => runs.Find(own => own.index == run.Index)?.tally.Resume(turn, TaskList.EventRaffle);

    public void Reschedule(Turn turn)
    {
        foreach (var run in runs)
            run.ends = turn.Of<Schedule>().Find(turn, run.index)?.Ends ?? run.ends;
    }

    public void NewDay(Turn turn, Day last)
    {
        foreach (var run in runs)
            run.NewDay(turn);
    }

    [Operation(Op.GeneralRaffleDataByRound)]
    public EventRaffleReply Tell(Turn turn, int round)
    {
        var run = Find(round);
        // Goods are told with how often they were bought and whether that was at least once.
        // Bought daily goods therefore show as unbought again after NewDay.
        return new(run.draws, run.score, run.rewards,
            [.. turn.Tables._GeneralRaffleShopConfig.GetInfoList(run.raffleId).Select(goods => new EventRaffleGoods(goods.unitId, run.BoughtOf(goods), run.BoughtOf(goods) > 0))]);
    }

    [Operation(Op.GeneralRaffleTaskData)]
    public EventRaffleTasksReply Missions(Turn turn, int round)
    {
        var run = Find(round);
        return new([.. turn.Tables._GeneralRaffleTaskConfig.GetTaskMissionIdList(run.raffleId)
            .Select(mission => new EventRaffleMission(mission, run.DoneOf(turn, mission), run.StepsOf(mission)))]);
    }

    [Operation(Op.GeneralRaffleTicket)]
    public ItemsReply Draw(Turn turn, int round, int times)
    {
        // Checked before the round is sought, so a wrong number of draws is NotUnderstood even for
        // an unknown round.
        turn.Need(times is 1 or 10, Code.NotUnderstood);
        return Running(turn, round).Draw(turn, times);
    }

    [Operation(Op.GetGeneralRaffleScoreReward)]
    public ItemsReply ClaimReward(Turn turn, int round, int rewardId) => new(Running(turn, round).ClaimReward(turn, rewardId));

    [Operation(Op.GetGeneralRaffleTaskReward)]
    public ItemsReply ClaimStep(Turn turn, int round, int mission, int taskId) => new(Running(turn, round).ClaimStep(turn, mission, taskId));

    [Operation(Op.GetGeneralRaffleShopAward)]
    public ItemsReply Buy(Turn turn, int round, int goodsId) => Running(turn, round).Buy(turn, goodsId);

    public void Allow(Turn turn, PayInfo product)
    {
        // A product that belongs to no event raffle is let through without a word, as it is no
        // concern of this seller.
        if (GoodsOf(turn, product) is not { } goods)
            return;
        // The raffle must have a round that still runs, and the goods must be below their limit.
        var run = runs.Find(run => run.raffleId == goods.raffleSeriesId && !run.IsOver(turn)) ?? throw new Refusal(Code.Over);
        turn.Need(run.BoughtOf(goods) < goods.buyNum, Code.AlreadyTaken);
    }

    public void GiveOut(Turn turn, PayInfo product, List<Item> items)
    {
        // Neither the end nor the limit is tested here, so a purchase given out after the round's
        // end is still counted.
        if (GoodsOf(turn, product) is { } goods)
            runs.Find(run => run.raffleId == goods.raffleSeriesId)?.Bought(goods);
    }

    private static GeneralRaffleShopInfo? GoodsOf(Turn turn, PayInfo product) =>
        turn.Tables._GeneralRaffleShopConfig.Rows.FirstOrDefault(goods => goods.payType == GeneralRaffleShopInfo.ForMoney && goods.price == product.id);

    private EventRaffleRun Find(int round) => runs.Find(run => run.index == round) ?? throw new Refusal(Code.UnknownId);

    private EventRaffleRun Running(Turn turn, int round)
    {
        var run = Find(round);
        turn.Need(!run.IsOver(turn), Code.Over);
        return run;
    }
}
