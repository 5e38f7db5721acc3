namespace Tovik.Protocol;

/// <summary>A reply that changes what the player owns. The game books exactly what it names, whoever has asked.</summary>
public interface ISettled
{
    /// <summary>What was granted.</summary>
    IReadOnlyList<Item> Won => [];

    /// <summary>What was charged; positive numbers, too.</summary>
    IReadOnlyList<Item> Paid => [];
}
