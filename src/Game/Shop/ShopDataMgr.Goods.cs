namespace Tovik.Game;

// What stands in the shop: deals, packs and chests, as the server's lists name them.
public sealed partial class ShopDataMgr : IBuyer, IActivity
{
    private const int FreePlace = 1;

    public readonly Dictionary<int, GoodsItemData> dailyDic = [];
    public readonly Dictionary<int, ChestInfoC> dailyChestDic = [];
    public readonly Dictionary<int, ShopGoldClass> shopGoldDic = [];
    public readonly Dictionary<int, ActivityBoxRecord> activityBoxDic = [];
    private readonly HashSet<int> doubledPacks = [];

    /// <summary>Points that chests have brought, towards a super piece.</summary>
    public int boxScoreAccumulate;

    /// <summary>When new deals come.</summary>
    public DateTime refreshAt;

    /// <summary>A list has come, or something was bought: whoever shows the shop looks again.</summary>
    public event Action? OnShopChange;

    public int GetBoxScoreAccumulate => boxScoreAccumulate;

    private static ConfigAssetsMgr Tables => ConfigAssetsMgr.Instance;

    public void LoadingDailyData(DailyShopReply reply)
    {
        dailyDic.Clear();
        foreach (var entry in reply.dailyShopList)
            dailyDic[Tables._shopDailyConfig[entry.index].positionId] = GoodsItemData.Of(entry);
        refreshAt = Moments.In(reply.refreshSeconds);
        TellChange();
    }

    public void LoadingChestData(ChestsReply reply)
    {
        dailyChestDic.Clear();
        foreach (var entry in reply.boxList)
            dailyChestDic[entry.boxId] = ChestInfoC.Of(entry);
        LoadingBpxScoreData(reply.boxScore);
    }

    public void LoadingShopGoldData(GoldPacksReply reply)
    {
        shopGoldDic.Clear();
        foreach (var entry in reply.buyGoldList)
            shopGoldDic[entry.index] = ShopGoldClass.Of(entry);
        TellChange();
    }

    public void LoadingDiamondData(DiamondPacksReply reply)
    {
        doubledPacks.Clear();
        foreach (var entry in reply.payList)
            if (entry.enableDouble)
                doubledPacks.Add(entry.payid);
        TellChange();
    }

    /// <summary>The chest points after an exchange.</summary>
    public void LoadingBpxScoreData(int num)
    {
        boxScoreAccumulate = num;
        TellChange();
    }

    /// <summary>Its next purchase counts double.</summary>
    public bool IsDoubled(int payId) => doubledPacks.Contains(payId);

    /// <summary>The goods of a place of the daily shop.</summary>
    public GoodsItemData GetGoodsItem(int gId) => dailyDic.TryGetValue(gId, out var goods) ? goods
        : dailyDic[gId] = GoodsItemData.Of(Tables._shopDailyConfig.GetInfo(Unlocking.Reached, gId) ?? throw new InvalidOperationException("The daily shop has no rows."));

    /// <summary>The server sells it as it is shown. At midnight another deal gets its number, and then only the new list tells which.</summary>
    public bool IsForSale(GoodsItemData goods) => goods.isListed && !refreshAt.IsPast();

    public ChestInfoC GetChestInfo(int boxId) => dailyChestDic.GetValueOrDefault(boxId) ?? new() { boxId = boxId };

    /// <summary>The pack of gold at a place, as the server's last list had it; null until one has come.</summary>
    public ShopGoldClass? GetGoldPack(int positionId)
    {
        foreach (var pack in shopGoldDic.Values)
            if (Tables._goldBuyConfig.GetInfo(pack.index)?.positionId == positionId)
                return pack;
        return null;
    }

    public ActivityKind Kind => ActivityKind.FairChest;

    /// <summary>A fair chest can be opened now, until its activity ends.</summary>
    public void Begin(ActivityEntry run)
    {
        activityBoxDic[run.activeId] = new() { activityId = run.activeId, index = run.index };
        TellChange();
    }

    public DateTime GetActivityBoxTime(int boxId) => activityBoxDic.GetValueOrDefault(boxId)?.time ?? Moments.Now;

    public bool CheckActivityBoxOpen(int boxId) => !GetActivityBoxTime(boxId).IsPast();

    public bool CheckEveryOneActivityBoxOpen() => CheckActivityBoxOpen(BoxInfo.Fair) || CheckActivityBoxOpen(BoxInfo.SecondFair);

    /// <summary>Something in the shop can be had without diamonds.</summary>
    public bool CheckShopPanelRedPoint() =>
        boxScoreAccumulate >= Tables.GetCommonParam().EqptExchangeValue
        || IsReady(BoxInfo.Silver) || IsReady(BoxInfo.Gold)
        || dailyDic.GetValueOrDefault(FreePlace) is { IsReady: true }
        || GetGoldPack(FreePlace) is { IsFreeNow: true };

    /// <summary>What a product changes in the shop besides the items.</summary>
    public void Bought(PayInfo product, OrderPush order)
    {
        if (doubledPacks.Remove(product.id))
            TellChange();
        if (Tables._activityGiftConfig.GetInfo(product.id) != null)
            BuyActivityGift(product.id);
        if (Tables._monthConfig.GetInfoByPayId(product.id) is { } card)
            BuyMonthCard(card);
        if (Tables._foundationConfig.SoldBy(product.id) is { } fund)
            BuyFoundation(fund.Round, fund.Track);
        BoughtGift(product, order);
        BoughtTimeGift(product);
        BoughtPiggyBank(product);
        foreach (var pack in DaysGiftInfo.SoldBy(product.id))
            BuyNewRoleGift(pack);
        foreach (var gift in Tables._stageGiftConfig.lists)
            if (gift.id == product.id)
                PlayerDataMgr.Instance.BuyChapterGiftRecord(gift.chapterLimit);
    }

    private bool IsReady(int boxId) => dailyChestDic.GetValueOrDefault(boxId) is { IsReady: true };

    private void TellChange()
    {
        OnShopChange.Raise();
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
    }
}
