/*
 * Finds paid gifts by number or by activity.
 */
namespace Tovik.Tables;

/// <summary>The paid gifts of the seven-day events.</summary>
public sealed class SevenNewPayConfig : KeyedConfig<SevenNewPayInfo>
{
    /// <summary>
    /// With 7 rows, 0 reads key 1 and 9 reads key 7, which needs keys without a gap.
    /// </summary>
    public override SevenNewPayInfo? GetInfo(int sId) => Nearest(sId, lists.Count);

    public List<SevenNewPayInfo> GetInfoList(int activityId) => [.. Rows.Where(row => row.activityId == activityId)];

    public int GetInfoListCount() => lists.Count;
}
