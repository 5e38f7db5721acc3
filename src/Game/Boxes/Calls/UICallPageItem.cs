/*
 * A tab that marks itself when its page is open and shows whether something waits there.
 * CallBoxTip gives it the box and itself through SetCallBoxId, and a click goes back to that
 * window's PageSelect, which then calls Selected on each tab.
 */
namespace Tovik.Game;

/// <summary>The tab of a page in the shop of a call box.</summary>
public sealed class UICallPageItem : Component
{
    public const int Goods = 0;
    public const int Cards = 1;

    public int m_PageId;
    public Node selectGo = null!;
    public Node redPointGo = null!;

    private int m_CallBoxId;
    private CallBoxTip? m_Control;

    public void SetCallBoxId(int callBoxId, CallBoxTip tip)
    {
        (m_CallBoxId, m_Control) = (callBoxId, tip);
        RefreshRedPoint();
    }

    public void Selected(int id) => selectGo.On = id == m_PageId;

    public void Btn_OnSelectClick() => m_Control?.PageSelect(m_PageId);

    protected override void OnEnable() => EventManager.Instance.OnMainRedPointRefreshEvent += RefreshRedPoint;

    protected override void OnDisable() => EventManager.Instance.OnMainRedPointRefreshEvent -= RefreshRedPoint;

    /// <summary>
    /// Stays dark until a box is set, since 0 means none.
    /// </summary>
    private void RefreshRedPoint() => redPointGo.On = m_CallBoxId != 0 && (m_PageId == Goods
        ? CallShopDataMgr.Instance.CheckCallBuyRedPoint(m_CallBoxId)
        : CallShopDataMgr.Instance.CheckPrivilegeRedPoint(m_CallBoxId));
}
