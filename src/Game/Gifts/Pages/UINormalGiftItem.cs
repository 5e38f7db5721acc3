namespace Tovik.Game;

/// <summary>A gift in the window: what peeps out of its box, what is in it, and its price.</summary>
public sealed class UINormalGiftItem : Component
{
    public Node openGo = null!;
    public Node getGo = null!;

    /// <summary>What peeps out, the one in the middle first.</summary>
    public List<Image> peepList = [];
    public List<Image> iconList = [];
    public List<Text> numberList = [];
    public Node superValueGo = null!;
    public Text superValueText = null!;

    private GiftInfo m_GiftInfo = new();

    private static ShopDataMgr Shop => ShopDataMgr.Instance;
    private static ConfigAssetsMgr Tables => ConfigAssetsMgr.Instance;

    private UIGood Card => Get<UIGood>()!;

    internal static AdLocation PlaceOf(int pageId) => pageId switch { GiftInfo.Day => AdLocation.DailyGift, GiftInfo.Week => AdLocation.WeekGift, _ => AdLocation.MonthGift };

    public void InitData(GiftInfo info)
    {
        m_GiftInfo = info;
        CreateAwardItem();
        RefreshShow();
    }

    public void RefreshShow()
    {
        var isTaken = Shop.IsCheckGiftBuy(m_GiftInfo.pageId, m_GiftInfo.id);
        var price = m_GiftInfo.payType switch
        {
            GiftInfo.ForMoney => Price.Money(m_GiftInfo.id),
            GiftInfo.ForVideo => Price.Video(PlaceOf(m_GiftInfo.pageId)),
            _ => Price.Free,
        };
        Card.Show(new(price) { IsSold = isTaken, Tag = $"NormalGift_Buy{m_GiftInfo.id}" });
        (getGo.On, openGo.On, Card.price.Node.On) = (isTaken, !isTaken, !isTaken);
        var times = m_GiftInfo.payType == GiftInfo.ForMoney ? Worth.Times(Tables, Tables._payConfig[m_GiftInfo.id], m_GiftInfo.awardList) : 0;
        superValueGo.On = times > 1;
        superValueText.text = $"x{times}";
    }

    public void Btn_OnBuyClick()
    {
        var gift = m_GiftInfo;
        Card.Buy(() => Claims.Take(this, ServerSystem.BuyNormalGiftByVedioOrFree(gift.id), Card.Good.Tag, _ => Shop.GiftBuySuccess(gift.pageId, gift.id)));
    }

    /// <summary>What usually lies in these boxes has an outline against the window's light.</summary>
    private static Picture? IconOf(int itemId) => Pictures.Find($"gifts/{Tables._itemConfig[itemId].iconName}") ?? ItemFace.IconOf(itemId);

    private void CreateAwardItem()
    {
        var awards = m_GiftInfo.AwardFor(Tables._offlineConfig.GetInfo(Unlocking.Reached)!);
        // The best of them stands in the middle, and others like it beside it.
        for (var i = 0; i < peepList.Count; i++)
            peepList[i].picture = IconOf(awards[awards.Count - 1 - i % awards.Count].itemId);
        for (var i = 0; i < iconList.Count; i++)
        {
            iconList[i].Node.On = numberList[i].Node.On = i < awards.Count;
            if (i >= awards.Count)
                continue;
            iconList[i].picture = IconOf(awards[i].itemId);
            numberList[i].text = Price.Written(awards[i].number);
        }
    }
}
