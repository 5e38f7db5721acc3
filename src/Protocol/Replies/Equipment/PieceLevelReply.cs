namespace Tovik.Protocol;

/// <summary>What was paid and the levels that it bought; after a reset what was returned, and no level.</summary>
public sealed record PieceLevelReply(List<Item> items, int addLv) : Reply, ISettled
{
    IReadOnlyList<Item> ISettled.Won => addLv > 0 ? [] : items;

    IReadOnlyList<Item> ISettled.Paid => addLv > 0 ? items : [];
}
