/*
 * Shows one cell of the tip for new skills, with a background for its kind and an icon from the
 * config tables. The id alone decides whether it is a weapon or an attribute: 7 is a weapon, 103
 * an attribute.
 */
namespace Tovik.Game;

/// <summary>A skill that the collection just gained.</summary>
public sealed class UISkillCollectNewItem : Component
{
    /// <summary>Weapons have smaller ids than attributes.</summary>
    private const int FirstAttribute = 100;

    public Node normaleLoad = null!;
    public Node attributeLoad = null!;
    public Node redLoad = null!;
    public Image iconImage = null!;

    public void InitData(int skillId, int level)
    {
        var isWeapon = skillId < FirstAttribute;
        normaleLoad.On = isWeapon && level == 1;
        redLoad.On = isWeapon && WeaponSkillInfo.IsLastFormAt(level);
        attributeLoad.On = skillId > FirstAttribute;
        var tables = ConfigAssetsMgr.Instance;
        // If the table has no row for this id and level, the name is null and the icon stays as it
        // was.
        var name = isWeapon
            ? tables._weaponSkillConfig.GetInfo((Enums.WeaponType)skillId, level)?.spriteName
            : tables._attributeSkillConfig.GetInfo((Enums.AttributeType)skillId, level)?.spriteName;
        if (name != null)
            iconImage.picture = tables._skillSpriteConfig.GetSprite(name);
    }
}
