/*
 * Supplies LimitedPack with the purchases made, the limit and the tag of a gift in the dialog's
 * current activity.
 */
namespace Tovik.Game;

/// <summary>A gift of a seven-day event.</summary>
public sealed class UISevenGiftItem : LimitedPack
{
    private SevenDayDlg m_Dlg = null!;

    protected override int Times => SevenDayDataMgr.Instance.GetGiftBuyTimes(m_PayId, m_Dlg.curActivityId);

    protected override int Limit => ConfigAssetsMgr.Instance.GetCommonParam().SevenGiftNum;

    protected override string Tag => "SevenDayGift";

    public void InitData(int payId, SevenDayDlg dlg)
    {
        // Set before Fill, since Times reads the activity from it.
        m_Dlg = dlg;
        Fill(payId);
    }
}
