/*
 * Checks that a result reaches the account exactly once when the server stops, the program dies or
 * another device plays in between. One server and one storage outlive several GameWorlds, so
 * leaving a using block and booting again acts as a restart on the same device. Enter boots into a
 * battle, Open boots to the main window, and Win or ShowVictory ends the run. Tests then compare
 * Shown, what the game displays, with Stored, what the server holds, and look whether a KeptReport
 * is still waiting.
 */
using Tovik.Runtime.Device;
using Tovik.Samples;
using Tovik.Server;
using Tovik.Tests.Server;

namespace Tovik.Tests.Game.Results;

/// <summary>What a run has won is paid once, whatever happens to the server or the program.</summary>
public sealed class ReportTests : IDisposable
{
    private const int Gold = (int)Enums.CurrencyType.Gold;

    private readonly TestServer server = TestServer.Open(developer: true);
    /// <summary>
    /// Handed to every boot, so a report kept by one program is found by the next.
    /// </summary>
    private readonly Storage storage = new();
    private readonly (int Gold, int Stage) before;
    private readonly (int Gold, int Stage) after;

    public ReportTests()
    {
        before = Stored;
        // The expected state after one victory on stage 1: the 40 gold that ShowVictory adds, the
        // stage's own gold award, and stage 2 opened. A second payment would exceed it.
        after = (before.Gold + 40 + server.Tables._stageConfig[1].passAward.Single(award => award.itemId == Gold).number, 2);
    }

    private static (int Gold, int Stage) Shown => (CurrencyMgr.Instance.GetCurrencyByType(Enums.CurrencyType.Gold), PlayerDataMgr.Instance.curChapterId);

    private (int Gold, int Stage) Stored => server.Look(SampleAccount.Name, turn => (turn.Ledger.Held(Gold), turn.Of<Stages>().highest));

    public void Dispose() => server.Dispose();

    [Fact]
    public void A_server_that_was_restarted_during_the_run_takes_its_result()
    {
        using var game = Enter();
        // The battle is known to the server before the restart and its result comes after, so the
        // run must survive on the server's side.
        server.Restart();
        Win(game);
        Assert.Equal((after, after), (Shown, Stored));
        game.Through("return");
        Assert.Equal(2, PlayerDataMgr.Instance.selectChapterId);
    }

    [Fact]
    public void The_buttons_send_it_again_until_it_is_accepted()
    {
        using var game = Enter();
        server.Stop();
        Win(game);
        Press(game);
        // The server is still down, so the resending fails and the game must not show gold that
        // has not been booked.
        Assert.Equal(before, Shown);
        server.Start();
        Press(game);
        Assert.Equal((after, after), (Shown, Stored));
        // The press that succeeds only sends; the page stays open so that the rewards can be seen.
        Assert.True(UIMgr.Instance.IsShowByDlg(UIDlgId.Result));
        game.Expect("结算上报不成功", "/10017");
    }

    [Fact]
    public void The_fourth_press_goes_on_without_the_rewards()
    {
        using var game = Enter();
        server.Stop();
        Win(game);
        // Three failed presses make the page offer to go on without the rewards, and only the
        // fourth leaves it.
        for (var i = 0; i < 3; i++)
            Press(game);
        Assert.Contains(game.Words, line => line.Contains("without the rewards"));
        Press(game);
        Assert.Equal((before, 1, true), (Shown, PlayerDataMgr.Instance.selectChapterId, MainWindow.IsShown));
        game.Expect("结算上报不成功", "/10017", "Connection refused");
    }

    /// <param name="playsElsewhere">He begins a battle on another device before he starts this one again.</param>
    [Theory]
    [InlineData(false, false)]
    [InlineData(true, false)]
    [InlineData(false, true)]
    [InlineData(true, true)]
    public void A_program_that_dies_before_the_answer_is_paid_once_at_its_next_start(bool serverHadIt, bool playsElsewhere)
    {
        using (var game = Enter())
        {
            if (!serverHadIt)
                server.Stop();
            ShowVictory();
            // Win is not used here, since it plays on until the return button shows. The request
            // is only allowed to finish, and the program ends before the game acts on the answer.
            Http.Settle();
        }
        if (!serverHadIt)
            server.Start();
        // A second visitor to the same account starts a battle, so the server's current run is no
        // longer the one in the kept report.
        if (playsElsewhere)
            server.Visit(SampleAccount.Name).Accepted(new RunInfo());
        using (Enter())
        {
            // All four cases must end alike: a report the server already had is not paid again,
            // and one it never got is not lost.
            Assert.Equal((after, after), (Shown, Stored));
            Assert.False(KeptReport.Exists);
        }
    }

