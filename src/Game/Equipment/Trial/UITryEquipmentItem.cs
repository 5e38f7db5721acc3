namespace Tovik.Game;

/// <summary>A card in the ring of trial weapons.</summary>
public sealed class UITryEquipmentItem : Component
{
    private UITryEquipmentGroup group = null!;
    private TryEpqtInfo m_TryInfo = null!;

    public UITrialCard Card => Get<UITrialCard>()!;

    public void InitInfo(int index, UITryEquipmentGroup group) => (m_TryInfo, this.group) = (ConfigAssetsMgr.Instance._TryEpqtConfig[index], group);

    public void InitData() => Card.Show(m_TryInfo);

    /// <summary>Only the card in the middle sells.</summary>
    public void Btn_OnBuyClick()
    {
        if (group.curSelectId == m_TryInfo.index)
            Card.Buy("TryEquipment");
    }

    protected override void OnWake() => Card.buyButton.Clicked += Btn_OnBuyClick;
}
