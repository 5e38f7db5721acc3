/*
 * Keeps a record for each event raffle, keyed by raffle id, and carries it forward between loads.
 * Begin sets up the record of a round and Reload asks for its two halves, the tasks and the rest,
 * which arrive separately and are checked against the round. Draws, claims, purchases and task
 * counts are then applied here without loading again. Changes end in TellChange, which reaches the
 * open windows and the menu's red points.
 */
namespace Tovik.Game;

/// <summary>The event raffles, as the server last told them, with what was done since.</summary>
public sealed partial class GeneralRaffleDataMgr : IActivity, ITaskCounter, IBuyer
{
    /// <summary>
    /// The order matters: it decides which running raffle belongs to which menu button.
    /// </summary>
    private readonly OrderedDictionary<int, GeneralRaffleRecord> grRecordDic = [];

    /// <summary>A raffle was loaded, or something in it has changed.</summary>
    public event Action? OnGeneralRaffleRefreshAction;

    public static GeneralRaffleDataMgr Instance => Mirror.Of<GeneralRaffleDataMgr>();

    ActivityKind IActivity.Kind => ActivityKind.EventRaffle;

    private static ConfigAssetsMgr Tables => ConfigAssetsMgr.Instance;

    /// <summary>The raffle of one of the menu's buttons; 0 when fewer run.</summary>
    public int GetActivityRaffleIdById(int dicId)
    {
        // The place is counted down only by raffles that run. If 7 has ended and 8 and 9 run,
        // place 0 gives 8, place 1 gives 9 and place 2 gives 0.
        foreach (var record in grRecordDic.Values)
            if (record.IsRunning && dicId-- == 0)
                return record.raffleId;
        return 0;
    }

    public GeneralRaffleRecord? GetGeneralRaffleRecord(int raffleId) => grRecordDic.GetValueOrDefault(raffleId);

    public int GetRaffleScoreNum(int raffleId) => GetGeneralRaffleRecord(raffleId)?.scoreNum ?? 0;

    public bool CheckRaffleScoreAwardState(int raffleId, int scoreId) => GetGeneralRaffleRecord(raffleId)?.scoreAwardList.Contains(scoreId) == true;

    /// <summary>None for a raffle that isn't loaded.</summary>
    public RaffleTaskRecord? GetRaffleTaskRecord(int raffleId, int missionId)
    {
        if (GetGeneralRaffleRecord(raffleId) is not { } record)
            return null;
        // A missing mission is stored, not just returned, because later counts raise only missions
        // found in taskDic. No change is told for it.
        return record.taskDic.TryGetValue(missionId, out var task) ? task : record.taskDic[missionId] = new() { taskId = missionId };
    }

    public int GetRaffleShopBuyNumber(int raffleId, int shopId) => GetGeneralRaffleRecord(raffleId)?.shopDic.GetValueOrDefault(shopId) ?? 0;

    /// <summary>Fetches a raffle again.</summary>
    public Request Reload(int raffleId)
    {
        // The raffle must have a record, as the indexer throws without one. The round is kept so
        // that the replies can be matched to it.
        var round = grRecordDic[raffleId].index;
        ServerSystem.GeneralRaffleTaskData(round).Load(reply => LoadingRaffleTaskData(reply, raffleId, round));
        // The returned request covers only this half; the tasks may come before or after it.
        return ServerSystem.GeneralRaffleDataByRound(round).Load(reply => LoadingRaffleNormalData(reply, raffleId, round));
    }

    public void LoadingRaffleNormalData(EventRaffleReply reply, int raffleId, int index)
    {
        // A late reply for a round that has since been replaced is dropped, so it can't overwrite
        // the new one.
        if (grRecordDic.GetValueOrDefault(raffleId) is not { } record || record.index != index)
            return;
        (record.totalNum, record.scoreNum, record.scoreAwardList) = (reply.pickedTimes, reply.score, [.. reply.receiveScoreList]);
        // Goods for a video come with a flag, the others with a number. Both become a count here,
        // a received one being 1, so that shop and red points can compare it with buyNum.
        record.shopDic = reply.receiveList.ToDictionary(goods => goods.id,
            goods => Tables._GeneralRaffleShopConfig.GetInfo(raffleId, goods.id) is { payType: GeneralRaffleShopInfo.ForVideo } ? goods.receive ? 1 : 0 : goods.num);
        TellChange();
    }

