namespace Tovik.Protocol;

/// <summary>All of the surprise boxes. Times are Unix milliseconds as text, "0" while they are closed.</summary>
public sealed record SurpriseBoxesReply(
    int chances, int collectionDays, int pickupStatus, List<PickupEntry> pickupValues, string boxActivityStart, string boxActivityEnd, List<SurpriseBoxEntry> boxs) : Reply;
