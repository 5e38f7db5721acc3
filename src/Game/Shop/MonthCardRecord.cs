namespace Tovik.Game;

/// <summary>What the player has of one card.</summary>
public sealed class MonthCardRecord
{
    public bool isBuyMonthCard;
}