    public void LoadingRaffleTaskData(EventRaffleTasksReply reply, int raffleId, int index)
    {
        if (grRecordDic.GetValueOrDefault(raffleId) is not { } record || record.index != index)
            return;
        // The whole dictionary is replaced, so a RaffleTaskRecord fetched earlier no longer
        // follows the changes and must be asked for again.
        record.taskDic = reply.items.ToDictionary(task => task.mission, task => new RaffleTaskRecord { taskId = task.mission, curValue = task.currentValue, pickedList = [.. task.pickedList] });
        TellChange();
    }

    public void OnRaffleClick(int raffleId, int num)
    {
        if (GetGeneralRaffleRecord(raffleId) is not { } record)
            return;
        // The total of draws and the mission that counts draws advance together; a mission not in
        // taskDic is left out.
        record.totalNum += num;
        if (record.taskDic.TryGetValue(GeneralRaffleTaskInfo.Draws, out var task))
            task.curValue += num;
        TellChange();
    }

    /// <summary>A step of a mission was claimed; that raises the score.</summary>
    public void GetRaffleTaskReward(int raffleId, int missionId, int unitId)
    {
        if (GetGeneralRaffleRecord(raffleId) is not { } record)
            return;
        if (record.taskDic.TryGetValue(missionId, out var task))
            task.pickedList.Add(unitId);
        // A step without a row in the table adds nothing to the score.
        record.scoreNum += Tables._GeneralRaffleTaskConfig.GetInfo(raffleId, missionId, unitId)?.integralNum ?? 0;
        TellChange();
    }

    public void RefreshRaffleTaskRecord(int missionId, int num)
    {
        // One deed counts in each raffle that has the mission.
        foreach (var record in grRecordDic.Values)
            if (record.taskDic.TryGetValue(missionId, out var task))
            {
                task.curValue += num;
                // The loop is still walking grRecordDic, so a listener must not add a raffle.
                TellChange();
            }
    }

    public void GetRaffleScoreReward(int raffleId, int rewardId)
    {
        if (GetGeneralRaffleRecord(raffleId) is not { } record)
            return;
        if (!record.scoreAwardList.Contains(rewardId))
            record.scoreAwardList.Add(rewardId);
        TellChange();
    }

    public void BuyRaffleGift(int raffleId, int shopId)
    {
        if (GetGeneralRaffleRecord(raffleId) is not { } record)
            return;
        record.shopDic[shopId] = record.shopDic.GetValueOrDefault(shopId) + 1;
        TellChange();
    }

    /// <summary>A round that comes again begins anew.</summary>
    void IActivity.Begin(ActivityEntry run)
    {
        // A missing record gives null, which also differs from the index, so a new raffle and a
        // new round take the same way. The same round keeps its record until the replies come.
        if (grRecordDic.GetValueOrDefault(run.activeId)?.index != run.index)
            grRecordDic[run.activeId] = new() { raffleId = run.activeId, index = run.index };
        // Must follow the line above, since Reload reads the round from the record.
        Reload(run.activeId);
    }

    void ITaskCounter.Count(TaskList list, int number, int num)
    {
        if (list == TaskList.EventRaffle)
            RefreshRaffleTaskRecord(number, num);
    }

    void IBuyer.Bought(PayInfo product, OrderPush order)
    {
        // For goods sold for money the price column holds the product's id, and that is how an
        // order finds its goods.
        foreach (var goods in Tables._GeneralRaffleShopConfig.lists)
            if (goods.payType == GeneralRaffleShopInfo.ForMoney && goods.price == product.id)
                BuyRaffleGift(goods.raffleSeriesId, goods.unitId);
    }

    private void TellChange()
    {
        OnGeneralRaffleRefreshAction.Raise();
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
    }
}
