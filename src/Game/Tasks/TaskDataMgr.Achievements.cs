/*
 * Keeps, for each line of achievements, the value reached and the ids of the steps claimed. A load
 * replaces all records; between loads, RefreshAchievementRecord moves values and
 * SetAchievementRecord notes claims. A line may have several steps, all measured against its one
 * value.
 */
namespace Tovik.Game;

public sealed partial class TaskDataMgr
{
    /// <summary>The line that counts the highest level of a piece of gear, not a sum.</summary>
    private const int HighestGear = 4;

    private readonly Dictionary<int, AchievementRecord> achievementDic = [];

    public void LoadingAchievemtData(AchievementsReply reply)
    {
        achievementDic.Clear();
        foreach (var line in reply.achieves)
            achievementDic[line.taskType] = new(line.taskType) { curValue = line.currentValue, pickedList = [.. line.pickedList] };
        OnTasksLoaded.Raise();
    }

    /// <summary>
    /// A missing line gets a stored record with value 0 and nothing picked, so callers never
    /// receive null.
    /// </summary>
    public AchievementRecord GetAchievementRecord(int taskType) =>
        achievementDic.TryGetValue(taskType, out var record) ? record : achievementDic[taskType] = new(taskType);

    /// <summary>The server has accepted the claim of a step.</summary>
    public void SetAchievementRecord(int taskType, int taskId)
    {
        var picked = GetAchievementRecord(taskType).pickedList;
        if (!picked.Contains(taskId))
            picked.Add(taskId);
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
    }

    public void RefreshAchievementRecord(int taskType, int num)
    {
        var record = GetAchievementRecord(taskType);
        // At value 5, a report of 3 leaves the gear line at 5 but brings a summing line to 8.
        record.curValue = taskType == HighestGear ? Math.Max(record.curValue, num) : record.curValue + num;
    }

    public bool CheckRedPoint_Achievement()
    {
        // TryGetValue keeps this check from adding records; a line without one shows no red point.
        foreach (var step in Tables._achievementConfig.lists)
            if (achievementDic.TryGetValue(step.taskType, out var record) && step.value <= record.curValue && !record.pickedList.Contains(step.id))
                return true;
        return false;
    }

    public sealed class AchievementRecord(int taskType)
    {
        public readonly int taskType = taskType;
        public int curValue;
        public List<int> pickedList = [];
    }
}
