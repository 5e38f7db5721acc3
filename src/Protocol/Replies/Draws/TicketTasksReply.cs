namespace Tovik.Protocol;

/// <summary>A page of the tasks of the ticket raffle.</summary>
public sealed record TicketTasksReply(List<TicketTaskEntry> items) : Reply;