    /// <summary>That battle has chests of its own, which are still to be won.</summary>
    [Fact]
    public void The_chests_of_a_box_stage_are_paid_once_also_when_one_was_begun_on_another_device()
    {
        server.Edit(SampleAccount.Name, turn => turn.Of<Stages>().Reach(turn, GameParam.UnLockChapter_Pet + 1));
        using (Enter())
        {
            // The server and the game must both know of chest 501: the server from BeginRun, the
            // game from AddBoxList.
            server.Edit(SampleAccount.Name, turn => turn.Of<BoxStages>().BeginRun(turn, 1, [501]));
            GameInsideData.Instance.ClearScene();
            GameInsideData.Instance.InitData(1, Enums.StageType.BoxStage);
            GameInsideData.Instance.AddBoxList(501);
            GameInsideData.Instance.AddBoxStageChest();
            ShowVictory();
            Http.Settle();
        }
        var other = server.Visit(SampleAccount.Name);
        // Chest 502 belongs to the later battle. The kept report may bring only 501, and 502 must
        // still be there for the other device to win.
        other.Edit(turn => turn.Of<BoxStages>().BeginRun(turn, 1, [502]));
        using (Open())
            Assert.Equal((501, false), (BoxStageDataMgr.Instance.Boxes.Single().boxId, KeptReport.Exists));
        other.LogIn();
        Assert.Equal(502, other.Ask<WonBoxesReply>(Op.ResultBoxStageFight, new { pass = 1, cnt = 1, stageId = 1 }).boxList.Single().boxId);
    }

    [Fact]
    public void What_was_not_saved_when_he_closed_the_game_over_it_is_shown_when_it_is()
    {
        server.Edit(SampleAccount.Name, turn => turn.Of<Stages>().Reach(turn, 5));
        using (var game = Enter())
        {
            server.Stop();
            Win(game);
            Assert.Contains(game.Words, line => line.Contains("not saved"));
            game.World.Quit();
            game.Errors.Clear();
        }
        server.Start();
        using (Open())
            Assert.True(UIMgr.Instance.IsShowByTip(UITipId.Award));
        // The second start proves that the award is announced once and not at every start.
        using (Open())
            Assert.False(UIMgr.Instance.IsShowByTip(UITipId.Award));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(0.7f)]
    [InlineData(2)]
    public void A_stage_is_won_with_the_last_blow_and_celebrated_at_the_next_start(float killedAfter)
    {
        using (var game = Enter())
        {
            TovikOptionsMgr.Instance.ChooseTovikOption((int)Enums.WeaponType.Region);
            Player.Instance.m_Struct.exp_skin = -1;
            var waves = EnemySpawnerMgr.Instance;
            // Puts the run 5 seconds past its target time, so the boss appears within the 15
            // seconds allowed below. The hero is made invincible again in each step, as he must
            // live to see it.
            waves.ParseInsideData(new() { chapterId = 1, seconds = (int)waves.GetPlayTargetTime() + 5 });
            // Searches the list anew at each call, and gives null until a living boss is in it.
            Enemy? Boss() => waves.m_enemyList.Select(node => node.Get<Enemy>()!).FirstOrDefault(enemy => enemy.IsLivingBoss);
            game.Until(() => Boss() != null, 15, () => Player.Instance.StartInvincible(0.1f));
            game.Live(0.3f);
            Boss()!.CutHp(1e6f);
            game.Live(killedAfter);
            // Must hold even when no time has passed since the blow, so the report is kept with
            // the kill and not when the result page opens.
            Assert.True(KeptReport.Exists);
        }
        using var next = Open();
        Assert.Equal((2, 2, false), (Shown.Stage, Stored.Stage, KeptReport.Exists));
        Assert.Contains(PlayerDataMgr.Instance.tobeSkillList, form => form.id == (int)Enums.WeaponType.Region);
        Assert.True(UIMgr.Instance.IsHaveDlgOrTip());
    }

