/*
 * Fills the card from one table row and needs no owned rune, so RuneDlg and ShowRuneTip can share
 * it.
 */
namespace Tovik.Game;

/// <summary>All that there is to say about a rune: picture, quality, value, weapon and perks.</summary>
public sealed class UIRuneCard : Component
{
    public UIPieceHead head = null!;
    public UIRuneItem uIRuneItem = null!;
    public Image weaponImage = null!;
    public Text weaponText = null!;
    public UIEntryGroup perks = null!;

    public void Show(RuneInfo row)
    {
        var (tables, quality) = (ConfigAssetsMgr.Instance, (Enums.EquipmentQuality)row.quality);
        uIRuneItem.InitDataShow(row.runeId);
        head.Show(row.nameId, quality, row.childQua, row.type == Enums.RuneType.Power, row.value);
        // Borrows the picture that InitDataShow has put on the small item, so that call has to
        // come first.
        weaponImage.picture = uIRuneItem.skillImage.picture;
        weaponText.Show(tables._weaponSkillConfig.GetInfo((Enums.WeaponType)row.skillId, 1)!.nameId);
        // The callback finds, for each quality line, the perk this row gains there.
        perks.Show(quality, line => tables._RuneConfig.PerkGained(row, (Enums.RuneQuality)line));
    }
}
