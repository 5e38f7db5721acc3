namespace Tovik.Protocol;

/// <summary>The ticket raffle.</summary>
public sealed record TicketRaffleReply(TicketRaffleState item) : Reply;
