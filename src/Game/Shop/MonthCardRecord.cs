namespace Tovik.Game.Shop;

/// <summary>What the player has of one card.</summary>
public sealed class MonthCardRecord
{
    public bool isBuyMonthCard;
}
