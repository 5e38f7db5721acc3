/*
 * Shows the two packs, the days of the selected one and the buttons that still apply.
 * SelectGiftType points pages and days at a pack and ends in GetRewardRefresh, which sets what is
 * visible from ShopDataMgr. While enabled, the same refresh runs on OnNewRoleGiftRefreshAction, so
 * the buy buttons need no callback of their own.
 */
namespace Tovik.Game;

/// <summary>Two packs of three days for new players, one of them open.</summary>
public sealed class NewDaysGiftDlg : Component
{
    /// <summary>
    /// In the order of pageList: OnWake pairs the two by index, so there can be no more pages than
    /// entries here.
    /// </summary>
    private static readonly int[] allPayArray = [DaysGiftInfo.First, DaysGiftInfo.Second];

    public List<UINewDaysGiftItem> giftList = [];
    public List<UINewDaysGiftPage> pageList = [];

    /// <summary>Gone once they are no longer sold.</summary>
    public Node timeGo = null!;
    public UICountdown timeText = null!;
    public Node payBtnGo = null!;
    public Text priceText = null!;
    public Node allPayBtnGo = null!;
    public Text allPriceText_01 = null!;
    public Text allPriceText_02 = null!;

    /// <summary>In the place of both buttons.</summary>
    public Node restGo = null!;

    private int curPayId = DaysGiftInfo.First;

    private static ShopDataMgr Shop => ShopDataMgr.Instance;

    public static bool IsSold => ShopDataMgr.NewRoleGiftEnd > World.Current.Clock.Utc();

    public void SelectGiftType(int payId)
    {
        curPayId = payId;
        foreach (var page in pageList)
            page.Selected(payId);
        for (var day = 1; day <= giftList.Count; day++)
            giftList[day - 1].InitData(payId, day);
        priceText.text = Shop.GetShopPopupPrice(payId);
        GetRewardRefresh();
    }

    public void GetRewardRefresh()
    {
        foreach (var page in pageList)
            page.Refresh();
        foreach (var day in giftList)
            day.RefreshReward();
        // With only the first pack bought, its page shows restGo, while the second page still has
        // its own buy button. The offer for both is gone by then, but the countdown stays until
        // both are bought or the sale ends.
        payBtnGo.On = IsSold && !Shop.CheckNewGiftBuy(curPayId);
        allPayBtnGo.On = IsSold && !allPayArray.Any(Shop.CheckNewGiftBuy);
        timeGo.On = IsSold && !allPayArray.All(Shop.CheckNewGiftBuy);
        restGo.On = !payBtnGo.On && !allPayBtnGo.On;
    }

    public void Btn_OnBuyGiftClick() => WindowNodeControl.Instance!.Buy(curPayId, "NewDaysGift");

    public void Btn_OnBuyAllGiftClick() => WindowNodeControl.Instance!.Buy(DaysGiftInfo.Both, "NewDaysGift");

    public void Btn_OnCloseClick()
    {
        Get<NewUIDlg>()!.Hide();
        WindowNodeControl.Instance?.OnDequeueActionInvoke();
    }

    protected override void OnWake()
    {
        for (var i = 0; i < pageList.Count; i++)
            pageList[i].InitData(allPayArray[i], this);
        allPriceText_01.Show(() => Shop.GetShopPopupPrice(DaysGiftInfo.Compared));
        allPriceText_02.Show(() => Shop.GetShopPopupPrice(DaysGiftInfo.Both));
    }

    protected override void OnEnable()
    {
        Shop.OnNewRoleGiftRefreshAction += GetRewardRefresh;
        // Runs on each enabling, so the pack selected last comes back with its current states.
        SelectGiftType(curPayId);
        timeText.Until(ShopDataMgr.NewRoleGiftEnd, EndSale);
    }

    /// <summary>Whoever has bought a pack stays for its days.</summary>
    private void EndSale()
    {
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
        if (Shop.CheckNewDaysGiftEnter())
            GetRewardRefresh();
        else
            Btn_OnCloseClick();
    }

    protected override void OnDisable() => Shop.OnNewRoleGiftRefreshAction -= GetRewardRefresh;
}
