namespace Tovik.Protocol;

/// <summary>What a move has brought.</summary>
/// <param name="items">One for each merge, in their order; item 0 is nothing.</param>
public sealed record BoardMoveReply(int strength, List<Item> items, BoardReply state) : Reply, ISettled
{
    IReadOnlyList<Item> ISettled.Won => items;
}
