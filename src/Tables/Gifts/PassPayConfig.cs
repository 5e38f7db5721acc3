/*
 * Finds the ways to buy a pass by activity and payDan, scanning the keyed rows.
 */
namespace Tovik.Tables;

/// <summary>The prices of the passes.</summary>
public sealed class PassPayConfig : KeyedConfig<PassPayInfo>
{
    public PassPayInfo? GetInfo(int activityId, int payDan) =>
        Rows.FirstOrDefault(row => row.activityId == activityId && row.payDan == payDan);

    public List<PassPayInfo> GetInfoList(int activityId) => [.. Rows.Where(row => row.activityId == activityId)];

    /// <summary>
    /// Unlike Rows, this still holds every row whose key stands twice.
    /// </summary>
    public List<PassPayInfo> GetAllInfoList() => lists;
}
