using static Tovik.Tables.Enums;

namespace Tovik.Game;

/// <summary>A feature that announces itself with a picture.</summary>
/// <param name="After">The stage that has to be passed.</param>
/// <param name="Exists">Its screen is there.</param>
/// <param name="System">Its name for the analytics.</param>
/// <param name="IsEarly">It comes before that stage is passed.</param>
public sealed record UnlockGuide(GuideStep Step, int After, Func<bool> Exists, string? System = null, Func<bool>? IsEarly = null)
{
    /// <summary>In the order in which they come when several are due.</summary>
    public static readonly IReadOnlyList<UnlockGuide> All =
    [
        new(GuideStep.UnlockedTalent, 1, Built.Tab(UIMenuBar.MenuType.Talent), "Talent", () => PlayerDataMgr.Instance.IsStudySkillMoreThanOne()),
        new(GuideStep.UnlockedEquipment, 1, Built.Tab(UIMenuBar.MenuType.Equipment), "Equipment"),
        new(GuideStep.UnlockedOffLine, 2, Built.Dialog(UIDlgId.Offline), "OffLine"),
        new(GuideStep.UnlockedHero, GameParam.UnLockChapter_Hero, Built.Page(UIRolePanel.RolePageType.Hero)),
        new(GuideStep.UnlockedRune, GameParam.UnLockChapter_Rune, Built.Page(UIRolePanel.RolePageType.Rune)),
        new(GuideStep.UnlockedPet, GameParam.UnLockChapter_Pet, Built.Tab(UIMenuBar.MenuType.Pet)),
        new(GuideStep.UnlockedBoxStage, GameParam.UnLockChapter_Pet, Built.Dialog(UIDlgId.BoxStageAward)),
        new(GuideStep.UnlockedChallenge, GameParam.UnLockChapter_Challenge, Built.Tab(UIMenuBar.MenuType.Level), "Challenge"),
        new(GuideStep.UnlockedDialChallenge, GameParam.UnLockChapter_DailyStage, Built.Tab(UIMenuBar.MenuType.Level), "DailyChallenge"),
        new(GuideStep.UnlockedRelics, GameParam.UnLockChapter_Relics, Built.Page(UIRolePanel.RolePageType.Relics), "Relics"),
        new(GuideStep.Unlocked2048Game, GameParam.UnLockChapter_2048Game, Built.Dialog(UIDlgId.MiniGames2048Dlg), "MiniGame2048"),
        new(GuideStep.UnlockedSeasonGame, GameParam.UnLockChapter_SeasonRank, Built.Dialog(UIDlgId.SeasonMode), "SeasonGame"),
    ];

    private static readonly Dictionary<GuideStep, UnlockGuide> ByStep = All.ToDictionary(guide => guide.Step);

    /// <summary>The player has come far enough.</summary>
    public bool IsDue() => Unlocking.Passed(After) || IsEarly?.Invoke() == true;

    public static UnlockGuide? Of(GuideStep step) => ByStep.GetValueOrDefault(step);
}
