namespace Tovik.Protocol;

/// <summary>The time of the last rename: Unix milliseconds as text.</summary>
public sealed record RoleCardReply(string expireTime, List<Item>? paid = null) : Reply, ISettled
{
    IReadOnlyList<Item> ISettled.Paid => paid ?? [];
}
