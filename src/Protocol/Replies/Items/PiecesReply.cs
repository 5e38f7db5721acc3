namespace Tovik.Protocol;

/// <summary>The pieces that were paid: one object, although the key says "items".</summary>
public sealed record PiecesReply(Item items) : Reply, ISettled
{
    IReadOnlyList<Item> ISettled.Paid => [items];
}
