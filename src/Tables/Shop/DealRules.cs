namespace Tovik.Tables;

/// <summary>What game and server must agree on about the deals of a day.</summary>
public static class DealRules
{
    /// <summary>How often it can be had on a day: once, and what is free also for videos.</summary>
    public static int DealsADay(this ConfigTables tables, ShopDailyInfo row) => row.IsFree ? 1 + tables.GetCommonParam().adDiamondsNum : 1;

    /// <summary>The next one takes a video.</summary>
    /// <param name="left">So many are left today.</param>
    public static bool NeedsVideo(this ConfigTables tables, ShopDailyInfo row, int left) => row.IsFree && left <= tables.GetCommonParam().adDiamondsNum;
}
