namespace Tovik.Game;

/// <summary>A place where equipment is worn.</summary>
public sealed class UIWearItem : Component
{
    public Enums.EquipmentType bodyType;
    public UIEquipmentItem m_EquipmentItem = null!;

    private int m_OnlyId;
    private bool isWear;
    private Tween bounce;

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
        if (!isWear || onlyId != m_OnlyId)
            return;
        bounce.Stop();
        bounce = m_EquipmentItem.Motion().Real().ScaleTo(1.2f, 0.1f).ScaleTo(0.9f, 0.15f).ScaleTo(1.1f, 0.1f).ScaleTo(1, 0.05f);
    }

    protected override void OnEnable() => EquipmentDataMgr.Instance.OnWearUpEffectAtion += WearUpTween;

    protected override void OnDisable() => EquipmentDataMgr.Instance.OnWearUpEffectAtion -= WearUpTween;
}
