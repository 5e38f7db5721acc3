namespace Tovik.Game;

/// <summary>A chest of the shop.</summary>
public sealed class ChestInfoC
{
    public int boxId;
    public int freeCount; // openings by video that are left today
    public bool isFirstFree;

    // Openings until each of its guarantees; 0 for one that it doesn't have.
    public int minimumTims;
    public int sMinimunTimes;
    public int ssMinimumTimes;

    /// <summary>When a video can open it again.</summary>
    public DateTime readyAt;

    /// <summary>A video opens it now.</summary>
    public bool IsReady => freeCount > 0 && readyAt.IsPast();

    internal static ChestInfoC Of(ChestEntry entry) => new()
    {
        boxId = entry.boxId,
        freeCount = entry.freeCount,
        isFirstFree = entry.isFirstFree,
        minimumTims = entry.minimumTimes,
        sMinimunTimes = entry.sMinimumTimes,
        ssMinimumTimes = entry.ssMinimumTimes,
        readyAt = Moments.In(entry.adCD),
    };
}
