namespace Tovik.Protocol;

/// <summary>A task of the ticket raffle.</summary>
/// <param name="picked">The rows that were claimed.</param>
public sealed record TicketTaskEntry(int taskType, int currentValue, List<int> picked);
