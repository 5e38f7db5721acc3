namespace Tovik.Protocol;

/// <summary>The surprise boxes; "items" is there only when something is granted with it.</summary>
public sealed record SurpriseBoxState(int chances, int collectionDays, int pickupStatus, List<PickupEntry> pickupValues, List<Item>? items = null);
