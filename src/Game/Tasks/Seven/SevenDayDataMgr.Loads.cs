/*
 * Turns the server's answers into the records of the first week and the festivals. The two
 * LoadingData_Server methods fill in goals, score and open boxes, announce them and ask for three
 * more pages, which LoadingNewTargetData adds as they arrive. A festival starts at
 * IActivity.Begin, which stores its index and then calls Reload. That order matters, because
 * Reload reads the index from the record.
 */
using System.Text.Json;

namespace Tovik.Game;

// An event comes in four answers: its goals and boxes, then each of its other pages.
public sealed partial class SevenDayDataMgr
{
    private static readonly int[] Pages = [SevenTargetInfo.Days, SevenTargetInfo.Payments, SevenTargetInfo.Gifts];

    /// <summary>What the login knows.</summary>
    public void LoadingTaskRemainTime(int time, int activityId) => recordDic.GetValueOrDefault(activityId)?.endTime = In(time);

    /// <summary>The first week.</summary>
    public void LoadingData_Server(SevenDaysReply reply)
    {
        // An event that is known keeps its record, so its other pages hold their last numbers
        // until the new answers come.
        var record = Make(FirstWeek, 0);
        record.scoreRecord = reply.active7DayRate;
        record.curDay = reply.dayNum;
        record.endTime = In(reply.remainTime);
        record.scoreRewardList = [.. reply.active7RateReward];
        record.taskRecordList = reply.taskList.ConvertAll(task => new TaskRecord { day = task.dayNum, missionId = task.mission, num = task.num, stateId = task.state });
        Loaded();
        foreach (var type in Pages)
            ServerSystem.GetSevenDayTargetData(type).Load(targets => LoadingNewTargetData(targets, type, FirstWeek));
    }

    /// <summary>A festival.</summary>
    public void LoadingData_Server(FestivalReply reply, int activityId, int index)
    {
        // No endTime is set here: for a festival the record's getter reads the schedule instead.
        var record = Make(activityId, index);
        record.index = index;
        record.scoreRecord = reply.stageScore;
        record.curDay = reply.dayNum;
        record.scoreRewardList = [.. reply.stagePicked];
        record.taskRecordList = [.. reply.dayList.SelectMany(day => day.taskList, (day, task) => RecordOf(day.day, task, activityId))];
        Loaded();
        foreach (var type in Pages)
            ServerSystem.NewSevenOtherTaskData(index, type).Load(targets => LoadingNewTargetData(targets, type, activityId));
    }

    /// <summary>A further page of an event that was loaded.</summary>
    public void LoadingNewTargetData(SevenTargetsReply reply, int type, int activityId)
    {
        var record = GetSevenNormalRecord(activityId);
        if (type == SevenTargetInfo.Gifts)
        {
            record.buyRecordDic = reply.items.Deserialize<Dictionary<int, int>>()!.Where(gift => IsGift(gift.Key)).ToDictionary();
        }
        else
        {
            // The list's presence marks the kind as loaded, even when it is empty; until then
            // GetSevenTargetState answers Running. A null maxDay or chargeCount leaves the known
            // number as it is.
            record.targetAwardDic[type] = reply.items.Deserialize<List<int>>()!;
            (record.maxTargetDay, record.accumulatedRecharge) = (reply.maxDay ?? record.maxTargetDay, reply.chargeCount ?? record.accumulatedRecharge);
        }
        TellAll();
    }

    /// <summary>Fetches a festival again. Its index names it.</summary>
    public Request Reload(int activityId)
    {
        var index = GetSevenNormalRecord(activityId).index;
        return ServerSystem.NewSevenNormalData(index).Load(reply => LoadingData_Server(reply, activityId, index));
    }

    void IActivity.Begin(ActivityEntry run)
    {
        // A round that comes again is another event.
        Make(run.activeId, run.index).index = run.index;
        Reload(run.activeId);
    }

    private static TaskRecord RecordOf(int day, FestivalGoalEntry task, int activityId)
    {
        // A goal that the table lacks is logged yet still gets a record, which can be Running or
        // Claimed but not Done.
        var goal = Tables._SevenNewTaskConfig.GetInfo(day, task.mission, activityId);
        if (goal == null)
            Debugger.LogError($"任务不存在：ActivityId：{activityId}，Day：{day}，MissionId：{task.mission}");
        // Being picked outranks the count. With a target of 5, a count of 4 is Running and 5 is
        // Done.
        var state = task.picked == 1 ? TaskState.Claimed : goal != null && task.currentValue >= goal.targetNumber ? TaskState.Done : TaskState.Running;
        return new() { day = day, missionId = task.mission, num = task.currentValue, stateId = state };
    }

    /// <summary>
    /// Turns seconds left into a moment by the device's clock, the same clock that RemainTime
    /// subtracts later.
    /// </summary>
    private static DateTime In(int seconds) => World.Current.Clock.Utc().AddSeconds(seconds);

    private void Loaded()
    {
        OnSevenDayRefreshAction.Raise();
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
    }
}
