/*
 * Selects its page in the dialog when pressed and shows a red point while something waits there:
 * tickets on page 0, claimable steps on pages 1 and 2. It listens to the raffle's event only while
 * enabled.
 */
namespace Tovik.Game;

/// <summary>The tab of a page of the ticket raffle.</summary>
public sealed class UIRafflePageItem : Component
{
    public Node selectGo = null!;
    public Node redPointGo = null!;

    private int m_PageId;
    private NewRaffleDlg m_Dlg = null!;

    private static RaffleDataMgr Data => RaffleDataMgr.Instance;

    public void InitData(int pageId, NewRaffleDlg dlg)
    {
        (m_PageId, m_Dlg) = (pageId, dlg);
        // Until now the id was 0, the page of the draw, so a point set earlier may not fit.
        RefreshRedPoint();
    }

    public void RefreshRedPoint() => redPointGo.On = m_PageId switch
    {
        0 => Data.CheckRaffleTicketRedPoint(),
        1 or 2 => Data.CheckRaffleTaskRedPoint(m_PageId),
        _ => false,
    };

    public void Selected(int pageId) => selectGo.On = pageId == m_PageId;

    public void Btn_OnSelectClick() => m_Dlg.SelectPage(m_PageId);

    protected override void OnEnable()
    {
        Data.OnNewRaffleRefreshAction += RefreshRedPoint;
        RefreshRedPoint();
    }

    protected override void OnDisable() => Data.OnNewRaffleRefreshAction -= RefreshRedPoint;
}
