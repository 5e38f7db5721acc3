namespace Tovik.Game;

/// <summary>The levels of the run's weapons, and what a weapon can do at this moment.</summary>
public sealed partial class WeaponSkillManager
{
    public WeaponSkillConfig config = ConfigAssetsMgr.Instance._weaponSkillConfig;
    public OrderedDictionary<Enums.WeaponType, int> dicWeapons = [];

    /// <summary>A weapon was picked or rose.</summary>
    public Action<Enums.WeaponType>? OnLevelUpWeaponAction;

    public static WeaponSkillManager Instance => Global.Of<WeaponSkillManager>();

    /// <summary>A run begins or goes on: no weapon is owned yet, and perks have added nothing.</summary>
    public void Loading()
    {
        config = ConfigAssetsMgr.Instance._weaponSkillConfig;
        dicWeapons = [];
        cdReduction = cdReduction_one = cdReduction_RecoveryHp = cdReduction_Challenge = 0;
        cdReduction_spiritualBody = cdReduction_hpShield = cdReduction_normal = 0;
        duration_add = skillSize_Add = 0;
    }

    /// <summary>Raises a weapon, unless it is at its highest.</summary>
    public void LeveUpWeapon(Enums.WeaponType type, out int level)
    {
        level = dicWeapons.GetValueOrDefault(type);
        if (level < config.MaxLevel(type))
            level++;
        dicWeapons[type] = level;
    }

    /// <summary>The plain row of the table.</summary>
    public WeaponSkillInfo? GetWeaponInfo(Enums.WeaponType type, int level) => config.GetInfo(type, level);

    /// <summary>
    /// What the weapon can do now, with all that options and perks add, as a record of its own: the caller's last one, when
    /// no more than the cool-down has changed. The level only counts for a weapon that is not owned.
    /// </summary>
    public WeaponSkillInfo GetCurWeaponInfo(Enums.WeaponType type, int level, WeaponSkillInfo? last = null)
    {
        if (dicWeapons.TryGetValue(type, out var owned))
            level = owned;
        var options = TovikOptionsMgr.Instance;
        if (type == Enums.WeaponType.MagicalSpell && WeaponSkillInfo.IsLastFormAt(level))
            level = options.SpellRow();
        var row = config.GetInfo(type, level) ?? throw new KeyNotFoundException($"There is no weapon {type}");
        var power = (int)MathF.Round(options.GetAddValue(Enums.AttributeType.AddPower) * row.attactPower);
        var size = row.size * (options.GetAddValue(Enums.AttributeType.AddDistance) + skillSize_Add);
        var duration = row.duration * (options.GetAddValue(Enums.AttributeType.AddKeepTime) + duration_add);
        var speed = row.speed * options.GetAddValue(Enums.AttributeType.AddBulletSpeed);
        // Shots in flight share the last record. They never read the cool-down, which may change every second.
        var isSame = last != null && (last.type, last.level, last.num, last.penetrate) == (row.type, row.level, row.num, row.penetrate) &&
            (last.attactPower, last.size, last.duration, last.speed) == (power, size, duration, speed);
        var info = isSame ? last! : row with { attactPower = power, size = size, duration = duration, speed = speed };
        info.cd = MathF.Max(row.cd * CoolDownFactor, row.limitCd);
        return info;
    }
}
