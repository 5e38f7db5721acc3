/*
 * Shows whether its page is open and whether something there waits, and passes a press to the
 * dialog. InitData has to come before Selected or a refresh, because both read the dialog's
 * activity. While enabled, the button redraws its red point on each OnSevenDayRefreshAction.
 */
namespace Tovik.Game;

/// <summary>The button of a page of a seven-day event.</summary>
public sealed class UISevenPageItem : Component
{
    /// <summary>What it looks like while its page is open, and otherwise.</summary>
    public Node selectGo = null!;
    public Node restGo = null!;
    public Node redPointGo = null!;

    private int m_PageId;
    private SevenDayDlg m_Dlg = null!;

    public void InitData(int pageId, SevenDayDlg dlg) => (m_PageId, m_Dlg) = (pageId, dlg);

    public void Selected(int pageId)
    {
        restGo.On = !(selectGo.On = pageId == m_PageId);
        RefreshRedPoint();
    }

    public void RefreshRedPoint()
    {
        var data = SevenDayDataMgr.Instance;
        // Pages 1 and 3 differ only in the target type they ask for; page 2 and unknown pages
        // never show a point.
        redPointGo.On = m_PageId switch
        {
            0 => data.CheckSevenDayRedPoint(m_Dlg.curActivityId),
            1 => data.CheckSevenDayTargetRedPoint(SevenTargetInfo.Days, m_Dlg.curActivityId),
            3 => data.CheckSevenDayTargetRedPoint(SevenTargetInfo.Payments, m_Dlg.curActivityId),
            _ => false,
        };
    }

    public void Btn_OnSelectClick() => m_Dlg.SelectPage(m_PageId);

    protected override void OnEnable() => SevenDayDataMgr.Instance.OnSevenDayRefreshAction += RefreshRedPoint;

    protected override void OnDisable() => SevenDayDataMgr.Instance.OnSevenDayRefreshAction -= RefreshRedPoint;
}
