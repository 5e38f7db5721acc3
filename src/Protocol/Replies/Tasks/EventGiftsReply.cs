namespace Tovik.Protocol;

/// <summary>The gifts of the limited event that were bought, by product.</summary>
public sealed record EventGiftsReply(List<int> buyList, int continueSeconds) : Reply;
