namespace Tovik.Protocol;

/// <summary>An order that waits for its payment.</summary>
public sealed record OrderReply(string orderId) : Reply;
