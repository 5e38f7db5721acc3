/*
 * Finds the tasks of the season by key or by type; a type without rows gives an empty list.
 */
namespace Tovik.Tables;

/// <summary>The tasks of the season.</summary>
public sealed class SeasonTaskConfig : KeyedConfig<SeasonTaskInfo>
{
    public override SeasonTaskInfo? GetInfo(int sId) => Nearest(sId, lists.Count);

    public int GetInfoListCount() => lists.Count;

    public List<SeasonTaskInfo> GetInfoList(int taskType) => [.. Rows.Where(row => row.taskType == taskType)];
}
