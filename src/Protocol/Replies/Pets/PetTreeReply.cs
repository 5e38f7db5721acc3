namespace Tovik.Protocol;

/// <summary>The pets' tree: its level and growth, the fruit to pick, and today's waterings that are left, by their kind.</summary>
/// <param name="paid">Only after a watering.</param>
public sealed record PetTreeReply(int currentLevel, int currentExp, int canPickupNum, Dictionary<int, int> dailyContent, List<Item>? paid = null) : Reply, ISettled
{
    IReadOnlyList<Item> ISettled.Paid => paid ?? [];
}
