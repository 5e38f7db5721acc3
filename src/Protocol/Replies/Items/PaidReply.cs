namespace Tovik.Protocol;

/// <summary>What an operation charged; "items" is not what it gave.</summary>
public sealed record PaidReply(List<Item> items) : Reply, ISettled
{
    IReadOnlyList<Item> ISettled.Paid => items;
}
