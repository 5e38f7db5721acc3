namespace Tovik.Protocol;

/// <summary>A draw of the ticket raffle.</summary>
/// <param name="picked">The cells. A jackpot stands last, since it opens the next round.</param>
public sealed record TicketDrawReply(List<Item> otherItems, List<Item> items, List<int> picked, List<Item> paid) : Reply, ISettled
{
    IReadOnlyList<Item> ISettled.Won => [.. otherItems, .. items];

    IReadOnlyList<Item> ISettled.Paid => paid;
}
