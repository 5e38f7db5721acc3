namespace Tovik.Game;

/// <summary>A deal of the daily shop.</summary>
public sealed class GoodsItemData
{
    public int index;
    public int itemId;
    public int awardNum;
    public int payNum;
    public int discount; // in tenths of the full price
    public int dailyBuyTimes; // left today

    /// <summary>When a video can bring it again.</summary>
    public DateTime readyAt;

    /// <summary>The server sells it. What is only known from the table is shown, but not sold.</summary>
    public bool isListed;

    public bool IsSold => dailyBuyTimes <= 0;

    /// <summary>It can be had now, if the price is paid.</summary>
    public bool IsReady => isListed && !IsSold && readyAt.IsPast();

    internal static GoodsItemData Of(DailyGoodsEntry entry) => new()
    {
        index = entry.index,
        itemId = entry.itemId,
        awardNum = entry.itemNum,
        payNum = entry.itemPrice,
        discount = entry.itemDiscount,
        dailyBuyTimes = entry.payCount,
        readyAt = Moments.In(entry.payCd),
        isListed = true,
    };

    /// <summary>What the table has for a place, until the server's list has come.</summary>
    internal static GoodsItemData Of(ShopDailyInfo row)
    {
        var (itemId, number, discount) = (row.awardList[0].params_1, row.numberList[0].params_1, row.discountList[0].params_1);
        return new()
        {
            index = row.index,
            itemId = itemId,
            awardNum = number,
            payNum = ConfigAssetsMgr.Instance.Of(row, itemId, number, discount),
            discount = discount,
            dailyBuyTimes = FromTable,
        };
    }

    private const int FromTable = 10;
}
