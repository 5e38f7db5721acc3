using static Tovik.Game.Unlocking;
using static Tovik.Tables.Enums;

namespace Tovik.Game;

/// <summary>A feature that announces itself with a picture.</summary>
/// <param name="IsDue">The player has come far enough.</param>
/// <param name="Exists">Its screen is there.</param>
/// <param name="System">Its name for the analytics.</param>
public sealed record UnlockGuide(GuideStep Step, Func<bool> IsDue, Func<bool> Exists, string? System = null)
{
    /// <summary>In the order in which they come when several are due.</summary>
    public static readonly IReadOnlyList<UnlockGuide> All =
    [
        new(GuideStep.UnlockedTalent, () => Passed(1) || PlayerDataMgr.Instance.IsStudySkillMoreThanOne(), Built.Tab(UIMenuBar.MenuType.Talent), "Talent"),
        new(GuideStep.UnlockedEquipment, () => Passed(1), Built.Tab(UIMenuBar.MenuType.Equipment), "Equipment"),
        new(GuideStep.UnlockedOffLine, () => Passed(2), Built.Dialog(UIDlgId.Offline), "OffLine"),
        new(GuideStep.UnlockedHero, () => Passed(GameParam.UnLockChapter_Hero), Built.Page(UIRolePanel.RolePageType.Hero)),
        new(GuideStep.UnlockedRune, () => Passed(GameParam.UnLockChapter_Rune), Built.Page(UIRolePanel.RolePageType.Rune)),
        new(GuideStep.UnlockedPet, () => Passed(GameParam.UnLockChapter_Pet), Built.Tab(UIMenuBar.MenuType.Pet)),
        new(GuideStep.UnlockedBoxStage, () => Passed(GameParam.UnLockChapter_Pet), Built.Dialog(UIDlgId.BoxStageAward)),
        new(GuideStep.UnlockedChallenge, () => Passed(GameParam.UnLockChapter_Challenge), Built.Tab(UIMenuBar.MenuType.Level), "Challenge"),
        new(GuideStep.UnlockedDialChallenge, () => Passed(GameParam.UnLockChapter_DailyStage), Built.Tab(UIMenuBar.MenuType.Level), "DailyChallenge"),
        new(GuideStep.UnlockedRelics, () => Passed(GameParam.UnLockChapter_Relics), Built.Page(UIRolePanel.RolePageType.Relics), "Relics"),
        new(GuideStep.Unlocked2048Game, () => Passed(GameParam.UnLockChapter_2048Game), Built.Dialog(UIDlgId.MiniGames2048Dlg), "MiniGame2048"),
        new(GuideStep.UnlockedSeasonGame, () => Passed(GameParam.UnLockChapter_SeasonRank), Built.Dialog(UIDlgId.SeasonMode), "SeasonGame"),
    ];

    private static readonly Dictionary<GuideStep, UnlockGuide> ByStep = All.ToDictionary(guide => guide.Step);

    public static UnlockGuide? Of(GuideStep step) => ByStep.GetValueOrDefault(step);
}
