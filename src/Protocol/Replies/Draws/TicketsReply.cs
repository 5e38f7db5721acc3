namespace Tovik.Protocol;

/// <summary>Bought tickets: one object, although the key says "items".</summary>
public sealed record TicketsReply(Item items, List<Item> paid) : Reply, ISettled
{
    IReadOnlyList<Item> ISettled.Won => [items];

    IReadOnlyList<Item> ISettled.Paid => paid;
}
