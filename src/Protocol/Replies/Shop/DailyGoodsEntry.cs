namespace Tovik.Protocol;

/// <summary>A deal of the day.</summary>
/// <param name="index">Its row of the daily shop, which knows the place and what is paid.</param>
/// <param name="payCd">Seconds until a video brings it again.</param>
/// <param name="itemDiscount">In tenths of the full price.</param>
/// <param name="payCount">How often it can still be had today.</param>
public sealed record DailyGoodsEntry(int index, int itemId, int itemNum, int payCd, int itemPrice, int itemDiscount, int payCount);
