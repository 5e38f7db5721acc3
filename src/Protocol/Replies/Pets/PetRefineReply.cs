namespace Tovik.Protocol;

/// <summary>What a refining cost, and all skills that the pet has now, in the order of the slots.</summary>
public sealed record PetRefineReply(List<Item> items, List<int> skills) : Reply, ISettled
{
    IReadOnlyList<Item> ISettled.Paid => items;
}
