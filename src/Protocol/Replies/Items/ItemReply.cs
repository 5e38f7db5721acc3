namespace Tovik.Protocol;

/// <summary>The one item that an operation gave.</summary>
public sealed record ItemReply(Item item) : Reply, ISettled
{
    IReadOnlyList<Item> ISettled.Won => [item];
}
