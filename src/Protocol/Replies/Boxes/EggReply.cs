namespace Tovik.Protocol;

/// <summary>The pet from the golden egg: one object, although the key says "items".</summary>
public sealed record EggReply(Item addItems) : Reply, ISettled
{
    IReadOnlyList<Item> ISettled.Won => [addItems];
}
