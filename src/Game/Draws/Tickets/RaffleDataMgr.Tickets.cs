/*
 * Keeps the player's state in the ticket raffle: the record of rounds and tickets, the progress of
 * the tasks and the packs bought. Loads bring in what the server tells; between them, draws,
 * claims and purchases are booked here, so the views can follow without a new load. Views read the
 * state through this class and refresh on OnNewRaffleRefreshAction.
 */
namespace Tovik.Game;

// The ticket raffle.
public sealed partial class RaffleDataMgr
{
    public const int Ticket = 17;
    public const int FirstPack = 611;
    public const int LastPack = 616;

    public NewRaffleRecord newRafRecord = new();

    private readonly Dictionary<int, RaffleTaskRecord> rtrDic = [];
    private Dictionary<int, int> buyDic = [];

    /// <summary>Something has changed that one of its pages may show.</summary>
    public event Action? OnNewRaffleRefreshAction;

    public bool IsNewRaffleOpen => newRafRecord.endTime > World.Current.Clock.Utc();

    /// <summary>The prizes come at once, without the light.</summary>
    public bool GetIsJumpRaffleAnimation
    {
        get => AppData.Instance.isJumpRaffleAnimation;
        set => AppData.Instance.isJumpRaffleAnimation = value;
    }

    public void LoadingNewRaffleData(TicketRaffleReply reply)
    {
        var raffle = reply.item;
        // Adds the time left by the server's clock to the device's: with two hours left and the
        // device at 10:05, the end is 12:05, even if the clocks differ. The record is replaced
        // whole, so a reference kept from before goes stale.
        newRafRecord = new()
        {
            endTime = World.Current.Clock.Utc() + Common.GetTwoTimeSpan(raffle.nowTime, raffle.endTime),
            ticketNum = raffle.curTicketNum,
            totalRaffleNum = raffle.pickedTimes,
            curRoundId = raffle.page,
            getDic = new(raffle.picked),
            isFinish = raffle.finish == 1,
        };
        TellChange();
    }

    public void LaodingNewRaffleBuyData(TicketPacksReply reply)
    {
        buyDic = new(reply.items);
        TellChange();
    }

    /// <summary>One page of the tasks; those of the other stay.</summary>
    public void LaodingNewRaffleTaskData(TicketTasksReply reply)
    {
        // The reply's taskType is used as the task's id here, whereas in the table taskType is the
        // page.
        foreach (var task in reply.items)
            rtrDic[task.taskType] = new() { taskId = task.taskType, curValue = task.currentValue, pickedList = [.. task.picked] };
        TellChange();
    }

    public int GetCurRaffleTimes(int unitIndex) => newRafRecord.getDic.GetValueOrDefault(unitIndex);

    public int GetCurRoundRaffleNum() => newRafRecord.getDic.Values.Sum();

    /// <summary>Books a draw. Its tickets were charged with the answer. The jackpot comes last, and opens the next round.</summary>
    public void ClickRaffle_Ticket(List<int> fList)
    {
        newRafRecord.totalRaffleNum += fList.Count;
        // With picks 3, 3 and 8, where 8 is the jackpot, cell 3 is counted twice and then the
        // round ends. The jackpot enters totalRaffleNum but not getDic.
        foreach (var cell in fList)
        {
            if (Tables._NewRaffleConfig.GetInfo(newRafRecord.curRoundId, cell) is { IsJackpot: true })
            {
                EndRound();
                break;
            }
            newRafRecord.getDic[cell] = GetCurRaffleTimes(cell) + 1;
        }
        TaskRecordControl.Instance.TaskStatistics(Enums.TaskOverAllType.RaffleNum, fList.Count);
        OnNewRaffleRefreshAction.Raise();
    }

    public void AddTicket(int num)
    {
        newRafRecord.ticketNum = Balances.Add(newRafRecord.ticketNum, num);
        OnNewRaffleRefreshAction.Raise();
    }

    /// <summary>
    /// Stores the empty record that it makes for an unknown task, so that RefreshRaffleReward,
    /// which skips ids without a record, finds it later.
    /// </summary>
    public RaffleTaskRecord GetRaffleTaskRecord(int taskId) => rtrDic.TryGetValue(taskId, out var record) ? record : rtrDic[taskId] = new() { taskId = taskId };

    /// <summary>A row of a task was claimed.</summary>
    public void GetRaffleReward(int taskId, int index)
    {
        // A step is booked once: an unknown task or an index already claimed changes nothing and
        // raises no event.
        if (!rtrDic.TryGetValue(taskId, out var record) || record.pickedList.Contains(index))
            return;
        record.pickedList.Add(index);
        TellChange();
    }

    public void RefreshRaffleReward(int taskId, int num)
    {
        if (rtrDic.TryGetValue(taskId, out var record))
            record.curValue += num;
    }

    public int GetBuyGiftTimes(int payId) => buyDic.GetValueOrDefault(payId);

    public void BuyRaffleGift(int payId)
    {
        buyDic[payId] = GetBuyGiftTimes(payId) + 1;
        OnNewRaffleRefreshAction.Raise();
    }

    public bool CheckRaffleTicketRedPoint() => newRafRecord is { ticketNum: > 0, isFinish: false };

    /// <param name="taskType">The page.</param>
    public bool CheckRaffleTaskRedPoint(int taskType)
    {
        // One step is enough: its progress has reached the value and its index is not yet claimed.
        // Tasks without a record are passed over.
        foreach (var row in Tables._NewRaffleTaskConfig.lists)
            if (row.taskType == taskType && rtrDic.TryGetValue(row.taskId, out var record) && row.value <= record.curValue && !record.pickedList.Contains(row.index))
                return true;
        return false;
    }

    public bool CheckRaffleRedPoint() => IsNewRaffleOpen && (CheckRaffleTicketRedPoint() || CheckRaffleTaskRedPoint(1) || CheckRaffleTaskRedPoint(2));

    /// <summary>
    /// After the last round the id and the counts stay, and only isFinish is set. Otherwise the
    /// next round starts with 0 for each of its cells.
    /// </summary>
    private void EndRound()
    {
        if (newRafRecord.curRoundId >= Tables._NewRaffleConfig.GetMaxRoundIndex())
        {
            newRafRecord.isFinish = true;
            return;
        }
        newRafRecord.curRoundId++;
        newRafRecord.getDic = Tables._NewRaffleConfig.GetInfoList(newRafRecord.curRoundId).ToDictionary(cell => cell.unitIndex, _ => 0);
    }

    private void TellChange()
    {
        OnNewRaffleRefreshAction.Raise();
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
    }
}
