/*
 * Shows one good of a call box shop with its awards, what is left today and its price. InitData
 * sets the good, and Refresh redraws the count and price on enabling and on each red point event.
 * A claimed purchase is booked through BuyGift, which raises that event and so brings the new
 * count back here.
 */
namespace Tovik.Game;

/// <summary>Something that the shop of a call box sells a few times a day.</summary>
public sealed class UICallGiftItem : Component
{
    private const int LeftText = 1012012;
    private const float CellSize = 150;

    public Text nameText = null!;
    public Text timesText = null!;
    public Node awardGroup = null!;
    public Template awardItem = null!;

    /// <summary>
    /// Starts as an empty row with index 0, by which Refresh knows that no good was set yet.
    /// </summary>
    private CallShopInfo m_Info = new();

    private static CallShopDataMgr Data => CallShopDataMgr.Instance;

    private UIGood Card => Get<UIGood>()!;

    public void InitData(CallShopInfo good)
    {
        m_Info = good;
        awardItem.Fill(awardGroup, good.awardList, CellSize);
        nameText.Show(good.mesId);
        Refresh();
        if (good.typeId == CallShopInfo.ForVideo)
            TAStatisticsControl.Instance.DoStatistics_ADShow(AdLocation.CallShopFree);
    }

    public void Btn_OnBuyClick()
    {
        // The callbacks keep this good even if InitData gives the cell another one before they
        // run.
        var good = m_Info;
        Card.Buy(() => Claims.Take(this, ServerSystem.BuyCallShopGift(good.callBoxId, good.goodsId), "CallShop", _ => Data.BuyGift(good.callBoxId, good.goodsId)));
    }

    protected override void OnEnable()
    {
        EventManager.Instance.OnMainRedPointRefreshEvent += Refresh;
        Refresh();
    }

    protected override void OnDisable() => EventManager.Instance.OnMainRedPointRefreshEvent -= Refresh;

    private void Refresh()
    {
        if (m_Info.index == 0 || !Running)
            return;
        // With 3 a day and 1 bought, 2 are left. More bought than allowed still shows 0, which
        // marks the good as sold.
        var left = Math.Max(0, m_Info.buyNum - Data.GetGiftNumber(m_Info.callBoxId, m_Info.goodsId));
        timesText.text = $"{LanguageMgr.GetMessageByTextId(LeftText)}{left}/{m_Info.buyNum}";
        var price = m_Info.typeId switch
        {
            CallShopInfo.ForVideo => Price.Video(AdLocation.CallShopFree),
            CallShopInfo.ForMoney => Price.Money(m_Info.price),
            _ => Price.Of((int)Enums.CurrencyType.Diamond, m_Info.price),
        };
        Card.Show(new(price) { IsSold = left == 0, Tag = "CallShop", DiamondOffer = "CallShop" });
    }
}
