/*
 * Keeps what was taken from the day, week and month gift pages and the number of days with a
 * purchase, and works out from that what is taken, claimable or marked with a red point. A server
 * reply replaces this state in LoadingNormalGiftData, and purchases and claims then patch it
 * locally. All three paths end in TellGifts, which wakes the gift window and the red points.
 */
namespace Tovik.Game;

// The gift pages, and the presents for days with a purchase.
public sealed partial class ShopDataMgr
{
    private readonly Dictionary<int, NormalGiftRecord> giftRecordDic = [];
    private readonly List<int> usedRechargeAwardList = [];

    /// <summary>Days of this month on which a gift was bought.</summary>
    private int giftRechargeDays;

    /// <summary>The list has come, or something was taken.</summary>
    public event Action? OnGiftChange;

    public void LoadingNormalGiftData(GiftPagesReply reply)
    {
        giftRechargeDays = reply.dayNum;
        usedRechargeAwardList.Clear();
        usedRechargeAwardList.AddRange(reply.dayReward);
        (giftRecordDic[GiftInfo.Day], giftRecordDic[GiftInfo.Week], giftRecordDic[GiftInfo.Month]) = (Of(reply.day), Of(reply.week), Of(reply.month));
        TellGifts();

        // The ids are copied, so later purchases grow the record's own list and not the reply's.
        static NormalGiftRecord Of(GiftPageEntry page) => new() { usedIdList = [.. page.id], end = EndIn(page.offsetSeconds) };
    }

    /// <summary>It was taken, and has not come back yet.</summary>
    public bool IsCheckGiftBuy(int keyId, int giftId) => giftRecordDic.GetValueOrDefault(keyId) is { } page && Left(page.end) > 0 && page.usedIdList.Contains(giftId);

    public int GetGiftCdTime(int pageId) => Left(GetGiftEnd(pageId));

    /// <summary>In universal time, like the other ends.</summary>
    public DateTime GetGiftEnd(int pageId) => giftRecordDic.GetValueOrDefault(pageId)?.end ?? default;

    public void GiftBuySuccess(int pageId, int giftId)
    {
        // A gift can be taken before its page was loaded. The record made here lasts one day,
        // whatever the page, until a reply replaces it.
        if (!giftRecordDic.TryGetValue(pageId, out var page))
            giftRecordDic[pageId] = page = new() { end = World.Current.Clock.Utc().AddDays(1) };
        if (!page.usedIdList.Contains(giftId))
            page.usedIdList.Add(giftId);
        // Video and free gifts come here too, from UINormalGiftItem, so this counts gifts taken
        // and not only those paid for.
        AppData.Instance.buyNormalGiftTimes++;
        AppData.SaveData();
        TAStatisticsControl.Instance.UserSet(TAStatisticsControl.UserSetType.UserSet, "total_gift_num", AppData.Instance.buyNormalGiftTimes);
        TAStatisticsControl.Instance.DoStatistics_BuyNormalGift($"{giftId}");
        TellGifts();
    }

    public int GetGiftRechargeDays() => giftRechargeDays;

    public void SetGiftRechargeDays(int day) => giftRechargeDays = day;

    public bool IsCheckRechargeAward(int dayNum) => usedRechargeAwardList.Contains(dayNum);

    public void RecordRechargeAward(int dayNum)
    {
        if (!IsCheckRechargeAward(dayNum))
            usedRechargeAwardList.Add(dayNum);
        TellGifts();
    }

    /// <summary>A gift of that page can be had for a video, as far as anybody knows.</summary>
    public bool IsCheckNormalGiftVideo(int keyId)
    {
        if (!giftRecordDic.ContainsKey(keyId))
            return true;
        // Once the end of the page has passed, IsCheckGiftBuy is false for its gifts, so taken
        // ones count as available again even before a new reply.
        foreach (var gift in Tables._giftConfig.lists)
            if (gift is { giftType: Enums.GiftType.Permanent, payType: GiftInfo.ForVideo } && gift.pageId == keyId && !IsCheckGiftBuy(keyId, gift.id))
                return true;
        return false;
    }

    public bool IsCheckAccumulateBuyReward()
    {
        // With giftRechargeDays at 3, an unclaimed present for day 3 counts and one for day 4 does
        // not.
        foreach (var day in GiftInfo.PresentDays)
            if (day <= giftRechargeDays && !IsCheckRechargeAward(day))
                return true;
        return false;
    }

    public bool CheckNormalGiftRedPoint() =>
        IsCheckAccumulateBuyReward() || IsCheckNormalGiftVideo(GiftInfo.Day) || IsCheckNormalGiftVideo(GiftInfo.Week) || IsCheckNormalGiftVideo(GiftInfo.Month);

    private void BoughtGift(PayInfo product, OrderPush order)
    {
        // The product's id doubles as the gift's id; a product that is no gift for money is left
        // alone.
        if (Tables._giftConfig.GetInfo(product.id) is not { payType: GiftInfo.ForMoney } gift)
            return;
        // The day count must be set before GiftBuySuccess, which tells the listeners that read it.
        // An order without a count keeps the old one.
        SetGiftRechargeDays(order.buyDayGiftCount ?? giftRechargeDays);
        GiftBuySuccess(gift.pageId, gift.id);
    }

    private void TellGifts()
    {
        OnGiftChange.Raise();
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
    }
}
