namespace Tovik.Protocol;

/// <summary>What the socket tells of a paid order; the items are granted already.</summary>
/// <param name="payId">The product, for a game that was closed since it was ordered.</param>
public sealed record OrderPush(string orderId, List<Item> items, int payId = 0) : Reply;
