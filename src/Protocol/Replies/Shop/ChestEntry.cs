namespace Tovik.Protocol;

/// <summary>A chest of the shop.</summary>
/// <param name="adCD">Seconds until a video opens it.</param>
/// <param name="freeCount">Openings by video that are left today.</param>
/// <param name="minimumTimes">Openings until each of its three guarantees; 0 for one that it doesn't have.</param>
public sealed record ChestEntry(int boxId, int adCD, int freeCount, bool isFirstFree, int minimumTimes, int sMinimumTimes, int ssMinimumTimes);
