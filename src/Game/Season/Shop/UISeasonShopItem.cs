/*
 * Shows one good of the season's shop and sells it. InitData sets the good and fills its contents,
 * then Refresh draws name, remaining purchases, league lock and price; the purchase relies on the
 * lock that Refresh has set. UIGood handles the payment step, and the claim that follows books the
 * good in SeasonDataMgr.
 */
namespace Tovik.Game;

/// <summary>Something that the season's shop sells.</summary>
public sealed class UISeasonShopItem : Component
{
    private const int LeftText = 6000027;
    private const int LockedText = 7520028;
    private const float CellSize = 150;

    public Text nameText = null!;
    public Text timesText = null!;

    /// <summary>Covers what a higher league sells.</summary>
    public Node maskGo = null!;
    public Text unlockedText = null!;

    /// <summary>For goods with several things in them.</summary>
    public Node? groupTrans;
    public Template? itemGo;

    private SeasonShopInfo m_Info = new();

    private static SeasonDataMgr Data => SeasonDataMgr.Instance;
    private static ConfigAssetsMgr Tables => ConfigAssetsMgr.Instance;

    private UIGood Card => Get<UIGood>()!;

    public void InitData(SeasonShopInfo good)
    {
        m_Info = good;
        if (groupTrans != null)
            itemGo?.Fill(groupTrans, good.awardList, CellSize);
    }

    public void Refresh()
    {
        var left = Data.LeftOf(m_Info);
        // For goods sold for money, price is the key of a row in the pay table, which also has the
        // name. Others are named after their first item.
        nameText.Show(m_Info.payType == SeasonShopInfo.ForMoney ? Tables._payConfig[m_Info.price].desLanguageId : Tables._itemConfig[m_Info.awardList[0].itemId].nameId);
        timesText.text = LanguageMgr.Format(LeftText, left);
        timesText.Node.On = left > 0;
        maskGo.On = Data.snRecord.danLv < m_Info.danLimit;
        if (maskGo.On)
            unlockedText.text = LanguageMgr.GetMessageByTextId(LockedText) + LanguageMgr.GetMessageByTextId(Tables._SeasonRewardConfig[m_Info.danLimit].desId);
        // A good with a group shows its contents there, so the card gets no single item.
        Card.Show(new(PriceOf(m_Info)) { Item = groupTrans == null ? m_Info.awardList[0].ConversionPropItem() : null, IsSold = left == 0, Tag = "SeasonGift" });
    }

    public void Btn_OnBuyClick()
    {
        // Copied, so that the answer books the good that was pressed even if InitData has set
        // another one meanwhile.
        var index = m_Info.index;
        if (!maskGo.On)
            Card.Buy(() => Claims.Take(this, ServerSystem.SeasonActivityGift(index), "SeasonExchange", _ => Data.BuyGift(index)));
    }

    private static Price PriceOf(SeasonShopInfo good) => good.payType switch
    {
        SeasonShopInfo.ForVideo => Price.Video(AdLocation.SeasonGift),
        SeasonShopInfo.ForMoney => Price.Money(good.price),
        _ => Price.Of(SeasonPrice.Coin, good.price),
    };
}
