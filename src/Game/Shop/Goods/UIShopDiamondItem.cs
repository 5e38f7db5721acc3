namespace Tovik.Game;

/// <summary>A pack of diamonds. The first time it counts double. It also stands in the tip that opens where somebody ran short.</summary>
public sealed class UIShopDiamondItem : Component
{
    private const int Diamond = (int)Enums.CurrencyType.Diamond;

    public int payId = 101;

    /// <summary>The diamonds fly to their counter.</summary>
    public bool m_IsEffect = true;

    /// <summary>Tells the analytics where it is shown.</summary>
    public string windShowType = "Normal";

    private static ShopDataMgr Shop => ShopDataMgr.Instance;

    private UIGood Card => Get<UIGood>()!;

    public void Btn_OnBuyClick() => Card.Buy(won: won =>
    {
        var product = ConfigAssetsMgr.Instance._payConfig[payId];
        TAStatisticsControl.Instance.DoStatistics_StoreBuy($"ShopDiamond{windShowType}", $"Diamond{payId}", product.awardList[0].number, "Money", product.Dollars);
        if (!Running)
            Claims.Celebrate(won);
        else if (m_IsEffect && won.Count > 0)
            Card.Fly(Diamond);
    });

    protected override void OnEnable()
    {
        Shop.OnShopChange += Refresh;
        Refresh();
    }

    protected override void OnDisable() => Shop.OnShopChange -= Refresh;

    private void Refresh()
    {
        var diamonds = ConfigAssetsMgr.Instance._payConfig[payId].awardList[0].number;
        Card.Show(new(Price.Money(payId))
        {
            Item = new() { itemId = Diamond, number = diamonds },
            Bonus = Shop.IsDoubled(payId) ? diamonds : 0,
            Tag = $"ShopBuyDiamond{windShowType}",
        });
    }
}
