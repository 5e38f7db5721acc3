namespace Tovik.Tables;

/// <summary>The weapons with their levels.</summary>
public sealed class WeaponSkillConfig : LevelledConfig<WeaponSkillInfo, Enums.WeaponType>
{
    /// <summary>The weapons that any run can offer, once a stage has opened them.</summary>
    public IEnumerable<Enums.WeaponType> General => Those(row => !row.IsCarried && !row.IsOfHero);

    /// <summary>The weapons that come with a piece of equipment: all carried ones but the plain gun.</summary>
    public IEnumerable<Enums.WeaponType> Worn => Those(row => row.IsCarried && row.type != Enums.WeaponType.GunOrigin);

    /// <summary>The weapons that need this attribute for their last form.</summary>
    public List<Enums.WeaponType> GetAttributeWeaponList(Enums.AttributeType type) => [.. Those(row => row.redMust == (int)type)];

    /// <summary>Whether a run with this option opens its forms in the collection: no attribute, not the plain gun, no hero's own weapon.</summary>
    public bool IsCollected(int optionId) => GetInfo((Enums.WeaponType)optionId, 1) is { exclusivesTab: 0, type: not Enums.WeaponType.GunOrigin };

    private IEnumerable<Enums.WeaponType> Those(Func<WeaponSkillInfo, bool> fits) => Types.Where(weapon => fits(weapon.Value[0])).Select(weapon => weapon.Key);

    /// <summary>By how many hundredths a level hits harder than the one before.</summary>
    public int DamageGain(Enums.WeaponType type, int level) =>
        level > 1 && GetInfo(type, level - 1) is { attactPower: > 0 } before && GetInfo(type, level) is { } now
            ? (int)MathF.Round(100f * now.attactPower / before.attactPower - 100)
            : 0;
}
