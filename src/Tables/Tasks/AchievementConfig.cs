/*
 * Finds the steps of an achievement line by filtering the rows anew on each call, either one step
 * or the whole line.
 */
namespace Tovik.Tables;

/// <summary>The achievements: lines of steps.</summary>
public sealed class AchievementConfig : KeyedConfig<AchievementInfo>
{
    public AchievementInfo? GetInfo(int taskType, int index) =>
        Rows.FirstOrDefault(row => row.taskType == taskType && row.taskIndex == index);

    /// <summary>
    /// Sorting by step makes the result independent of the row order; an unknown line gives an
    /// empty list.
    /// </summary>
    public List<AchievementInfo> GetInfoList(int taskType) =>
        [.. Rows.Where(row => row.taskType == taskType).OrderBy(row => row.taskIndex)];

    /// <summary>How many lines there are.</summary>
    public int GetTaskIndexNum() => Rows.Select(row => row.taskType).Append(1).Max();
}
