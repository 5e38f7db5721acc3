/*
 * Finds goals by scanning the rows, since callers ask by kind and activity and not by key.
 */
namespace Tovik.Tables;

/// <summary>The goals over all seven days.</summary>
public sealed class SevenTargetConfig : KeyedConfig<SevenTargetInfo>
{
    /// <summary>
    /// Of several matching rows the first wins; null when none matches.
    /// </summary>
    public SevenTargetInfo? GetInfo(int typeId, int unit, int activityId) =>
        Rows.FirstOrDefault(row => row.taskType == typeId && row.unit == unit && row.activityId == activityId);

    public List<SevenTargetInfo> GetInfoList(int typeId) => [.. Rows.Where(row => row.taskType == typeId)];

    public List<SevenTargetInfo> GetInfoList(int typeId, int activityId) =>
        [.. Rows.Where(row => row.taskType == typeId && row.activityId == activityId)];
}
