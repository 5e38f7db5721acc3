namespace Tovik.Game;

/// <summary>Tells about a row of the equipment table, whoever owns it.</summary>
public sealed class ShowEquipmentTip : UIScreen<int>
{
    public UIEquipmentCard card = null!;

    public void Btn_OnCloseClick() => Hide();

    protected override void SetParams(int equipmentIndex) => card.Show(ConfigAssetsMgr.Instance._equipmentConfig[equipmentIndex], 1);
}
