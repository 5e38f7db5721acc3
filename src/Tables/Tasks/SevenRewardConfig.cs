namespace Tovik.Tables;

/// <summary>The rewards for the score of the seven days.</summary>
public sealed class SevenRewardConfig : KeyedConfig<SevenRewardInfo>
{
    public SevenRewardInfo? GetInfo(int level, int activityId) =>
        Rows.LastOrDefault(row => row.activityId == activityId && row.level == level);

    public List<SevenRewardInfo> GetInfoList(int activityId) =>
        [.. Rows.Where(row => row.activityId == activityId).OrderBy(row => row.scoreNum)];
}
