/*
 * Finds a gold pack by stage and position; the first matching row wins, and no match gives null.
 */
namespace Tovik.Tables;

/// <summary>The packs of gold.</summary>
public sealed class GoldBuyConfig : KeyedConfig<GoldBuyInfo>
{
    public GoldBuyInfo? GetInfo(int chapterId, int positionId) =>
        Rows.FirstOrDefault(row => row.stageId == chapterId && row.positionId == positionId);
}
