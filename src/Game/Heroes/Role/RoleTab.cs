using static Tovik.Game.UIRolePanel;

namespace Tovik.Game;

/// <summary>The rules of a tab of the role panel.</summary>
/// <param name="OpensAfter">The stage that has to be passed first.</param>
/// <param name="HasWork">Something can be done on its page.</param>
internal sealed record RoleTab(RolePageType Page, int OpensAfter, Func<bool> HasWork)
{
    private static readonly RoleTab[] All =
    [
        new(RolePageType.Equipment, 0, () => EquipmentDataMgr.Instance.IsCheckRedPoint()),

        new(RolePageType.Hero, GameParam.UnLockChapter_Hero, () => PlayerDataMgr.Instance.IsLevelUpOrUnlockedRedPoint()),

        new(RolePageType.Rune, GameParam.UnLockChapter_Rune, () => RuneDataMgr.Instance.CheckRuneRedPoint()),

        new(RolePageType.Relics, GameParam.UnLockChapter_Relics, () => AltarDataMgr.Instance.CheckAllRelicsRedPoint()),
    ];

    public bool IsLocked => !Unlocking.Passed(OpensAfter);

    public bool IsOpen => !IsLocked && Has(Page);

    public bool IsLit => IsOpen && HasWork();

    public static RoleTab Of(RolePageType page) => All[(int)page];

    public static bool IsAnyLit() => Array.Exists(All, tab => tab.IsLit);
}
