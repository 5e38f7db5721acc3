namespace Tovik.Protocol;

/// <summary>Today's deals, and the seconds until the next ones.</summary>
public sealed record DailyShopReply(int refreshSeconds, List<DailyGoodsEntry> dailyShopList) : Reply;
