namespace Tovik.Game;

/// <summary>What the player has of one round of the growth fund.</summary>
public sealed class FoundationRoundData
{
    public bool isBuySilver;
    public bool isBuyGold;

    /// <summary>All rows below this role level can be claimed.</summary>
    public int userLevel;

    // The role levels that were claimed.
    public List<int> freeList = [];
    public List<int> silverList = [];
    public List<int> goldList = [];

    public List<int>? ClaimedOf(int track) => track switch
    {
        FoundationInfo.Free => freeList,
        FoundationInfo.Silver => silverList,
        FoundationInfo.Gold => goldList,
        _ => null,
    };

    public bool IsOpen(int track) => track switch { FoundationInfo.Free => true, FoundationInfo.Silver => isBuySilver, FoundationInfo.Gold => isBuyGold, _ => false };

    public bool CanClaim(int level) => Waits(FoundationInfo.Free, level) || Waits(FoundationInfo.Silver, level) || Waits(FoundationInfo.Gold, level);

    private bool Waits(int track, int level) => IsOpen(track) && !ClaimedOf(track)!.Contains(level);
}
