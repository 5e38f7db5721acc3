namespace Tovik.Protocol;

/// <summary>What one more place in the bag cost.</summary>
public sealed record PetCellReply(List<Item> consumeItems) : Reply, ISettled
{
    IReadOnlyList<Item> ISettled.Paid => consumeItems;
}
