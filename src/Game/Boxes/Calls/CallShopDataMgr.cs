/*
 * Mirrors what the player bought in the call box shops and which cards he holds. LoadingData
 * replaces all of it from a reply; after that BuyGift, GetPrivilegeAward and Bought keep it in
 * step with single purchases and claims. Each change ends in TellChange, upon which the shop's
 * cells, tabs and boxes read their state again. The Check methods work out the red points from the
 * same two dictionaries and the tables.
 */
namespace Tovik.Game;

/// <summary>The shops of the call boxes: what was bought today, and the cards that pay every day.</summary>
public sealed class CallShopDataMgr : IBuyer
{
    /// <summary>
    /// By call box id, then by goods id. A missing entry counts as nothing bought.
    /// </summary>
    private Dictionary<int, CallBoxRecord> cbRecord = [];
    private readonly Dictionary<int, PrivilegeData> privilegeDic = [];

    public static CallShopDataMgr Instance => Mirror.Of<CallShopDataMgr>();

    private static ConfigAssetsMgr Tables => ConfigAssetsMgr.Instance;

    /// <summary>
    /// An id that is none of the three named here falls to the hero module instead of throwing.
    /// </summary>
    public static Enums.GameModuleType ModuleOf(int callBoxId) => callBoxId switch
    {
        CallBoxInfo.Runes => Enums.GameModuleType.Call_Rune,
        CallBoxInfo.Relics => Enums.GameModuleType.Call_Skill,
        CallBoxInfo.Gear => Enums.GameModuleType.Call_Parts,
        _ => Enums.GameModuleType.Call_Hero,
    };

    public void LoadingData(CallBoxesReply reply)
    {
        // ToDictionary throws on a repeated key, so a reply may name each box once, and each good
        // once within its box.
        cbRecord = reply.callList.ToDictionary(box => box.callId, box => new CallBoxRecord { buyDic = box.shop.ToDictionary(good => good.goodsId, good => good.times) });
        // Cards are listed only while they are held, so clearing first closes those that the reply
        // no longer names.
        privilegeDic.Clear();
        foreach (var card in reply.callList.SelectMany(box => box.buy))
            privilegeDic[card.payId] = new() { isOpen = true, isGetAward = card.receive, dayNum = card.times };
        TellChange();
    }

    /// <summary>
    /// An unknown card is stored as a closed one, so the result is not null. Because this can add
    /// an entry, do not call it while looping over privilegeDic.
    /// </summary>
    public PrivilegeData GetPrivilegeData(int privilegeId) => privilegeDic.TryGetValue(privilegeId, out var card) ? card : privilegeDic[privilegeId] = new();

    /// <summary>How often it was bought today.</summary>
    public int GetGiftNumber(int callId, int goodsId) => cbRecord.GetValueOrDefault(callId)?.buyDic.GetValueOrDefault(goodsId) ?? 0;

    public void BuyGift(int callId, int goodsId)
    {
        if (!cbRecord.TryGetValue(callId, out var record))
            cbRecord[callId] = record = new();
        record.buyDic[goodsId] = record.buyDic.GetValueOrDefault(goodsId) + 1;
        TellChange();
    }

    /// <summary>Today's award of a card was claimed.</summary>
    public void GetPrivilegeAward(int privilegeId)
    {
        GetPrivilegeData(privilegeId).isGetAward = true;
        TellChange();
    }

    void IBuyer.Bought(PayInfo product, OrderPush order)
    {
        // The flag can be null, and only a plain true stops here; null and false both go on to be
        // booked.
        if (order.isReturned == true)
            return;
        // The product is looked up among the goods and then among the cards; one that is in
        // neither changes nothing.
        if (Tables._CallShopConfig.SoldAs(product.id) is { } good)
            BuyGift(good.callBoxId, good.goodsId);
        if (Tables._CallVipConfig.GetInfo(product.id) is not { } card)
            return;
        // A fresh record replaces the old one: the days start again at the card's full number
        // instead of being added to those left, and today's award can be claimed again.
        privilegeDic[product.id] = new() { isOpen = true, dayNum = card.dayNum };
        TellChange();
    }

    /// <summary>The boxes that lie in wait in the menu. That of the gear is there so early that it never calls for attention.</summary>
    public bool CheckUnlock(int callBoxId) =>
        callBoxId is CallBoxInfo.Heroes or CallBoxInfo.Runes or CallBoxInfo.Relics && Unlocking.Passed(Tables._CallBoxConfig[callBoxId].OpensAfter);

    /// <summary>A gift can be had for a video.</summary>
    public bool CheckCallBuyRedPoint(int callBoxId)
    {
        if (!cbRecord.TryGetValue(callBoxId, out var record))
            return false;
        foreach (var good in Tables._CallShopConfig.GetInfoList(callBoxId))
            if (good.typeId == CallShopInfo.ForVideo && record.buyDic.TryGetValue(good.goodsId, out var bought) && bought < good.buyNum)
                return true;
        return false;
    }

    /// <summary>The day's video or the award of a card waits.</summary>
    public bool CheckPrivilegeRedPoint(int callBoxId)
    {
        // A false answer about the video lights the point by itself, before any card is looked at.
        if (!ModuleDataMgr.Instance.CheckModuleVideoShow(ModuleOf(callBoxId)))
            return true;
        // The dictionary mixes the cards of all boxes, so the table row decides whose card it is.
        // A card without a row matches no box.
        foreach (var (payId, card) in privilegeDic)
            if (card is { isOpen: true, isGetAward: false } && Tables._CallVipConfig.GetInfo(payId)?.callBoxId == callBoxId)
                return true;
        return false;
    }

    /// <summary>
    /// The lock is tested first, so a locked box shows no point whatever waits in its shop.
    /// </summary>
    public bool CheckCallBoxRedPoint(int callBoxId) => CheckUnlock(callBoxId) && (CheckPrivilegeRedPoint(callBoxId) || CheckCallBuyRedPoint(callBoxId));

    public bool CheckAllRedPoint()
    {
        foreach (var box in Tables._CallBoxConfig.GetAllInfoList())
            if (CheckCallBoxRedPoint(box.callBoxId))
                return true;
        return false;
    }

    /// <summary>
    /// Raise this after the data has changed, since the listeners read it back from here.
    /// </summary>
    private static void TellChange() => EventManager.Instance.OnMainRedPointRefreshEvent.Raise();

    private sealed class CallBoxRecord
    {
        /// <summary>How often each good was bought today.</summary>
        public Dictionary<int, int> buyDic = [];
    }

    public sealed class PrivilegeData
    {
        public bool isOpen;

        /// <summary>The days left, with today.</summary>
        public int dayNum;
        public bool isGetAward;
    }
}
