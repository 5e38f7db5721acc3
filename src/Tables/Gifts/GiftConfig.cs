/*
 * Finds gifts by scanning the keyed rows, so of several rows with one id only the last takes part.
 */
namespace Tovik.Tables;

/// <summary>The gift pages.</summary>
public sealed class GiftConfig : KeyedConfig<GiftInfo>
{
    public GiftInfo? GetInfo(Enums.GiftType type, int pageId, int positionId) =>
        Rows.FirstOrDefault(row => row.giftType == type && row.pageId == pageId && row.positionId == positionId);

    /// <summary>
    /// A new list by position, empty when nothing matches.
    /// </summary>
    public List<GiftInfo> GetInfoList(Enums.GiftType type, int pageId) =>
        [.. Rows.Where(row => row.giftType == type && row.pageId == pageId).OrderBy(row => row.positionId)];
}