    [Fact]
    public void Who_closes_the_game_after_his_fall_has_lost_like_any_other()
    {
        server.Edit(SampleAccount.Name, turn => turn.Of<Stages>().Reach(turn, 5));
        using (var game = Enter())
        {
            GameInsideData.Instance.AddGameGold(40);
            EnemySpawnerMgr.Instance.timer = 125;
            Player.Instance.CutHp(100000, null, false);
            // Long enough for the fall to count, but the program ends without a result page being
            // waited for.
            game.Live(0.2f);
            Assert.True(Player.Instance.IsDie);
        }
        using (Open())
        {
            Assert.True(Stored.Gold >= before.Gold + 40 && !KeptReport.Exists);
            Assert.True(UIMgr.Instance.IsShowByTip(UITipId.Award));
            Assert.Equal((1, 24), (AppData.Instance.normalChapterDefeateTimes, AppData.Instance.piggBankAddNum));
        }
        // The same 1 and 24 as at the start before: the defeat was counted when it was made up
        // for, and is not added again.
        using (Open())
            Assert.Equal((1, 24, false), (AppData.Instance.normalChapterDefeateTimes, AppData.Instance.piggBankAddNum, UIMgr.Instance.IsShowByTip(UITipId.Award)));
    }

    /// <summary>He has seen his rewards, and closes the game on that page or so many seconds after the first popup has opened.</summary>
    [Theory]
    [InlineData(null)]
    [InlineData(0f)]
    [InlineData(0.7f)]
    public void What_he_has_not_seen_of_a_victory_comes_at_the_next_start_once_and_counts_once(float? after)
    {
        // A comparison with null is false, so null and 0 both mean that the first popup was not
        // seen; only 0.7 counts as seen.
        var sawTheFirst = after > 0;
        server.Edit(SampleAccount.Name, turn => turn.Of<Stages>().Reach(turn, 3));
        float harder;
        using (var game = Enter(3))
        {
            Win(game);
            // Taken after the victory has changed it. If the next start counted the victory again,
            // the difficulty would differ.
            harder = AppData.Instance.difficult_N;
            if (after is { } seconds)
            {
                game.Through("return");
                game.Until(() => UIMgr.Instance.IsShowByTip(UITipId.UnlockedChapter));
                game.Live(seconds);
            }
            game.World.Quit();
        }
        using (var game = Open())
        {
            Assert.Equal(!sawTheFirst, UIMgr.Instance.IsShowByTip(UITipId.UnlockedChapter));
            Assert.Equal((harder, 4), (AppData.Instance.difficult_N, Shown.Stage));
            var seen = new HashSet<UITipId>();
            // Each step first notes what is open, then closes it and calls for the next in the
            // queue. Closing before looking would miss the popup.
            game.Live(10, () =>
            {
                if (UIMgr.Instance.IsShowByTip(UITipId.FiveStarScore))
                    seen.Add(UITipId.FiveStarScore);
                if (UIMgr.Instance.IsHaveDlgOrTip())
                    UIMgr.Instance.HideAllDlgAndTip();
                WindowNodeControl.Instance!.OnDequeueActionInvoke();
            });
            Assert.Equal([UITipId.FiveStarScore], seen);
            game.World.Quit();
        }
        using (Open())
            Assert.False(UIMgr.Instance.IsShowByTip(UITipId.UnlockedChapter) || PlayerDataMgr.Instance.IsFirstPassChapter);
    }

    /// <summary>
    /// Ends the run as won without fighting. The 40 gold must match the 40 counted in the
    /// constructor.
    /// </summary>
    private static void ShowVictory()
    {
        GameInsideData.Instance.AddGameGold(40);
        GameManager.Instance.GameOver();
        UIMgr.Instance.ShowDlg(UIDlgId.Result, true);
    }

    private static void Win(GameWorld game)
    {
        ShowVictory();
        game.Until(() => game.Sees("return"));
    }

    private static void Press(GameWorld game)
    {
        game.Tap("return");
        game.Live(1);
    }

    private GameWorld Open()
    {
        var game = GameWorld.Boot(server, storage);
        game.Until(() => game.World.Scene.Name == "Game" && MainWindow.IsShown);
        game.Notice();
        return game;
    }

    private GameWorld Enter(int stage = 1)
    {
        var game = GameWorld.Boot(server, storage);
        // Set after booting but before the first step is played, so that the game goes straight
        // into this stage.
        Launch.Instance.Stage = stage;
        game.Until(() => game.World.Scene.Name == "Game" && GameManager.Instance.IsPlaying);
        game.Live(0.5f);
        return game;
    }
}
