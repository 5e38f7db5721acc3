namespace Tovik.Protocol;

/// <summary>What the wheel stopped at. "items" is the base; the player gets it so many times.</summary>
public sealed record SpinReply(int currentPickedTimes, int multiple, List<Item> items) : Reply, ISettled
{
    IReadOnlyList<Item> ISettled.Won => items.ConvertAll(item => item with { num = item.num * multiple });
}
