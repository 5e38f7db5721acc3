/*
 * Switches the dialog to its page and shows whether something waits there. HundredRaffleDlg hands
 * it its id and later tells it which page is selected, while the red point follows the shared
 * refresh event as long as the button is enabled.
 */
namespace Tovik.Game;

/// <summary>The button of a page of the hundred draw.</summary>
public sealed class UIHundradPageItem : Component
{
    public Node redPointGo = null!;
    public Node selectGo = null!;

    private int m_PanleIndex;
    private HundredRaffleDlg parentPanel = null!;

    private static HundredRaffleDataMgr Data => HundredRaffleDataMgr.Instance;

    public void InitPageId(int index, HundredRaffleDlg panel)
    {
        (m_PanleIndex, parentPanel) = (index, panel);
        RefreshRedPoint();
    }

    public void SelectedPage(int index) => selectGo.On = index == m_PanleIndex;

    public void Btn_OnSelectClick() => parentPanel.OnSelect(m_PanleIndex);

    protected override void OnEnable()
    {
        EventManager.Instance.OnMainRedPointRefreshEvent += RefreshRedPoint;
        // Changes that came while it was disabled were not heard, so the point is worked out
        // again.
        RefreshRedPoint();
    }

    protected override void OnDisable() => EventManager.Instance.OnMainRedPointRefreshEvent -= RefreshRedPoint;

    /// <summary>
    /// Page 0 is the calendar and asks for today's claim; any other id takes the machine's rule, a
    /// coin or an unclaimed milestone.
    /// </summary>
    private void RefreshRedPoint() => redPointGo.On = m_PanleIndex == 0 ? !Data.m_Record.isGetSignIn : Data.RedPoint_RafflePage();
}
