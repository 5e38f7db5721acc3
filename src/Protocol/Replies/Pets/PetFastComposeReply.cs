namespace Tovik.Protocol;

/// <summary>After a quick merge: the shards that come back, the ids that are gone, and those pets that have risen and are still there.</summary>
public sealed record PetFastComposeReply(int returnCoin, List<int> merged, List<PetEntry> upgrade) : Reply, ISettled
{
    IReadOnlyList<Item> ISettled.Won => PetShards.Of(returnCoin);
}
