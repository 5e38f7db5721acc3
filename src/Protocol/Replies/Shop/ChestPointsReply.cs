namespace Tovik.Protocol;

/// <summary>What the chest points were exchanged for, and what is left of them.</summary>
public sealed record ChestPointsReply(int boxScore, List<Item> addItems) : Reply, ISettled
{
    IReadOnlyList<Item> ISettled.Won => addItems;
}
