namespace Tovik.Protocol;

/// <summary>What an operation gave, and what it charged for it.</summary>
/// <param name="paid">Missing where nothing can be charged; empty when it was free this time.</param>
public sealed record ItemsReply(List<Item> items, List<Item>? paid = null) : Reply, ISettled
{
    IReadOnlyList<Item> ISettled.Won => items;

    IReadOnlyList<Item> ISettled.Paid => paid ?? [];
}
