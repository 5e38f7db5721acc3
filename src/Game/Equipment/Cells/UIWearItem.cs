/*
 * Ties one body slot to the piece worn there. RefreshWearInfo asks the equipment manager and keeps
 * the answer in m_OnlyId and isWear, which WearUpTween reads right after; the event is listened to
 * only while the component is enabled.
 */
namespace Tovik.Game;

/// <summary>A place where equipment is worn.</summary>
public sealed class UIWearItem : Component
{
    public Enums.EquipmentType bodyType;
    public UIEquipmentItem m_EquipmentItem = null!;

    private int m_OnlyId;
    private bool isWear;

    public void RefreshWearInfo()
    {
        m_EquipmentItem.Node.On = isWear = EquipmentDataMgr.Instance.CheckWearEquipment(bodyType, ref m_OnlyId);
        if (isWear)
            m_EquipmentItem.InitData(m_OnlyId);
    }

    public void WearUpTween(int onlyId)
    {
        // The news comes before the page is drawn again.
        RefreshWearInfo();
        // The event carries just an id, so a place bounces only if that piece is now its own.
        if (isWear && onlyId == m_OnlyId)
            m_EquipmentItem.Bounce();
    }

    protected override void OnEnable() => EquipmentDataMgr.Instance.OnWearUpEffectAtion += WearUpTween;

    protected override void OnDisable() => EquipmentDataMgr.Instance.OnWearUpEffectAtion -= WearUpTween;
}
