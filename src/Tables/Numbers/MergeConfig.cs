/*
 * Finds goals by number or by mission group.
 */
namespace Tovik.Tables;

/// <summary>The goals of the 2048 game.</summary>
public sealed class MergeConfig : KeyedConfig<MergeInfo>
{
    /// <summary>
    /// With 20 keys, 25 reads key 20; numbers below 1 aren't raised.
    /// </summary>
    public override MergeInfo? GetInfo(int sId) => base.GetInfo(Math.Min(sId, KeyCount));

    public List<MergeInfo> GeteInfoList(int missionId) => [.. Rows.Where(row => row.f_mission == missionId)];
}
