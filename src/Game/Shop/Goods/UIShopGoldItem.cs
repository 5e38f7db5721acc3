namespace Tovik.Game;

/// <summary>A pack of gold, larger with every stage. The first place gives one for nothing each day, and some for videos.</summary>
public sealed class UIShopGoldItem : Component
{
    private const int Gold = (int)Enums.CurrencyType.Gold;

    public int payId = 1;

    private static ShopDataMgr Shop => ShopDataMgr.Instance;

    private UIGood Card => Get<UIGood>()!;

    private GoldBuyInfo Row => ConfigAssetsMgr.Instance._goldBuyConfig.GetInfo(Unlocking.Reached, payId)!;

    public void Btn_OnBuyClick()
    {
        // After a new stage the list is still that of the last one, and after a purchase none is there.
        if (Shop.GetGoldPack(payId)?.index != Row.index)
            Loads.Instance.Fetch(Op.GoldDataList).Locking(Button.Clicking!);
        else
            Card.Buy(() => Take(Row, Card.Good.Price));
    }

    protected override void OnEnable()
    {
        Shop.OnShopChange += Refresh;
        Refresh();
        if (payId == 1)
            TAStatisticsControl.Instance.DoStatistics_ADShow(AdLocation.ShopGold);
    }

    protected override void OnDisable() => Shop.OnShopChange -= Refresh;

    private void Refresh()
    {
        var (row, pack) = (Row, Shop.GetGoldPack(payId));
        Card.Show(new(pack?.state switch
        {
            GoldPackState.Free => Price.Free,
            GoldPackState.Video => Price.Video(AdLocation.ShopGold),
            _ => Price.Of(row.payId, row.price),
        })
        {
            Item = new() { itemId = Gold, number = row.goldNum },
            ReadyAt = pack?.readyAt ?? default,
        });
    }

    private Request Take(GoldBuyInfo row, Price price) => Claims.Take(this, ServerSystem.BuyGoldGoods(row.index), $"ShopGoldGet{payId}", _ =>
    {
        TAStatisticsControl.Instance.DoStatistics_StoreBuy("ShopGold", $"Gold{payId}", row.goldNum, $"{(int)price.By}", Math.Max(1, price.Number));
        Shop.shopGoldDic.Remove(row.index);
        Loads.Instance.FetchAgain(Op.GoldDataList);
    }, celebrate: _ => Card.Fly(Gold));
}
