namespace Tovik.Protocol;

/// <summary>What the socket tells of a paid order; the items are granted already.</summary>
public sealed record OrderPush(string orderId, List<Item> items) : Reply;
