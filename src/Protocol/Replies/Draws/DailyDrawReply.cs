namespace Tovik.Protocol;

/// <summary>A draw of the daily raffle.</summary>
/// <param name="currentPicked">The cell.</param>
public sealed record DailyDrawReply(int currentPicked, int nextPickupCost, List<Item> items, List<Item> paid) : Reply, ISettled
{
    IReadOnlyList<Item> ISettled.Won => items;

    IReadOnlyList<Item> ISettled.Paid => paid;
}
