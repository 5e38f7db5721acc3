namespace Tovik.Protocol;

/// <summary>Shards, where a reply names only their number.</summary>
public static class PetShards
{
    public const int Id = 13;

    public static IReadOnlyList<Item> Of(int number) => number > 0 ? [new(Id, number)] : [];
}
