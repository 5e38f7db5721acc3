namespace Tovik.Tables;

/// <summary>The weapons with their levels.</summary>
public sealed class WeaponSkillConfig : LevelledConfig<WeaponSkillInfo, Enums.WeaponType>
{
    /// <summary>The weapons that need this attribute for their last form.</summary>
    public List<Enums.WeaponType> GetAttributeWeaponList(Enums.AttributeType type) =>
        [.. Types.Where(weapon => weapon.Value[0].redMust == (int)type).Select(weapon => weapon.Key)];
}
