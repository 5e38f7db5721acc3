namespace Tovik.Tables;

/// <summary>The daily shop.</summary>
public sealed class ShopDailyConfig : KeyedConfig<ShopDailyInfo>
{
    /// <summary>What stands in a place of the shop; it is never left empty.</summary>
    public ShopDailyInfo? GetInfo(int chapterId, int posId) =>
        Rows.FirstOrDefault(row => row.chapterId == chapterId && row.positionId == posId) ?? Rows.LastOrDefault();
}
