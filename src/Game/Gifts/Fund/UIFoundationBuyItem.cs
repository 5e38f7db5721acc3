/*
 * Shows whether one track of a round is bought, and sells it if not; the panel calls RefreshData
 * after a purchase.
 */
namespace Tovik.Game;

/// <summary>The pot of a track, with what its plant costs.</summary>
public sealed class UIFoundationBuyItem : Component
{
    public Node purchaseGo = null!;
    public Node? buyGo;
    public Text? priceText;

    private int roundId = 1;
    private int foundationId = FoundationInfo.Free;

    private bool IsBuy => ShopDataMgr.Instance.GetFoundationBuyType(foundationId, roundId);

    /// <summary>
    /// One row, looked up with 0, gives the pay id for the whole round, so the round must have it.
    /// The price and the purchase both use this id.
    /// </summary>
    private int PayId => ConfigAssetsMgr.Instance._foundationConfig.GetInfo(roundId, 0)!.PayIdOf(foundationId);

    public void InitData(int round, int track)
    {
        (roundId, foundationId) = (round, track);
        priceText?.text = ShopDataMgr.Instance.GetShopPopupPrice(PayId);
        RefreshData();
    }

    public void RefreshData()
    {
        purchaseGo.On = IsBuy;
        buyGo?.On = !IsBuy;
    }

    public void Btn_OnBuyClick()
    {
        if (!IsBuy)
            WindowNodeControl.Instance!.Buy(PayId, "FoundationBuy");
    }
}
