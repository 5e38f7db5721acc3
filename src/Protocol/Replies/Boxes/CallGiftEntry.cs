namespace Tovik.Protocol;

/// <summary>A good in the shop of a call box, and how often it was taken today.</summary>
public sealed record CallGiftEntry(int goodsId, int times);
