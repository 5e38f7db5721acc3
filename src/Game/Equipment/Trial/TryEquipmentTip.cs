/*
 * Plays its sound when it is enabled and, from the equipment id it is given, fills the cell and
 * the name, whose colour follows the weapon's quality.
 */
namespace Tovik.Game;

/// <summary>Shows the weapon that was just lent for the next run.</summary>
public sealed class TryEquipmentTip : UIScreen<int>
{
    public UIAwardItem item = null!;
    public Text nameText = null!;
    public Clip clip = null!;

    protected override void OnEnable() => SoundSys.Instance?.PlayerSoundEffect(clip);

    protected override void SetParams(int equipmentId)
    {
        var weapon = ConfigAssetsMgr.Instance._equipmentConfig[equipmentId];
        item.InitDataShow(equipmentId);
        nameText.Show(weapon.m_nameId);
        nameText.color = SpriteResoursControl.Instance.GetEquipmentColor(weapon.quality);
    }
}
