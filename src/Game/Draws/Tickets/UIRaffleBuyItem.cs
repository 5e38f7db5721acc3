namespace Tovik.Game;

/// <summary>A pack of the ticket raffle, sold a few times for money.</summary>
public sealed class UIRaffleBuyItem : Component
{
    private const int BoughtText = 9010052;
    private const float CellSize = 112;

    public Text nameText = null!;
    public Text buyTimesText = null!;
    public Node awardGroup = null!;
    public Template awardItem = null!;

    private int m_PayId;

    private UIGood Card => Get<UIGood>()!;

    private PayInfo Product => ConfigAssetsMgr.Instance._payConfig[m_PayId];

    public void InitData(int payId)
    {
        m_PayId = payId;
        awardItem.Fill(awardGroup, Product.awardList, CellSize);
        Refresh();
    }

    public void Refresh()
    {
        var (times, limit) = (RaffleDataMgr.Instance.GetBuyGiftTimes(m_PayId), ConfigAssetsMgr.Instance.GetCommonParam().NewRaffleGiftNum);
        nameText.Show(Product.desLanguageId);
        buyTimesText.text = $"{LanguageMgr.GetMessageByTextId(BoughtText)} {times}/{limit}";
        Card.Show(new(Price.Money(m_PayId)) { IsSold = times >= limit, Tag = "NewRaffleGift" });
    }

    public void Btn_OnBuyClick() => Card.Buy(won: Claims.Celebrate);
}
