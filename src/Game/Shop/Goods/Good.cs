namespace Tovik.Game;

/// <summary>Something for sale, as a <see cref="UIGood"/> shows it.</summary>
public sealed record Good(Price Price)
{
    public PropItem? Item { get; init; }

    /// <summary>It waits so long until it can be had again.</summary>
    public DateTime ReadyAt { get; init; }

    /// <summary>Tenths of the full price.</summary>
    public int Discount { get; init; } = 10;

    /// <summary>So much comes on top the first time.</summary>
    public int Bonus { get; init; }
    public bool IsSold { get; init; }

    /// <summary>The name under which whoever runs short of diamonds is offered more. Without it he only reads that he can't pay.</summary>
    public string DiamondOffer { get; init; } = "";

    /// <summary>Tells the analytics what was bought with money, and where.</summary>
    public string Tag { get; init; } = "";
}
