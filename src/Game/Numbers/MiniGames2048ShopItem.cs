/*
 * Fills one shop card from the config row of its goodsId and sells it for a video or for money.
 * OnWake loads the row and its rewards once; Refresh then redraws price and remaining purchases on
 * enabling and at each change of the board's data. A video claim passes its reply to
 * Get2048DataBack, whose event brings the card up to date.
 */
namespace Tovik.Game;

/// <summary>A good of the board's shop: some for a video, the larger ones for money, each so many times a day.</summary>
public sealed class MiniGames2048ShopItem : Component
{
    private const int LeftText = 9657050;

    public int goodsId = 1;
    public Text desTip = null!;
    public Text desTime = null!;
    public List<UIAwardItem> rewardItemList = [];

    private MergeShopInfo mergeShopInfo = new();

    private static MiniGames2048DataMgr Data => MiniGames2048DataMgr.Instance;

    private UIGood Card => Get<UIGood>()!;

    /// <summary>
    /// Goods 2 has its own ad location; any other id uses the first.
    /// </summary>
    private AdLocation Place => goodsId == 2 ? AdLocation.MiniGames2048Gift2 : AdLocation.MiniGames2048Gift1;

    public void Btn_OnBuyClick() => Card.Buy(() => Claims.Take(this, ServerSystem.BuyAD2048(goodsId), "2048", reply => Data.Get2048DataBack(reply.state)));

    protected override void OnWake()
    {
        mergeShopInfo = ConfigAssetsMgr.Instance._MergeShopConfig[goodsId];
        desTip.Show(mergeShopInfo.f_nameid);
        for (var i = 0; i < rewardItemList.Count; i++)
        {
            // Slots beyond the row's goods are hidden: with two goods and three slots, the third
            // goes off.
            rewardItemList[i].Node.On = i < mergeShopInfo.f_goods.Count;
            if (i < mergeShopInfo.f_goods.Count)
                rewardItemList[i].InitData(new() { itemId = mergeShopInfo.f_goods[i].id, number = mergeShopInfo.f_goods[i].num });
        }
    }

    protected override void OnEnable()
    {
        Data.OnGetRewardRefreshAction += Refresh;
        Refresh();
        if (mergeShopInfo.IsForVideo)
            TAStatisticsControl.Instance.DoStatistics_ADShow(Place);
    }

    protected override void OnDisable() => Data.OnGetRewardRefreshAction -= Refresh;

    private void Refresh()
    {
        // With a limit of 3 and 1 bought, 2 are left; at 0 or below the card is sold out. Before
        // the server's first state, nothing counts as bought.
        var left = mergeShopInfo.f_time - Data.Bought(mergeShopInfo);
        desTime.text = LanguageMgr.Format(LeftText, left);
        Card.Show(new(mergeShopInfo.IsForVideo ? Price.Video(Place) : Price.Money(mergeShopInfo.f_cost)) { IsSold = left <= 0, Tag = "2048" });
    }
}
