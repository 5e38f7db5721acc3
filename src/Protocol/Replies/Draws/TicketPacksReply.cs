namespace Tovik.Protocol;

/// <summary>How often each pack of the ticket raffle was bought; only those that were.</summary>
public sealed record TicketPacksReply(Dictionary<int, int> items) : Reply;
