namespace Tovik.Game;

/// <summary>What the player has of one card.</summary>
public sealed class MonthCardRecord
{
    public int payId;
    public bool isBuyMonthCard;

    /// <summary>Days left, today included.</summary>
    public int dayCardNum;
    public bool isGetTodayMonthCardAward;
}
