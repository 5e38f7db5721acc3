namespace Tovik.Protocol;

/// <summary>The shards that a pet's levels had cost.</summary>
public sealed record PetResetReply(int petCoin) : Reply, ISettled
{
    IReadOnlyList<Item> ISettled.Won => PetShards.Of(petCoin);
}
