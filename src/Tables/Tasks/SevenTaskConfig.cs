namespace Tovik.Tables;

/// <summary>The tasks of the seven days. Activity 0 is the first week of a new player.</summary>
public sealed class SevenTaskConfig : KeyedConfig<SevenTaskInfo>
{
    protected override bool FirstRowWins => true;

    public SevenTaskInfo? GetInfo(int day, int mission, int activityId) =>
        Rows.LastOrDefault(row => row.day == day && row.missionId == mission && row.activityId == activityId);

    public List<SevenTaskInfo> GetInfoList(int dayId, int activityId) =>
        [.. Rows.Where(row => row.day == dayId && row.activityId == activityId)];
}
