namespace Tovik.Game;

// The limited event: its tasks earn points, the points buy goods, and gifts cost money.
public sealed partial class ShopDataMgr : ITaskCounter
{
    private readonly Dictionary<int, ActivityTaskData> activityTaskDic = [];
    private readonly Dictionary<int, ActivitySecoreData> activityScoreDic = [];
    private DateTime activityTaskEnd;
    private DateTime activityScoreEnd;

    /// <summary>Null until the gifts have come: until then the save tells what was left when they last came.</summary>
    private DateTime? activityGiftEnd;

    /// <summary>The points that the player has.</summary>
    public int activitySecore;

    /// <summary>A list has come, or something has changed.</summary>
    public event Action? OnActivityChange;

    /// <summary>Seconds in which the gifts are sold; -1 for a player who has never seen any.</summary>
    public int GetActivitySeconds => activityGiftEnd is { } end ? Left(end) : AppData.Instance.activityCD;

    /// <summary>In universal time, like the other ends.</summary>
    public DateTime ActivityScoreEnd => activityScoreEnd;

    private static List<int> ActivityGifts => AppData.Instance.activityGiftDataList;

    public void LoadingActivityData(EventTasksReply reply)
    {
        activityTaskDic.Clear();
        foreach (var task in reply.tasks)
            activityTaskDic[task.taskId] = new() { taskId = task.taskId, state = task.state, curValue = task.currentValue };
        (activityTaskEnd, activitySecore) = (EndIn(reply.continueSeconds), reply.activeTaskRate);
        TellActivity();
    }

    public void LoadingActivitySecoreData(EventGoodsReply reply)
    {
        activityScoreDic.Clear();
        foreach (var goods in reply.exchangeList)
            activityScoreDic[goods.index] = new() { index = goods.index, buyNum = goods.buyCnt, state = goods.state };
        (activityScoreEnd, activitySecore) = (EndIn(reply.continueSeconds), reply.activeTaskRate);
        TellActivity();
    }

    public void LoadingActivityGiftData(EventGiftsReply reply)
    {
        activityGiftEnd = EndIn(reply.continueSeconds);
        (AppData.Instance.activityGiftDataList, AppData.Instance.activityCD) = ([.. reply.buyList], reply.continueSeconds);
        AppData.SaveData();
        TellActivity();
    }

    public bool IsCheckActivityGiftBuy(int payId) => ActivityGifts.Contains(payId);

    public void BuyActivityGift(int payId)
    {
        if (!ActivityGifts.Contains(payId))
            ActivityGifts.Add(payId);
        AppData.SaveData();
        TellActivity();
    }

    /// <summary>The event is on, and there is still something to offer.</summary>
    public bool IsCheckActivityGiftShow() => GetActivitySeconds > 0 && IsActivityGiftRedPoint();

    /// <summary>The event has anything to offer or to claim.</summary>
    public bool IsActivityRedPoint() => IsCheckActivityGiftShow() || IsActivityTaskRedPoint() || IsActivityExchangeRedPoint();

    public bool IsActivityGiftRedPoint()
    {
        foreach (var gift in Tables._activityGiftConfig.lists)
            if (!ActivityGifts.Contains(gift.id))
                return true;
        return false;
    }

    public ActivityTaskData GetActivityTaskData(int index) => activityTaskDic.GetValueOrDefault(index) ?? new() { taskId = index };

    public void RefreshActivityTaskData(int taskType, int num)
    {
        foreach (var row in Tables._activityTaskConfig.lists)
        {
            if (row.taskType != taskType || activityTaskDic.GetValueOrDefault(row.id) is not { } task)
                continue;
            task.curValue += num;
            if (task.state == TaskState.Running && task.curValue >= row.value)
                task.state = TaskState.Done;
        }
    }

    public void AddActivitySecore(int num) => activitySecore = Balances.Add(activitySecore, num);

    /// <summary>The server has accepted the claim of a task; the points came with its answer.</summary>
    public void GetActivityTaskAward(int index)
    {
        activityTaskDic.GetValueOrDefault(index)?.state = TaskState.Claimed;
        TellActivity();
    }

    public int GetActivityTaskTimes() => Left(activityTaskEnd);

    public int GetActivitySecoreNum() => activitySecore;

    public bool IsActivityTaskRedPoint()
    {
        if (GetActivityTaskTimes() > 0)
            foreach (var task in activityTaskDic.Values)
                if (task.state == TaskState.Done)
                    return true;
        return false;
    }

    public ActivitySecoreData GetActivitySecoreExchangeData(int index) => activityScoreDic.GetValueOrDefault(index) ?? new() { index = index };

    /// <summary>How often he can have it yet. Shards of a skin that he has are of no use to him.</summary>
    public int LeftOf(ActivityExchangeInfo row) =>
        PlayerDataMgr.Instance.HasSkinOf(row.targetItemId) ? 0 : Math.Max(0, row.exchangeLimit - GetActivitySecoreExchangeData(row.id).buyNum);

    /// <summary>The server has sold some goods; their price was booked with its answer.</summary>
    public void ToActivitySecoreExchange(int index)
    {
        if (activityScoreDic.GetValueOrDefault(index) is { } goods && ++goods.buyNum >= Tables._activityExchangeConfig[index].exchangeLimit)
            goods.state = EventGoodsEntry.SoldOut;
        TellActivity();
    }

    public int GetActivitySecoreExchangeTime() => Left(activityScoreEnd);

    public bool IsActivityExchangeRedPoint()
    {
        foreach (var goods in activityScoreDic.Values)
            if (Tables._activityExchangeConfig.GetInfo(goods.index) is { } row && activitySecore >= row.payItemNum && LeftOf(row) > 0)
                return true;
        return false;
    }

    void ITaskCounter.Count(TaskList list, int number, int num)
    {
        if (list == TaskList.Activity)
            RefreshActivityTaskData(number, num);
    }

    private static DateTime EndIn(int seconds) => World.Current.Clock.Utc().AddSeconds(seconds);

    private static int Left(DateTime end) => (int)Math.Clamp(Math.Ceiling((end - World.Current.Clock.Utc()).TotalSeconds), 0, int.MaxValue);

    private void TellActivity()
    {
        OnActivityChange.Raise();
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
    }
}
