/*
 * Tells whether an event needs a red point, from its record and the config tables.
 * CheckSevenDayAllStateRedPoint joins the checks of the single pages, and each check gives false
 * for an event without a record.
 */
namespace Tovik.Game;

// Asked each time that anything changes, so without garbage.
public sealed partial class SevenDayDataMgr
{
    /// <summary>
    /// Gifts are left out because their answer fills buyRecordDic, not targetAwardDic, which the
    /// check reads.
    /// </summary>
    private static readonly int[] ClaimedKinds = [SevenTargetInfo.Days, SevenTargetInfo.Payments];

    /// <summary>A goal of that day waits to be claimed.</summary>
    public bool IsHaveFinishTask(int day, int activityId)
    {
        if (recordDic.GetValueOrDefault(activityId) is { } record)
            foreach (var task in record.taskRecordList)
                if (task.day == day && task.stateId == TaskState.Done)
                    return true;
        return false;
    }

    /// <summary>A box waits to be opened.</summary>
    public bool IsHaveBoxAward(int activityId)
    {
        // Boxes are reached by points but remembered by level; a score equal to scoreNum is
        // enough.
        if (recordDic.GetValueOrDefault(activityId) is { } record)
            foreach (var box in RewardsOf(activityId).lists)
                if (box.activityId == activityId && box.scoreNum <= record.scoreRecord && !record.scoreRewardList.Contains(box.level))
                    return true;
        return false;
    }

    /// <summary>The page of the goals.</summary>
    public bool CheckSevenDayRedPoint(int activityId)
    {
        if (IsHaveBoxAward(activityId))
            return true;
        // Later days are skipped, though their goals count already: on day 3, a goal of day 5 that
        // is Done gives no red point.
        for (var day = GetCurDay(activityId); day >= 1; day--)
            if (IsHaveFinishTask(day, activityId))
                return true;
        return false;
    }

    /// <summary>The page of a kind of targets.</summary>
    public bool CheckSevenDayTargetRedPoint(int taskType, int activityId)
    {
        // A kind whose page hasn't arrived has no list and gives false.
        if (recordDic.GetValueOrDefault(activityId) is { } record && record.targetAwardDic.GetValueOrDefault(taskType) is { } claimed)
            foreach (var target in TargetsOf(activityId).lists)
                if (target.activityId == activityId && target.taskType == taskType && !claimed.Contains(target.unit) && record.Reaches(target))
                    return true;
        return false;
    }

    public bool CheckSevenDayAllStateRedPoint(int activityId)
    {
        // An event that is over gives no red point, even with rewards unclaimed.
        if (GetRemainTime(activityId) <= 0)
            return false;
        foreach (var kind in ClaimedKinds)
            if (CheckSevenDayTargetRedPoint(kind, activityId))
                return true;
        return CheckSevenDayRedPoint(activityId);
    }
}
