namespace Tovik.Protocol;

/// <summary>The boxes of a mop-up, all of which have found a place, and what it cost.</summary>
public sealed record MopUpReply(List<WonBox> boxList, List<Item> consumeList) : Reply, ISettled
{
    IReadOnlyList<Item> ISettled.Paid => consumeList;
}
