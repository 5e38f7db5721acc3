namespace Tovik.Protocol;

/// <summary>The days of the surprise boxes.</summary>
/// <param name="chances">Missed days that can be made up for.</param>
/// <param name="items">Missing where nothing was granted.</param>
public sealed record SurpriseBoxState(int chances, int collectionDays, int pickupStatus, List<PickupEntry> pickupValues, List<Item>? items = null) : Reply, ISettled
{
    /// <summary>Today's box waits; it was opened; a missed day can be made up for.</summary>
    public const int Waiting = 1;
    public const int Opened = 2;
    public const int Missing = 3;

    IReadOnlyList<Item> ISettled.Won => items ?? [];
}
