/*
 * Shows how a weapon becomes red, as three icons with names. All of it follows from the weapon's
 * type by way of the config tables.
 */
namespace Tovik.Game;

/// <summary>The recipe of a red form: the weapon, its partner, and what the two become.</summary>
public sealed class UISkilLockedItem : Component
{
    public Image iconImage_1 = null!;
    public Text nameText_1 = null!;
    public Image iconImage_2 = null!;
    public Text nameText_2 = null!;
    public Image iconImage_3 = null!;
    public Text nameText_3 = null!;

    public void InitData(Enums.WeaponType type)
    {
        var tables = ConfigAssetsMgr.Instance;
        // The weapon needs a row for level 1 and one for the red level, since neither is checked
        // for null.
        var (weapon, red) = (tables._weaponSkillConfig.GetInfo(type, 1)!, tables._weaponSkillConfig.GetInfo(type, WeaponSkillInfo.RedLevel)!);
        // The normal row names the partner: its redMust is read as an attribute type, of which
        // level 1 is shown.
        var partner = tables._attributeSkillConfig.GetInfo((Enums.AttributeType)weapon.redMust, 1)!;
        Show(iconImage_1, nameText_1, weapon.spriteName, weapon.nameId);
        Show(iconImage_2, nameText_2, partner.spriteName, partner.nameId);
        Show(iconImage_3, nameText_3, red.spriteName, red.nameId);
    }

    private static void Show(Image icon, Text name, string spriteName, int nameId)
    {
        icon.picture = ConfigAssetsMgr.Instance._skillSpriteConfig.GetSprite(spriteName);
        name.Show(nameId);
    }
}
