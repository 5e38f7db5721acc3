/*
 * Holds today's tasks, the day's points and the boxes opened with them. LoadingDailyTaskData
 * replaces all three before it raises OnTasksLoaded, so listeners see the new day complete.
 * Between loads, RefreshDailyTaskAward counts progress, GetDailyTaskAward turns a claim into
 * points, and GetActivityAward marks a box as open; CheckRedPoint_DialyTask reads the result.
 */
namespace Tovik.Game;

public sealed partial class TaskDataMgr
{
    private readonly Dictionary<int, DailyTaskRecord> dailyTaskDic = [];
    private readonly List<int> activityRecordList = [];
    private int curDailyTaskActivityNum;

    /// <summary>Today's tasks or the achievements were loaded.</summary>
    public event Action? OnTasksLoaded;

    /// <summary>Midnight by the device's clock, in universal time; null before the first load.</summary>
    public DateTime? DayEnd { get; private set; }

    public void LoadingDailyTaskData(DailyTasksReply reply)
    {
        dailyTaskDic.Clear();
        activityRecordList.Clear();
        // If the reply names a task twice, the first entry stays.
        foreach (var task in reply.tasks)
            dailyTaskDic.TryAdd(task.taskId, new(task.taskId) { curValue = task.currentValue, statue = task.state });
        // At least one second ahead, even when the offset is zero or negative.
        DayEnd = World.Current.Clock.Utc().AddSeconds(Math.Max(1, reply.offsetSecond));
        curDailyTaskActivityNum = reply.activeRate;
        activityRecordList.AddRange(reply.activeRateRewards);
        OnTasksLoaded.Raise();
    }

    /// <summary>Null for a task that isn't offered today.</summary>
    public DailyTaskRecord? GetDailyTaskRecord(int id) => dailyTaskDic.GetValueOrDefault(id);

    public int GetDailyTaskActivityNum() => curDailyTaskActivityNum;

    /// <summary>
    /// A task that isn't offered today is ignored. A claimed task still counts but keeps its state.
    /// </summary>
    public void RefreshDailyTaskAward(int id, int num)
    {
        if (!dailyTaskDic.TryGetValue(id, out var record))
            return;
        record.curValue += num;
        // Without a config row the comparison is with null and therefore false, so the task stays
        // running.
        if (record.statue == TaskState.Running && record.curValue >= Tables._dailyTaskConfig.GetInfo(id)?.value)
            record.statue = TaskState.Done;
    }

    /// <summary>The server has accepted the claim of a task.</summary>
    public void GetDailyTaskAward(int id, int scoreNum)
    {
        // Points come only with a known task, while the report and the red point event below
        // happen either way.
        if (dailyTaskDic.TryGetValue(id, out var record))
        {
            record.statue = TaskState.Claimed;
            curDailyTaskActivityNum += scoreNum;
        }
        TAStatisticsControl.Instance.DoStatistics_GetDayTaskAwardClick($"{id}", curDailyTaskActivityNum);
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
    }

    /// <summary>The same for a box of the day's points.</summary>
    public void GetActivityAward(int id)
    {
        if (!activityRecordList.Contains(id))
            activityRecordList.Add(id);
        TAStatisticsControl.Instance.DoStatistics_GetDayTaskScoreAwardClick($"{id}");
    }

    /// <summary>True when that box is open.</summary>
    public bool IsCheckActivityState(int id) => activityRecordList.Contains(id);

    public bool CheckRedPoint_DialyTask()
    {
        // Golden tasks light the point only with the pass, as they can't be claimed without it.
        var hasGold = PassDataMgr.Instance.CheckEveryOneGoldPass();
        foreach (var record in dailyTaskDic.Values)
            if (record.statue == TaskState.Done && Tables._dailyTaskConfig.GetInfo(record.id) is { IsOpen: true } task && (!task.NeedsPass || hasGold))
                return true;
        // With 60 points, a box of value 60 or less counts until its id is in activityRecordList.
        foreach (var box in Tables._dailyRewardConfig.lists)
            if (box.value <= curDailyTaskActivityNum && !IsCheckActivityState(box.id))
                return true;
        return false;
    }

    public sealed class DailyTaskRecord(int id)
    {
        public readonly int id = id;
        public int curValue;

        /// <summary>A <see cref="TaskState"/>.</summary>
        public int statue;
    }
}
