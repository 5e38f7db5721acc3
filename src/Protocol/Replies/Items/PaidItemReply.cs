namespace Tovik.Protocol;

/// <summary>The one item that an operation charged.</summary>
public sealed record PaidItemReply(Item item) : Reply, ISettled
{
    IReadOnlyList<Item> ISettled.Paid => [item];
}
