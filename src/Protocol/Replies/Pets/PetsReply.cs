namespace Tovik.Protocol;

/// <summary>The pet that fights or 0, the shards, the open places of the bag, and all pets in the order in which they were won.</summary>
public sealed record PetsReply(int currentPet, int petCoin, int packageCellNum, List<PetEntry> petBagList) : Reply;
