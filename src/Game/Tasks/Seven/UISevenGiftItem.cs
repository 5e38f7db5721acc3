namespace Tovik.Game;

/// <summary>A gift of a seven-day event.</summary>
public sealed class UISevenGiftItem : Component
{
    private const int BoughtText = 9010052;
    private const float CellSize = 112;

    public Text nameText = null!;
    public Text buyTimesText = null!;
    public Node awardGroup = null!;
    public Template awardItem = null!;

    private int m_PayId;
    private SevenDayDlg m_Dlg = null!;

    private UIGood Card => Get<UIGood>()!;

    public void InitData(int payId, SevenDayDlg dlg)
    {
        (m_PayId, m_Dlg) = (payId, dlg);
        awardItem.Fill(awardGroup, ConfigAssetsMgr.Instance._payConfig[payId].awardList, CellSize);
        Refresh();
    }

    public void Refresh()
    {
        var (times, limit) = (SevenDayDataMgr.Instance.GetGiftBuyTimes(m_PayId, m_Dlg.curActivityId), ConfigAssetsMgr.Instance.GetCommonParam().SevenGiftNum);
        nameText.Show(ConfigAssetsMgr.Instance._payConfig[m_PayId].desLanguageId);
        buyTimesText.text = $"{LanguageMgr.GetMessageByTextId(BoughtText)} {times}/{limit}";
        Card.Show(new(Price.Money(m_PayId)) { IsSold = times >= limit, Tag = "SevenDayGift" });
    }

    public void Btn_OnBuyClick() => Card.Buy(won: Claims.Celebrate);
}
