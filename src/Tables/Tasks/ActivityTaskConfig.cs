namespace Tovik.Tables;

/// <summary>The tasks of the limited activities.</summary>
public sealed class ActivityTaskConfig : KeyedConfig<ActivityTaskInfo>
{
    public List<ActivityTaskInfo> GetInfoList(int taskType) => [.. Rows.Where(row => row.taskType == taskType)];
}
