namespace Tovik.Server;

/// <summary>Passes: the points of daily tasks raise their levels, and each level has a free gift and a golden one.</summary>
public sealed class Passes : IScheduled, IDaily, ICounting, ISeller, IStanding
{
    /// <summary>The last run of each pass.</summary>
    [Passing]
    public List<PassRun> runs = [];

    /// <summary>Paid after the end, and so for the next run.</summary>
    public List<int> paidAhead = [];

    public ActivityKind Kind => ActivityKind.Pass;

    public void Begin(Turn turn, ActivityRun run)
    {
        runs.RemoveAll(last => last.activityId == run.ActivityId);
        runs.Add(PassRun.Begin(turn, run));
        Resume(turn, run);
    }

    /// <summary>One that ends before its time was paid on a wrong date, or the date is wrong now. Either way it counts for the run that is on as well.</summary>
    public void End(Turn turn, int index)
    {
        paidAhead.AddRange(runs.Where(run => run.paid > 0 && run.IsOn(turn)).Select(run => run.paid));
        foreach (var run in runs.Where(run => !run.IsOn(turn)))
            run.SendUnclaimed(turn);
    }

    /// <summary>One that has ended while the clock was behind has brought its golden gifts, so it counts for no other.</summary>
    public void NewDay(Turn turn, Day last) => turn.Of<Bygones>().Revisit(this, index =>
    {
        if (runs.Find(run => run.index == index && !run.IsOn(turn) && run.ends > turn.StartOf(last)) is { } ended && ended.SendUnclaimed(turn))
            paidAhead.Remove(ended.paid);
    });

    public void Resume(Turn turn, ActivityRun run)
    {
        foreach (var offer in turn.Tables._PassPayConfig.GetInfoList(run.ActivityId).Where(offer => paidAhead.Remove(offer.payId)))
            if (!runs[^1].isGold)
                runs[^1].Buy(turn, offer);
    }

    public void Reschedule(Turn turn)
    {
        foreach (var run in runs)
            run.ends = turn.Of<Schedule>().Find(turn, run.index)?.Ends ?? run.ends;
    }

    public void Count(Turn turn, Enums.TaskOverAllType what, int number)
    {
        if (what != Enums.TaskOverAllType.DailyTaskScore)
            return;
        foreach (var run in runs.Where(run => run.IsOn(turn)))
            run.Add(turn, number);
    }

    public bool HasGoldPass(Turn turn) => runs.Exists(run => run.isGold && run.IsOn(turn));

    [Operation(Op.GetPassData)]
    public PassReply Tell(Turn turn, int stage) => Find(turn, stage).Tell();

    [Operation(Op.GetPassReward)]
    public ItemsReply Claim(Turn turn, int level, int type, int stage)
    {
        var run = Find(turn, stage);
        turn.Need(type is PassRun.FreeTrack or PassRun.GoldTrack or PassRun.Boxes, Code.NotUnderstood);
        turn.Need(level >= 1 && level <= run.Reached(turn, type), Code.ConditionNotMet);
        return new(turn.Ledger.Grant(run.Take(turn, type, level) ?? throw new Refusal(Code.AlreadyTaken)));
    }

    /// <summary>Buys what is missing to the next level.</summary>
    [Operation(Op.PassLevelUp)]
    public PaidReply LevelUp(Turn turn, int stage)
    {
        var run = Find(turn, stage);
        turn.Need(run.level < turn.Tables._PassConfig.GetMaxLevel(PassInfo.Level), Code.ConditionNotMet);
        var paid = turn.Ledger.Pay(Ledger.Diamond, turn.Constants.PassLevelPrice(run.points));
        (run.level, run.points) = (run.level + 1, 0);
        return new([paid]);
    }

    public bool IsOwned(Turn turn, PayInfo product) => OfferOf(turn, product) is { } offer &&
        (Current(turn, offer) is { } run ? run.isGold : turn.Tables._PassPayConfig.GetInfoList(offer.activityId).Exists(other => paidAhead.Contains(other.payId)));

    public void Allow(Turn turn, PayInfo product)
    {
        if (OfferOf(turn, product) is { } offer)
            turn.Need(Current(turn, offer) != null, Code.Over);
    }

    public void GiveOut(Turn turn, PayInfo product, List<Item> items)
    {
        if (OfferOf(turn, product) is not { } offer)
            return;
        if (Current(turn, offer) is { } run)
            run.Buy(turn, offer);
        else
            paidAhead.Add(product.id);
    }

    private static PassPayInfo? OfferOf(Turn turn, PayInfo product) => turn.Tables._PassPayConfig.Rows.FirstOrDefault(offer => offer.payId == product.id);

    private PassRun Find(Turn turn, int index) => runs.Find(run => run.index == index && run.IsOn(turn)) ?? throw new Refusal(Code.UnknownId);

    private PassRun? Current(Turn turn, PassPayInfo offer) => runs.Find(run => run.activityId == offer.activityId && run.IsOn(turn));
}
