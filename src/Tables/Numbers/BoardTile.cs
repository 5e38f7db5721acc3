namespace Tovik.Tables;

/// <summary>The levels of the number board's tiles, from 1.</summary>
public static class BoardTile
{
    /// <summary>From this one on a merge may pay something.</summary>
    public const int Paying = 5;

    /// <summary>It merges no more.</summary>
    public const int Highest = 10;
}
