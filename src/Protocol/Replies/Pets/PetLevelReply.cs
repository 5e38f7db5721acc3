namespace Tovik.Protocol;

/// <summary>A pet's new level, the shards that are left, and what was paid.</summary>
public sealed record PetLevelReply(int lv, int coin, List<Item> consumeItems) : Reply, ISettled
{
    IReadOnlyList<Item> ISettled.Paid => consumeItems;
}
