/*
 * Draws the merchant's goods at one place on a UIGood and buys them for diamonds. It redraws on
 * OnRefreshSecretShopItem, and the dialog calls Appear once the goods have loaded. A purchase
 * books the sale in the shop before the run is kept.
 */
namespace Tovik.Game;

/// <summary>A place in the merchant's coat. It stays empty without goods.</summary>
public sealed class UISecretShopItem : Component
{
    private const int Diamond = (int)Enums.CurrencyType.Diamond;
    /// <summary>
    /// Handled apart twice: a player who is whole can't buy it, and it heals as soon as the
    /// purchase succeeds.
    /// </summary>
    private const int Meat = 212;

    /// <summary>In tenths of the full price. What costs less saves much.</summary>
    private const int Cheap = 7;

    public int positionId;
    public Text nameText = null!;

    /// <summary>The badge of a discount.</summary>
    public Picture smallSaving = null!;
    public Picture largeSaving = null!;

    private static ShopDataMgr Shop => ShopDataMgr.Instance;

    private UIGood Card => Get<UIGood>()!;

    public void Btn_OnBuyClick()
    {
        // Stops here both for an empty place and for goods with no purchase left.
        if (Shop.GetSecrectShopItem(positionId) is not { buyTimes: > 0 } goods)
            return;
        // His HP can't be seen here.
        if (goods.itemId == Meat && Player.Instance.IsWhole)
            Card.price.Node.Shake();
        else
            Card.Buy(() => Take(goods));
    }

    internal void Appear(float after)
    {
        // Starts at nothing and grows after its wait, 0.14 seconds for the third place. The dialog
        // has set the time scale to 0, hence Real.
        Node.Scale = default;
        Node.Motion().Real().Wait(after).ScaleTo(1, 0.3f).Ease(Ease.OutBack);
    }

    protected override void OnEnable()
    {
        Shop.OnRefreshSecretShopItem += Refresh;
        Refresh();
    }

    protected override void OnDisable() => Shop.OnRefreshSecretShopItem -= Refresh;

    private void Refresh()
    {
        var goods = Shop.GetSecrectShopItem(positionId);
        // Only hidden and closed to touch, not switched off, so it still hears when goods come.
        Get<Group>()!.alpha = goods == null ? 0 : 1;
        Get<Group>()!.touch = goods != null;
        if (goods == null)
            return;
        nameText.Show(ConfigAssetsMgr.Instance._itemConfig[goods.itemId].nameId);
        Card.Show(new(Price.Of(Diamond, goods.payNum))
        {
            Item = new() { itemId = goods.itemId, number = goods.awardNum },
            Discount = goods.discount,
            IsSold = goods.buyTimes <= 0,
            DiamondOffer = "Secret",
        });
        // A discount of 6 gets the large badge, 7 the small one.
        Card.discountGo!.Get<Image>()!.picture = goods.discount < Cheap ? largeSaving : smallSaving;
    }

    private Request Take(SecrectShopItem goods) => Claims.Take(this, ServerSystem.BuySecretShopItem(goods.index), "ShopSecret", _ =>
    {
        // He may have met the merchant at his last gasp.
        if (goods.itemId == Meat)
            Player.Instance.RecoveryHp(1, false);
        // The shop books by place, while the request above names the goods by index.
        Shop.BuySecrectShopItem(goods.positionId);
        GameInsideData.Instance.KeepRun();
    });
}
