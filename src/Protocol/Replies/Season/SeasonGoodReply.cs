namespace Tovik.Protocol;

/// <summary>What was bought in the season's shop, and what it cost.</summary>
public sealed record SeasonGoodReply(List<Item> items, List<Item> constItems) : Reply, ISettled
{
    IReadOnlyList<Item> ISettled.Won => items;

    IReadOnlyList<Item> ISettled.Paid => constItems;
}
