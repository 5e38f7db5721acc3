namespace Tovik.Protocol;

/// <summary>Goods of the limited event, and how often they were bought.</summary>
public sealed record EventGoodsEntry(int index, int buyCnt, int state)
{
    /// <summary>The state at the limit; 0 before.</summary>
    public const int SoldOut = 2;
}
