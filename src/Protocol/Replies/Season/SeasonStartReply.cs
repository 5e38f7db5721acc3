namespace Tovik.Protocol;

/// <summary>A run of the season that was begun, or what a mop-up has brought in its place.</summary>
/// <param name="times">Today's runs, with this one.</param>
/// <param name="maxScore">His best one of this season.</param>
/// <param name="useList">All that was paid.</param>
public sealed record SeasonStartReply(int times, long maxScore, List<Item> useList, List<Item> items) : Reply, ISettled
{
    IReadOnlyList<Item> ISettled.Won => items;

    IReadOnlyList<Item> ISettled.Paid => useList;
}
