/*
 * Pays out the season's tasks and sells its goods, using progress and purchase counts that a new
 * day or week clears. Claim checks the progress of the chosen list and marks the task as it grants
 * the reward. Goods for coins or a video go through Buy, while those for money are checked in
 * Allow and counted in GiveOut. Both ways share NeedSold and Note, so the same limits hold.
 */
namespace Tovik.Server;

// Its tasks and its shop.
public sealed partial class Season : ISeller
{
    [Operation(Op.SeasonTaskData)]
    public SeasonTasksReply Tasks(Turn turn, int type)
    {
        var goals = GoalsOf(turn, type);
        // Progress is kept by mission but claims by task, so tasks of one mission share an entry
        // and its count.
        return new([.. turn.Tables._SeasonTaskConfig.GetInfoList(type).GroupBy(task => task.missionId)
            .Select(same => new SeasonTaskEntry(same.Key, goals.DoneOf(same.Key), [.. same.Select(task => task.taskId).Where(goals.claimed.Contains)]))]);
    }

    [Operation(Op.SeasonTaskReward)]
    public ItemsReply Claim(Turn turn, int mission, int taskId, int type)
    {
        var goals = GoalsOf(turn, type);
        var task = turn.Tables._SeasonTaskConfig.GetInfoList(type).Find(task => task.missionId == mission && task.taskId == taskId) ?? throw new Refusal(Code.UnknownId);
        turn.Need(!goals.claimed.Contains(taskId), Code.AlreadyTaken);
        turn.Need(goals.DoneOf(mission) >= task.value, Code.ConditionNotMet);
        goals.claimed.Add(taskId);
        return new(turn.Ledger.Grant(task.awardList));
    }

    [Operation(Op.SeasonActivityGift)]
    public SeasonGoodReply Buy(Turn turn, int index)
    {
        var good = turn.Tables._SeasonShopConfig.Rows.FirstOrDefault(good => good.index == index) ?? throw new Refusal(Code.UnknownId);
        turn.Need(good.payType != SeasonShopInfo.ForMoney, Code.ConditionNotMet);
        NeedSold(turn, good);
        List<Item> price = [];
        // Any payType other than money or coins counts as a watched video, and the price stays
        // empty.
        if (good.payType == SeasonShopInfo.ForCoins)
            price.Add(turn.Ledger.Pay(SeasonPrice.Coin, good.price));
        else
            turn.Count(Enums.TaskOverAllType.Video);
        Note(good);
        return new(turn.Ledger.Grant(good.awardList), price);
    }

    public void Allow(Turn turn, PayInfo product)
    {
        if (turn.Tables._SeasonShopConfig.SoldBy(product.id) is { } good)
            NeedSold(turn, good);
    }

    public void GiveOut(Turn turn, PayInfo product, List<Item> items)
    {
        if (turn.Tables._SeasonShopConfig.SoldBy(product.id) is { } good)
            Note(good);
    }

    private SeasonGoals GoalsOf(Turn turn, int type)
    {
        turn.Need(type is SeasonTaskInfo.Daily or SeasonTaskInfo.WholeSeason, Code.NotUnderstood);
        return type == SeasonTaskInfo.Daily ? today : whole;
    }

    private int BoughtOf(SeasonShopInfo good) => bought.GetValueOrDefault(good.index);

    private void NeedSold(Turn turn, SeasonShopInfo good)
    {
        NeedOpen(turn);
        turn.Need(league >= good.danLimit, Code.ConditionNotMet);
        // One avatar already owned is enough to refuse the whole good.
        turn.Need(!turn.Of<RoleCard>().Owned(turn).avatars.Intersect(good.awardList.Select(award => award.itemId)).Any(), Code.AlreadyTaken);
        // With a buyNum of 2, counts 0 and 1 pass and 2 is refused; NewDay clears the counts of
        // daily goods.
        turn.Need(BoughtOf(good) < good.buyNum, good.IsDaily ? Code.UsedUpToday : Code.AlreadyTaken);
    }

    private void Note(SeasonShopInfo good)
    {
        bought[good.index] = BoughtOf(good) + 1;
        // Add raises today's and the whole list's count together.
        Add(SeasonTaskInfo.Purchases, 1);
    }
}
