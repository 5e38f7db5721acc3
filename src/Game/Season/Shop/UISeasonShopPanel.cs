/*
 * Builds a cell for each configured good and keeps the open tab, league, coins, countdown and red
 * point in step with the season. OnWake makes the cells in itemList; OnEnable subscribes Refresh
 * to season, currency and language changes and opens the gifts; OnDisable takes the same three
 * handlers off. A change of tab ends in Refresh too.
 */
namespace Tovik.Game;

/// <summary>The season's shop: gifts, and goods for the coins that runs and tasks bring.</summary>
public sealed class UISeasonShopPanel : Component
{
    private const int Gifts = 0;
    private const int MyLeagueText = 7520020;

    public List<Node> panelList = [];

    /// <summary>Shown on the open tab.</summary>
    public List<Node> selectList = [];
    public Node giftGroupTrans = null!;
    public Template giftItemGo = null!;
    public Node exchangeGroupTrans = null!;
    public Template exchangeItemGo = null!;
    public UICountdown cdTimeText = null!;

    /// <summary>The player's league, on which it depends what he can buy.</summary>
    public Text curMaxDanText = null!;
    public UICountingText currencyText = null!;
    public Node redPointGo = null!;

    private readonly List<UISeasonShopItem> itemList = [];

    private static SeasonDataMgr Data => SeasonDataMgr.Instance;

    public void SelectPanel(int page)
    {
        // The lists run in step: index i is a page and the mark on its tab, so selectList needs an
        // entry for each panel.
        for (var i = 0; i < panelList.Count; i++)
            panelList[i].On = selectList[i].On = i == page;
        if (page == Gifts)
            TAStatisticsControl.Instance.DoStatistics_ADShow("SeasonGift", "SeasonGift");
        // Comes after the switch, because Refresh passes over cells that aren't active: called
        // earlier, it would miss those of the page just opened.
        Refresh();
    }

    public void Btn_OnCloseClick() => Node.On = false;

    protected override void OnWake()
    {
        foreach (var good in ConfigAssetsMgr.Instance._SeasonShopConfig.GetAllInfoList())
        {
            // Exchange goods go to their own group; any other shopType lands among the gifts.
            var cell = good.shopType == SeasonShopInfo.Exchange ? exchangeItemGo.Make(exchangeGroupTrans) : giftItemGo.Make(giftGroupTrans);
            itemList.Add(cell.Get<UISeasonShopItem>()!);
            itemList[^1].InitData(good);
        }
    }

    protected override void OnEnable()
    {
        Data.OnSeasonChange += Refresh;
        CurrencyMgr.Instance.OnRefreshCurrencyAction += Refresh;
        LanguageMgr.Instance.RefreshTextEvent += Refresh;
        SelectPanel(Gifts);
    }

    protected override void OnDisable()
    {
        Data.OnSeasonChange -= Refresh;
        CurrencyMgr.Instance.OnRefreshCurrencyAction -= Refresh;
        LanguageMgr.Instance.RefreshTextEvent -= Refresh;
    }

    private void Refresh()
    {
        cdTimeText.Until(Data.snRecord.endTime);
        curMaxDanText.text = LanguageMgr.GetMessageByTextId(MyLeagueText) + LanguageMgr.GetMessageByTextId(ConfigAssetsMgr.Instance._SeasonRewardConfig[Data.snRecord.danLv].desId);
        currencyText.Show(ProbabilityDropMgr.Held(SeasonPrice.Coin));
        redPointGo.On = Data.CheckShopGiftRedPoint();
        // A cell wakes when its page is first seen.
        foreach (var item in itemList)
            if (item.Node.Active)
                item.Refresh();
    }
}
