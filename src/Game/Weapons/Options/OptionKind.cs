namespace Tovik.Game;

/// <summary>An option's number says what it is.</summary>
public static class OptionKind
{
    public const int Heal = (int)Enums.TovikOptionsType.RecoveryHp;

    /// <summary>Weapons that enter a run only as what the hero carries, and so are never offered as new ones.</summary>
    private static readonly HashSet<int> Carried = [4, 9, 12, 13, 14, 15, 18, 22, 23, 24];

    /// <summary>Every option, in the order in which they are rolled.</summary>
    public static readonly IReadOnlyList<int> All = [.. Enum.GetValues<Enums.TovikOptionsType>().Select(t => (int)t)];

    public static bool IsWeapon(int type) => type < 100;

    public static bool IsAttribute(int type) => type is >= 100 and < 1000;

    public static bool IsCarried(int type) => Carried.Contains(type);
}
