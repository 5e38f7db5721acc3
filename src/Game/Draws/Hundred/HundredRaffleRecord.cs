namespace Tovik.Game;

/// <summary>The player's part in the hundred draw.</summary>
public sealed class HundredRaffleRecord
{
    /// <summary>The last day that was claimed.</summary>
    public int signInDay;

    /// <summary>Today's day is claimed, or there is none left.</summary>
    public bool isGetSignIn;
    public int curRaffleNum;

    /// <summary>Claimed milestones, by their number of draws.</summary>
    public List<int> pickList = [];

    /// <summary>How often each prize came that runs out, when it was told.</summary>
    public IReadOnlyDictionary<int, int> taken = new Dictionary<int, int>();
}
