namespace Tovik.Protocol;

/// <summary>Neighbouring places of the board, filled from the first on.</summary>
public sealed record SpendGroup(List<SpendEntry> playerRankings)
{
    /// <summary>The first place of each group; the last one ends with place 20.</summary>
    public static IReadOnlyList<int> Firsts { get; } = [1, 2, 3, 4, 11];
}
