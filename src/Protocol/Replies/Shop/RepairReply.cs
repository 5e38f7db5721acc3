namespace Tovik.Protocol;

/// <summary>The orders that were paid while no socket listened, granted now.</summary>
public sealed record RepairReply(List<OrderPush> result) : Reply;
