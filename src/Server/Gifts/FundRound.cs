namespace Tovik.Server;

/// <summary>A round of the growth fund.</summary>
public sealed class FundRound
{
    public List<int> bought = [];

    /// <summary>The role levels that were claimed, by their track.</summary>
    public Dictionary<int, List<int>> claimed = new() { [FoundationInfo.Free] = [], [FoundationInfo.Silver] = [], [FoundationInfo.Gold] = [] };
}
