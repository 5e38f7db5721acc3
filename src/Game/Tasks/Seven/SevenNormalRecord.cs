namespace Tovik.Game;

/// <summary>One seven-day event of the account.</summary>
public sealed class SevenNormalRecord(int activityId, int index)
{
    public readonly int activityId = activityId;

    /// <summary>By which requests name a festival.</summary>
    public int index = index;
    public int scoreRecord;
    public int curDay = 1;

    /// <summary>By the device's clock, in universal time. That of a festival follows from the schedule.</summary>
    public DateTime endTime
    {
        get => activityId == SevenDayDataMgr.FirstWeek ? field : GeneralActivityControl.Instance.GetActivityEndTime(activityId);
        set;
    }

    /// <summary>The levels of the boxes that are open.</summary>
    public List<int> scoreRewardList = [];
    public List<TaskRecord> taskRecordList = [];

    /// <summary>The claimed units, by kind of target; a kind that wasn't loaded is missing.</summary>
    public readonly Dictionary<int, List<int>> targetAwardDic = [];

    /// <summary>How often each gift was bought, by product.</summary>
    public Dictionary<int, int> buyRecordDic = [];

    /// <summary>Whole dollars paid during the event.</summary>
    public int accumulatedRecharge;

    /// <summary>Days played during the event.</summary>
    public int maxTargetDay;

    public int RemainTime => (int)Math.Clamp(Math.Ceiling((endTime - World.Current.Clock.Utc()).TotalSeconds), 0, int.MaxValue);

    public TaskRecord? Find(int day, int mission) => taskRecordList.Find(task => task.day == day && task.missionId == mission);

    public bool Reaches(SevenTargetInfo target) => target.taskType switch
    {
        SevenTargetInfo.Days => maxTargetDay >= target.value,
        SevenTargetInfo.Payments => accumulatedRecharge >= target.value,
        _ => false,
    };
}
