namespace Tovik.Game;

/// <summary>An option's number says what it is.</summary>
public static class OptionKind
{
    public const int Heal = (int)Enums.TovikOptionsType.RecoveryHp;

    /// <summary>Every option, in the order in which they are rolled.</summary>
    public static readonly IReadOnlyList<int> All = [.. Enum.GetValues<Enums.TovikOptionsType>().Select(t => (int)t)];

    public static bool IsWeapon(int type) => type < 100;

    public static bool IsAttribute(int type) => type is >= 100 and < 1000;

    public static bool IsCarried(int type) => ConfigAssetsMgr.Instance._weaponSkillConfig.GetInfo((Enums.WeaponType)type, 1) is { IsCarried: true };
}
