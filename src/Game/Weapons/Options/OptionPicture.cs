namespace Tovik.Game;

/// <summary>The pictures of options, as cards and slots show them.</summary>
public static class OptionPicture
{
    private const int Meat = 212;

    private static ConfigAssetsMgr Tables => ConfigAssetsMgr.Instance;

    public static Picture? Of(int type, int level)
    {
        if (type >= OptionKind.Heal)
            return Tables.itemSpriteConfig.GetSprite(Tables._itemConfig[Meat].iconName);
        var name = OptionKind.IsWeapon(type)
            ? Tables._weaponSkillConfig.GetInfo((Enums.WeaponType)type, SpellOr(type, level))!.spriteName
            : Tables._attributeSkillConfig.GetInfo((Enums.AttributeType)type, level)!.spriteName;
        return Tables._skillSpriteConfig.GetSprite(name);
    }

    /// <summary>The last form of the spell weapon is a blank page until it is owned, then whatever spell it holds.</summary>
    private static int SpellOr(int type, int level) =>
        type == (int)Enums.WeaponType.MagicalSpell && level == WeaponSkillInfo.RedLevel && TovikOptionsMgr.Instance.HoldsSpell
            ? TovikOptionsMgr.Instance.GetCurWandmasterSkillLevel(1)
            : level;
}
