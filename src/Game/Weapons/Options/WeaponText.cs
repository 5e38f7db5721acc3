using System.Globalization;

namespace Tovik.Game;

public static class WeaponText
{
    /// <summary>What a level of a weapon brings, with its gain in damage as a number.</summary>
    public static string Of(WeaponSkillInfo weapon) => string.Format(
        CultureInfo.InvariantCulture, LanguageMgr.GetMessageByTextId(weapon.desId), ConfigAssetsMgr.Instance._weaponSkillConfig.DamageGain(weapon.type, weapon.level));
}
