namespace Tovik.Tables;

/// <summary>How far a count of anything can go.</summary>
public static class Balances
{
    public const int Most = 2_000_000_000;

    /// <summary>A count after a gain or, with a negative change, a loss: never below 0, never above the most.</summary>
    public static int Add(int held, long change) => (int)Math.Clamp(held + change, 0, Most);
}
