namespace Tovik.Protocol;

/// <summary>What a target, a task or a free good of the board gave.</summary>
public sealed record BoardItemsReply(List<Item> items, BoardReply state) : Reply, ISettled
{
    IReadOnlyList<Item> ISettled.Won => items;
}
