namespace Tovik.Protocol;

/// <summary>A tool was used.</summary>
/// <param name="item">Its id, and how many are left.</param>
public sealed record BoardToolReply(List<int> item, BoardReply state) : Reply, ISettled
{
    IReadOnlyList<Item> ISettled.Paid => [new(item[0], 1)];
}
