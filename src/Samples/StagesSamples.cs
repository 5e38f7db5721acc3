/*
 * Puts the stage menu, its special modes and the dialogs around them into fixed states to be shown
 * as samples. Tour creates the class by reflection and reads All, so a new entry needs no
 * registration. Most entries build on Menu, which rewrites the account before it opens the menu;
 * Modes and Challenge start from it, and EndChallenge from Challenge. Daily opens no menu and
 * shows its tip over the battle that Tour.Prepare has set up.
 */
using Tovik.Server;

namespace Tovik.Samples;

internal sealed class StagesSamples : FeatureSamples
{
    /// <summary>
    /// The part of a name before the first hyphen is the screen: one entry such as
    /// StageAwardScreen-pets is enough to keep Tour from adding a plain sample of StageAwardScreen.
    /// </summary>
    public override IEnumerable<Sample> All =>
    [
        new("LevelPage", () => Menu(5)),
        new("LevelPage-new", () => Menu(1)),
        new("LevelPage-locked", () => Menu(9).Find<UIChapterScroller>()!.Turn(1)),
        new("LevelPage-last", () => Menu(30).Find<UIChapterScroller>()!.Turn(1)),
        new("LevelPage-start", () => Menu(14).Find<UILevelAtNormal>()!.Btn_OnStartGameClick(), 0.6f),
        new("LevelPage-modes", () => Modes(12)),
        new("LevelPage-challenges", () => Modes(11).Btn_OnEnterSpecialModeClick(1)),
        new("LevelPage-daily", () => Modes(16).Btn_OnEnterSpecialModeClick(2), 1.95f),
        new("StageAwardScreen", () => Menu(8).Find<UILevelAtNormal>()!.Btn_OnChapterBoxClick()),
        new("StageAwardScreen-pets", () => Menu(17).Find<UILevelAtNormal>()!.Btn_OnChapterBoxClick()),
        new("UnlockedChapterScreen", () => Tip(UITipId.UnlockedChapter, 4), 2),
        new("ChallengeDebuffScreen", Challenge, 1.4f),
        new("ChallengeResultScreen-won", () => EndChallenge(true), 2),
        new("ChallengeResultScreen-lost", () => EndChallenge(false), 2),
        new("LevelPage-chest", () => Menu(13).FindAll<UIChapterUnitItem>()[14].Btn_OnBoxClick()),
        new("DailyBuffShowScreen", () => Daily(UITipId.DailyBuffShow), 3.4f),
        new("ShowStageHintEffect", () => Daily(UITipId.ShowStageHintEffect)),
    ];

    /// <summary>He has opened all chests but the last, and is well into his first challenge.</summary>
    private static Node Menu(int reached)
    {
        SampleAccount.Change(turn =>
        {
            var stages = turn.Of<Stages>();
            stages.Reach(turn, reached);
            // Stops two short of the stage reached: for 5 it fills stages 1 to 3 and skips 4 and
            // 5; for 1 it does not run.
            for (var stage = 1; stage < reached - 1; stage++)
                stages.RecordOf(stage).chests.Add(stage);
            stages.RecordOf(reached).maxSeconds = reached > 1 ? 192 : 0;
            (stages.RecordOf(3).challenge, stages.RecordOf(3).challengeChests) = (2, [1]);
        });
        SampleMenu.Open();
        return UIMenuBar.Instance!.Node;
    }

    private static UILevelAtSpecialMode Modes(int reached)
    {
        var page = Menu(reached).Find<UILevelPanel>()!;
        page.LevelPanelActive(Enums.LevelPanelType.SpecialMode);
        return page.specialModeGo.Get<UILevelAtSpecialMode>()!;
    }

    private static void Challenge()
    {
        Menu(7);
        GameInsideData.Instance.InitData(3, Enums.StageType.Challenge_Three);
    }

    private static void EndChallenge(bool isPassed)
    {
        Challenge();
        GameInsideData.Instance.StopRoutines();
        GameManager.Instance.GameOver();
        // The outcome reaches the dialog as isPassed; the timer is set to go with it, before the
        // dialog opens.
        EnemySpawnerMgr.Instance.timer = isPassed ? 246 : 141;
        UI.ShowDlg(UIDlgId.ChallengeResult, isPassed);
    }

    private static void Daily(UITipId id)
    {
        PlayerDataMgr.Instance.buffEntryList = [9003, 8004];
        UI.ShowTip(id);
    }
}
