namespace Tovik.Protocol;

/// <summary>A paid order that is given out: the answer to store credit, or what the socket tells of money.</summary>
/// <param name="payId">The product, for a game that was closed since it was ordered.</param>
/// <param name="paid">The store credit that it took; money isn't named.</param>
/// <param name="isReturned">He had it already, so its price has come back as store credit.</param>
/// <param name="buyDayGiftCount">For a gift: the days of this month with such a purchase.</param>
public sealed record OrderPush(string orderId, List<Item> items, int payId = 0, List<Item>? paid = null, bool? isReturned = null, int? buyDayGiftCount = null) : Reply, ISettled
{
    IReadOnlyList<Item> ISettled.Won => items;

    IReadOnlyList<Item> ISettled.Paid => paid ?? [];
}
