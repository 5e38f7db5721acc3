namespace Tovik.Protocol;

/// <summary>The daily raffle. While it is closed, price and time are 0.</summary>
/// <param name="pickedIds">The cells that were won, in that order.</param>
/// <param name="dailyPickup">Today's free draw is taken.</param>
/// <param name="nextPickupCost">In diamonds.</param>
/// <param name="verbTime">Seconds left.</param>
public sealed record DailyRaffleReply(List<int> pickedIds, bool dailyPickup, int nextPickupCost, int verbTime) : Reply;
