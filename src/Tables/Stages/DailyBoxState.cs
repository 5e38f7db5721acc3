namespace Tovik.Tables;

/// <summary>The states of a box of the daily challenge.</summary>
public static class DailyBoxState
{
    public const int NotReached = 0;
    public const int Claimed = 1;
    public const int Claimable = 2;
}
