namespace Tovik.Protocol;

/// <summary>The answer to an operation on a time box: the box as it is now or, once it is open, what was in it.</summary>
public sealed record BoxReply(TimeBoxEntry? box = null, List<Item>? items = null, int? payDiamond = null) : Reply, ISettled
{
    private const int Diamond = 1;

    IReadOnlyList<Item> ISettled.Won => items ?? [];

    IReadOnlyList<Item> ISettled.Paid => payDiamond > 0 ? [new(Diamond, payDiamond.Value)] : [];
}
