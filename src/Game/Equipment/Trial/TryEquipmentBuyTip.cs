namespace Tovik.Game;

/// <summary>After a run with a lent weapon: offers it at the lower price.</summary>
public sealed class TryEquipmentBuyTip : UIScreen<int>
{
    public UITrialCard card = null!;

    public void Btn_OnBuyClick() => card.Buy("TryEquipmentBuyTip", Hide);

    protected override void OnWake() => card.buyButton.Clicked += Btn_OnBuyClick;

    protected override void OnEnable() => PlayerDataMgr.Instance.OnTryEquipmentRefreshAction += Refresh;

    protected override void OnDisable() => PlayerDataMgr.Instance.OnTryEquipmentRefreshAction -= Refresh;

    protected override void SetParams(int equipmentId)
    {
        card.Show(ConfigAssetsMgr.Instance._TryEpqtConfig.GetInfoByEquipment(equipmentId)!);
        if (card.IsPurchased)
            Hide();
    }

    /// <summary>On a new day the lower price is over.</summary>
    private void Refresh() => card.Show(card.Offer);
}
