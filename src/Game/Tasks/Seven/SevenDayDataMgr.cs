namespace Tovik.Game;

/// <summary>The first week and the festivals, as the server last told them, with what was done since.</summary>
public sealed partial class SevenDayDataMgr : IActivity, ITaskCounter, IBuyer
{
    /// <summary>Its tables are its own; all other activities share a second set.</summary>
    public const int FirstWeek = 0;
    private const int FirstGift = 621;
    private const int LastGift = 626;

    private readonly OrderedDictionary<int, SevenNormalRecord> recordDic = [];

    /// <summary>Something has changed that a page of the dialog may show.</summary>
    public event Action? OnSevenDayRefreshAction;

    public static SevenDayDataMgr Instance => Mirror.Of<SevenDayDataMgr>();

    ActivityKind IActivity.Kind => ActivityKind.Festival;

    private static ConfigAssetsMgr Tables => ConfigAssetsMgr.Instance;

    public static SevenTaskConfig TasksOf(int activityId) => activityId == FirstWeek ? Tables._sevenTaskConfig : Tables._SevenNewTaskConfig;

    public static SevenRewardConfig RewardsOf(int activityId) => activityId == FirstWeek ? Tables._sevenRewardConfig : Tables._SevenNewRewardConfig;

    public static SevenTargetConfig TargetsOf(int activityId) => activityId == FirstWeek ? Tables._SevenTargetConfig : Tables._SevenNewTargetConfig;

    public static bool IsGift(int payId) => payId is >= FirstGift and <= LastGift;

    /// <summary>The products that an event sells.</summary>
    public static IEnumerable<int> GiftsOf(int activityId) =>
        activityId == FirstWeek ? Enumerable.Range(FirstGift, LastGift - FirstGift + 1) : Tables._SevenNewPayConfig.GetInfoList(activityId).Select(row => row.payId);

    public SevenNormalRecord GetSevenNormalRecord(int activityId) => Make(activityId, 0);

    public int GetCurScore(int activityId) => recordDic.GetValueOrDefault(activityId)?.scoreRecord ?? 0;

    public int GetCurDay(int activityId) => recordDic.GetValueOrDefault(activityId)?.curDay ?? 1;

    public int GetRemainTime(int activityId) => recordDic.GetValueOrDefault(activityId)?.RemainTime ?? 0;

    /// <summary>Whether the box of that level is open.</summary>
    public bool GetScoreAwardState(int index, int activityId) => recordDic.GetValueOrDefault(activityId)?.scoreRewardList.Contains(index) == true;

    /// <summary>A copy of a goal's progress.</summary>
    public TaskRecord GetTaskRecord(int day, int mission, int activityId) =>
        recordDic.GetValueOrDefault(activityId)?.Find(day, mission) is { } task ? task with { } : new() { day = day, missionId = mission };

    /// <summary>A <see cref="TaskState"/>.</summary>
    public int GetSevenTargetState(int taskType, int taskId, int activityId)
    {
        if (recordDic.GetValueOrDefault(activityId) is not { } record || record.targetAwardDic.GetValueOrDefault(taskType) is not { } claimed)
            return TaskState.Running;
        if (claimed.Contains(taskId))
            return TaskState.Claimed;
        return TargetsOf(activityId).GetInfo(taskType, taskId, activityId) is { } target && record.Reaches(target) ? TaskState.Done : TaskState.Running;
    }

    public int GetGiftBuyTimes(int payId, int activityId) => recordDic.GetValueOrDefault(activityId)?.buyRecordDic.GetValueOrDefault(payId) ?? 0;

    /// <summary>The festival that runs, or 0.</summary>
    public int GetSevenActivityId()
    {
        foreach (var record in recordDic.Values)
            if (record.activityId != FirstWeek && record.RemainTime > 0)
                return record.activityId;
        return 0;
    }

    public void AddCurScore(int num, int activityId)
    {
        if (recordDic.GetValueOrDefault(activityId) is { } record)
            record.scoreRecord += num;
    }

    /// <summary>The box of that level was opened.</summary>
    public void AddScoreAwardState(int index, int activityId)
    {
        if (recordDic.GetValueOrDefault(activityId) is not { } record || record.scoreRewardList.Contains(index))
            return;
        record.scoreRewardList.Add(index);
        TellAll();
    }

    /// <summary>A goal was claimed.</summary>
    public void SetTaskRecord(int day, int mission, int activityId)
    {
        if (recordDic.GetValueOrDefault(activityId) is not { } record)
            return;
        record.Find(day, mission)?.stateId = TaskState.Claimed;
        TellAll();
    }

    /// <summary>Something was done: every goal that counts it moves, those of later days, too.</summary>
    public void RefreshTaskRecord(int mission, int num)
    {
        foreach (var record in recordDic.Values)
            foreach (var task in record.taskRecordList)
                if (task.missionId == mission && TasksOf(record.activityId).GetInfo(task.day, mission, record.activityId) is { } goal)
                    task.Count(goal, num);
        OnSevenDayRefreshAction.Raise();
    }

    /// <summary>A target was claimed.</summary>
    public void GetTargetTaskReward(int taskType, int taskId, int activityId)
    {
        if (recordDic.GetValueOrDefault(activityId)?.targetAwardDic.GetValueOrDefault(taskType) is not { } claimed || claimed.Contains(taskId))
            return;
        claimed.Add(taskId);
        OnSevenDayRefreshAction.Raise();
    }

    public void BuyGift(int payId, int activityId)
    {
        if (recordDic.GetValueOrDefault(activityId) is not { } record)
            return;
        record.buyRecordDic[payId] = record.buyRecordDic.GetValueOrDefault(payId) + 1;
        OnSevenDayRefreshAction.Raise();
    }

    /// <summary>A payment was booked, in whole dollars as the server counts it.</summary>
    public void AddAccumulatedRecharge(int price)
    {
        foreach (var record in recordDic.Values)
            record.accumulatedRecharge += price;
        OnSevenDayRefreshAction.Raise();
    }

    void ITaskCounter.Count(TaskList list, int number, int num)
    {
        if (list == TaskList.SevenDays)
            RefreshTaskRecord(number, num);
    }

    /// <summary>A gift belongs to the event that runs.</summary>
    void IBuyer.Bought(PayInfo product, OrderPush order)
    {
        if (IsGift(product.id))
            BuyGift(product.id, GetRemainTime(FirstWeek) > 0 ? FirstWeek : GetSevenActivityId());
    }

    private SevenNormalRecord Make(int activityId, int index) =>
        recordDic.TryGetValue(activityId, out var record) ? record : recordDic[activityId] = new(activityId, index);

    private void TellAll()
    {
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
        OnSevenDayRefreshAction.Raise();
    }
}
