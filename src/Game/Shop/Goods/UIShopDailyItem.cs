/*
 * Shows one place of the daily shop on the UIGood beside it and sells what stands there. While
 * enabled it redraws on OnShopChange, so a new server list reaches the card by itself. A click
 * buys at the price on the card or, when the deal can't be sold as shown, fetches the list. A
 * purchase ends in such a fetch too.
 */
namespace Tovik.Game;

/// <summary>A deal of the day. The first place gives diamonds, once for nothing and then for videos.</summary>
public sealed class UIShopDailyItem : Component
{
    private const int FreePlace = 1;

    public int positionId = FreePlace;

    private static ShopDataMgr Shop => ShopDataMgr.Instance;

    /// <summary>
    /// Looked up afresh at each use, since a new list clears the dictionary and puts other records
    /// in it.
    /// </summary>
    private GoodsItemData Goods => Shop.GetGoodsItem(positionId);

    private UIGood Card => Get<UIGood>()!;

    private static ConfigAssetsMgr Tables => ConfigAssetsMgr.Instance;

    public void Btn_OnBuyClick()
    {
        // What is only known from the table has no price on the server yet, and what was just bought has another one.
        if (Shop.IsForSale(Goods))
            Card.Buy(() => Take(Goods, Card.Good.Price));
        else
            Loads.Instance.Fetch(Op.ShopDailyInfoList);
    }

    protected override void OnEnable()
    {
        Shop.OnShopChange += Refresh;
        Refresh();
        if (positionId == FreePlace)
            TAStatisticsControl.Instance.DoStatistics_ADShow(AdLocation.ShopDaily);
    }

    protected override void OnDisable() => Shop.OnShopChange -= Refresh;

    private void Refresh()
    {
        var goods = Goods;
        Card.Show(new(PriceOf(goods))
        {
            Item = new() { itemId = goods.itemId, number = goods.awardNum },
            ReadyAt = goods.readyAt,
            Discount = positionId == FreePlace ? 10 : goods.discount,
            IsSold = goods.IsSold,
        });
    }

    private static Price PriceOf(GoodsItemData goods)
    {
        var row = Tables._shopDailyConfig[goods.index];
        // The row's currency counts only when no video is due, and the amount then comes from the
        // goods, not from the row.
        return Tables.NeedsVideo(row, goods.dailyBuyTimes) ? Price.Video(AdLocation.ShopDaily) : Price.Of(row.payType, goods.payNum);
    }

    private Request Take(GoodsItemData goods, Price price) => Claims.Take(this, ServerSystem.BuyDailyGoods(goods.index), $"ShopDaily{price.By}", _ =>
    {
        TAStatisticsControl.Instance.DoStatistics_StoreBuy("ShopDaily", $"Daily{positionId}", goods.awardNum, $"{(int)price.By}", price.Number);
        TaskRecordControl.Instance.TaskStatistics(Enums.TaskOverAllType.ShopBuy_Daily, 1);
        // Keeps IsForSale false until the new list has replaced this record, so another click
        // fetches instead of buying at the old price.
        goods.isListed = false;
        Loads.Instance.FetchAgain(Op.ShopDailyInfoList);
    });
}
