namespace Tovik.Game;

public static class WeaponText
{
    /// <summary>What a level of a weapon brings, with its gain in damage as a number.</summary>
    public static string Of(WeaponSkillInfo weapon) => LanguageMgr.Format(
        weapon.desId, ConfigAssetsMgr.Instance._weaponSkillConfig.DamageGain(weapon.type, weapon.level));
}
