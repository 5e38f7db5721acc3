/*
 * Lights its frame when the dialog's page is its own, and its red point while a bought plan there
 * has due days unclaimed, whichever page is open.
 */
namespace Tovik.Game;

/// <summary>The tab of a page of the bank.</summary>
public sealed class UIInvestPageItem : Component
{
    public Node redPointGo = null!;
    public Node selectGo = null!;

    private InvestBankDlg m_Dlg = null!;
    private int m_PageId = 1;

    public void InitData(InvestBankDlg dlg, int pageId) => (m_Dlg, m_PageId) = (dlg, pageId);

    public void RefreshShow(int pageId)
    {
        selectGo.On = pageId == m_PageId;
        redPointGo.On = InvestDataMgr.Instance.CheckInvestBankPageShow(m_PageId);
    }

    public void Btn_OnSelectClick() => m_Dlg.SelectPage(m_PageId);
}
