/*
 * Keeps progress and claims in two tables by mission, one for the daily tasks and one for the
 * whole season, and works out from them which red points are lit. LoadingTaskData replaces one
 * table with the server's answer; RefreshTaskRecord and GetTaskReward then move the records on the
 * spot. These three end in Tell, which raises OnSeasonChange, so that subscribed panels redraw.
 */
namespace Tovik.Game;

// Its tasks, and what lights its red points.
public sealed partial class SeasonDataMgr
{
    private readonly Dictionary<int, SeasonTaskRecord> ddTaskDic = [];
    private readonly Dictionary<int, SeasonTaskRecord> aaTaskDic = [];

    public void LoadingTaskData(SeasonTasksReply reply, int type)
    {
        var records = RecordsOf(type);
        records.Clear();
        foreach (var task in reply.taskList)
            records[task.mission] = new() { missionId = task.mission, value = task.currentValue, usedList = [.. task.picked] };
        Tell();
    }

    /// <summary>
    /// An unknown mission gets a record with value 0 that is stored at once, so the result is never
    /// null and later changes to it are kept. As even a read can add an entry, don't call this
    /// while looping over the same table.
    /// </summary>
    public SeasonTaskRecord GetSeasonTaskRecord(int type, int missionId)
    {
        var records = RecordsOf(type);
        if (!records.TryGetValue(missionId, out var record))
            records[missionId] = record = new() { missionId = missionId };
        return record;
    }

    /// <summary>A <see cref="TaskState"/>.</summary>
    public int StateOf(SeasonTaskInfo task)
    {
        var record = GetSeasonTaskRecord(task.taskType, task.missionId);
        // With a goal of 10, a value of 9 is Running; at 10 the task is Done, and Claimed once
        // usedList has its taskId. Tasks of one mission share the value but are claimed one by
        // one.
        return record.value < task.value ? TaskState.Running : record.usedList.Contains(task.taskId) ? TaskState.Claimed : TaskState.Done;
    }

    public void RefreshTaskRecord(int missionId, long num)
    {
        GetSeasonTaskRecord(SeasonTaskInfo.Daily, missionId).value += num;
        GetSeasonTaskRecord(SeasonTaskInfo.WholeSeason, missionId).value += num;
        Tell();
    }

    public void GetTaskReward(int type, int missionId, int taskId)
    {
        var record = GetSeasonTaskRecord(type, missionId);
        // A repeated claim changes nothing and tells nobody, so usedList holds a taskId once.
        if (record.usedList.Contains(taskId))
            return;
        record.usedList.Add(taskId);
        Tell();
    }

    public bool CheckAllSeasonRedPoint() =>
        Unlocking.Passed(GameParam.UnLockChapter_SeasonRank) && (CheckShopGiftRedPoint() || CheckTaskRedPoint(SeasonTaskInfo.Daily) || CheckTaskRedPoint(SeasonTaskInfo.WholeSeason));

    /// <summary>Something waits that costs a video only.</summary>
    public bool CheckShopGiftRedPoint()
    {
        foreach (var good in Tables._SeasonShopConfig.lists)
            if (good.payType == SeasonShopInfo.ForVideo && snRecord.danLv >= good.danLimit && LeftOf(good) > 0)
                return true;
        return false;
    }

    public bool CheckTaskRedPoint(int taskType)
    {
        foreach (var task in Tables._SeasonTaskConfig.lists)
            if (task.taskType == taskType && StateOf(task) == TaskState.Done)
                return true;
        return false;
    }

    /// <summary>
    /// Any type other than Daily falls to the table of the whole season.
    /// </summary>
    private Dictionary<int, SeasonTaskRecord> RecordsOf(int type) => type == SeasonTaskInfo.Daily ? ddTaskDic : aaTaskDic;
}
