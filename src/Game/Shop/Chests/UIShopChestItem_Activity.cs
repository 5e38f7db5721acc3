namespace Tovik.Game;

/// <summary>A chest that is only there as long as its fair lasts.</summary>
public sealed class UIShopChestItem_Activity : UIShopChestItem
{
    public UICountdown remainText = null!;

    protected override void OnEnable()
    {
        base.OnEnable();
        remainText.Until(ShopDataMgr.Instance.GetActivityBoxTime(boxId), () => Loads.Instance.FetchAgain(Op.ChestList));
    }
}
