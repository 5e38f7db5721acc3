namespace Tovik.Protocol;

/// <summary>The pet that has risen, and the shards that the levels of its materials had cost.</summary>
public sealed record PetComposeReply(int returnCoin, PetEntry mainPet) : Reply, ISettled
{
    IReadOnlyList<Item> ISettled.Won => PetShards.Of(returnCoin);
}
