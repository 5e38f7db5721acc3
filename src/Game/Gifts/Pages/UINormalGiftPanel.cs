/*
 * Runs the gift shop window: the page signs, the gifts of the selected page and the presents for
 * days with a purchase. OnWake hands the panel to its signs, whose clicks come back through
 * SelectGiftPage. Enabling the window asks for new data, listens to OnGiftChange and opens the day
 * page. Claim paints nothing itself: it records the present in ShopDataMgr, whose event leads to
 * Refresh.
 */
namespace Tovik.Game;

/// <summary>The gift shop: a window for the day, the week and the month, and presents for days with a purchase.</summary>
public sealed class UINormalGiftPanel : Component
{
    public List<UIGiftBtnItem> giftBtnItemList = [];

    /// <summary>The places in the window.</summary>
    public List<UINormalGiftItem> itemList = [];
    public UIMilestones milestones = null!;
    public Text dayText = null!;

    private int selectPageId;

    private static ShopDataMgr Shop => ShopDataMgr.Instance;
    private static ConfigAssetsMgr Tables => ConfigAssetsMgr.Instance;

    public void SelectGiftPage(int pageId)
    {
        if (pageId == selectPageId)
            return;
        selectPageId = pageId;
        CreateGiftItem(pageId);
        foreach (var page in giftBtnItemList)
            page.Select(pageId);
        TAStatisticsControl.Instance.DoStatistics_ADShow(UINormalGiftItem.PlaceOf(pageId));
    }

    public void Btn_OnCloseClick()
    {
        WindowNodeControl.Instance?.RefreshState([9]);
        Node.On = false;
        WindowNodeControl.Instance?.OnDequeueActionInvoke();
    }

    protected override void OnWake()
    {
        foreach (var page in giftBtnItemList)
            page.InitData(this);
    }

    protected override void OnEnable()
    {
        Loads.Instance.Fetch(Op.NormalDailyGiftData);
        Shop.OnGiftChange += Refresh;
        // Forgets the last selection. Otherwise SelectGiftPage would return early when the day
        // page was the last one open, and its gifts would not be built again.
        selectPageId = 0;
        SelectGiftPage(GiftInfo.Day);
        Refresh();
    }

    protected override void OnDisable() => Shop.OnGiftChange -= Refresh;

    private void CreateGiftItem(int pageId)
    {
        var gifts = Tables._giftConfig.GetInfoList(Enums.GiftType.Permanent, pageId).FindAll(gift => gift.IsUnlocked(Unlocking.Reached));
        // With 4 unlocked gifts and 6 places, the last two places are switched off.
        for (var i = 0; i < itemList.Count; i++)
        {
            itemList[i].Node.On = i < gifts.Count;
            if (i < gifts.Count)
                itemList[i].InitData(gifts[i]);
        }
    }

    private void Refresh()
    {
        foreach (var page in giftBtnItemList)
            page.Refresh();
        // A place that is off may still hold a gift of an earlier page, so it is passed over.
        foreach (var gift in itemList)
            if (gift.Node.On)
                gift.RefreshShow();
        var (days, rewards) = (Shop.GetGiftRechargeDays(), Tables.GetCommonParam().giftReward);
        dayText.Write(days);
        // The present for day 3 is entry 2 of giftReward, so that list must reach to the largest
        // of PresentDays. A click brings back a place in PresentDays, not a day.
        milestones.Show(days, [.. GiftInfo.PresentDays.Select(day => new Milestone(day, [rewards[day - 1]], Shop.IsCheckRechargeAward(day)))], place => Claim(GiftInfo.PresentDays[place]));
    }

    private void Claim(int day) => Claims.Take(this, ServerSystem.GetDailyGiftPayAward(day), "NormalGift_ScoreAward", _ =>
    {
        Shop.RecordRechargeAward(day);
        TAStatisticsControl.Instance.DoStatistics_NormalGiftRecordAward($"{day}");
    });
}
