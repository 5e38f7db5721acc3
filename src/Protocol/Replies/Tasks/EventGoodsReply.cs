namespace Tovik.Protocol;

/// <summary>What the limited event sells for its points.</summary>
public sealed record EventGoodsReply(List<EventGoodsEntry> exchangeList, int continueSeconds, int activeTaskRate) : Reply;
