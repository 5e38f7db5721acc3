/*
 * Finds the steps of the tasks by scanning the rows; several rows can share a taskId, so those
 * lookups return lists.
 */
namespace Tovik.Tables;

/// <summary>The tasks of the ticket raffle.</summary>
public sealed class NewRaffleTaskConfig : KeyedConfig<NewRaffleTaskInfo>
{
    public override NewRaffleTaskInfo? GetInfo(int sId) => Nearest(sId, KeyCount);

    public List<NewRaffleTaskInfo> GetInfoList(int taskId) => [.. Rows.Where(row => row.taskId == taskId)];

    public List<NewRaffleTaskInfo> GetInfoListByType(int taskType) => [.. Rows.Where(row => row.taskType == taskType)];

    /// <summary>
    /// Distinct drops the repeats that a task with several steps brings: rows with ids 5, 5, 6 give
    /// 5, 6.
    /// </summary>
    public List<int> GetTaskIdList(int taskType) =>
        [.. Rows.Where(row => row.taskType == taskType).Select(row => row.taskId).Distinct()];

    public int GetMaxLevel() => KeyCount;
}
