/*
 * Tests the way from the menu into a battle and back: what a start costs, what may interrupt it,
 * and what the screen shows meanwhile. RunGate guards the change between menu and battle, and
 * EnemySpawnerMgr's timer tells how far the battle has really run. Time moves through game.Live
 * and game.Until, so the waits between taps decide which moment is tested. Stamina is compared as
 * shown and as stored, and ScriptedServer or FlakyLine takes the place of a working connection
 * where the line matters.
 */
using Tovik.Samples;
using Tovik.Server;
using Tovik.Tests.Game.Online;
using Tovik.Tests.Server;
using static Tovik.Tests.Game.Levels.Level;

namespace Tovik.Tests.Game.Levels;

public sealed class StartTests
{
    /// <summary>
    /// The starts of main stages as the server has counted them, which shows whether a second press
    /// was taken for a second run.
    /// </summary>
    private static long Starts => SampleAccount.Look(turn => turn.Of<Counts>().Total(Enums.TaskOverAllType.MainLevel_Start));

    [Fact]
    public void Two_presses_are_one_run_which_is_paid_once_and_stays_paid()
    {
        // Created apart from the game, so that the second GameWorld below finds the same account
        // and shows whether the payment has lasted.
        using var server = TestServer.InMemory(tables: ConfigAssetsMgr.BuiltIn);
        using (var game = GameWorld.Menu(2, has: turn => turn.Of<Runs>().hasPlayed = true, server: server))
        {
            game.Tap("start");
            // The second press falls while the menu is still shown, before the battle has taken
            // over.
            game.Live(0.55f);
            game.Tap("start");
            Assert.True(MainWindow.IsShown);
            game.Live(1);
            Assert.Equal((2, true, 1, (25, 25)), (Run.GetCurChapterId, GameManager.Instance.IsPlaying, Starts, Held(Stamina.Id)));
            // The defeat must neither give the 5 stamina back nor count another start.
            game.End(wins: false);
            game.Live(1);
            Assert.Equal((1, (25, 25)), (Starts, Held(Stamina.Id)));
        }
        using (GameWorld.Menu(server: server))
            Assert.Equal((25, 25), Held(Stamina.Id));
    }

    [Fact]
    public void Too_little_stamina_opens_its_tip_and_the_next_press_counts()
    {
        // Leaves 30 - 26 = 4, one less than a start costs. The one given later makes it 5, and the
        // run that then begins takes it to 0.
        using var game = GameWorld.Menu(has: turn => turn.Ledger.Pay(Stamina.Id, 26));
        game.Tap("start");
        game.Live(1);
        Assert.Equal(("Main(Level)--Pow", 0, (4, 4)), (UI.ReturnWindowsShowInfo(), Starts, Held(Stamina.Id)));
        UI.HideAllDlgAndTip();
        SampleAccount.Give((Stamina.Id, 1));
        game.Through("start");
        game.Live(0.2f);
        Assert.Equal((1, (0, 0)), (Starts, Held(Stamina.Id)));
    }

    [Fact]
    public void Nothing_counts_between_the_press_and_the_battle()
    {
        using var game = GameWorld.Menu();
        game.Tap("start");
        // Three ways to disturb a start that is already on its way: opening a window, swiping, and
        // turning the page from code. Stage 1 must still begin, with no window over it.
        game.Tap("rewardList");
        game.Swipe(new(300, 100), -600);
        Page.uiChapterScroll.PageTo(9);
        game.Live(1);
        Assert.Equal((1, "Playing--"), (Run.GetCurChapterId, UI.ReturnWindowsShowInfo()));
    }

    [Fact]
    public void The_picture_is_shut_whenever_menu_and_battle_change_places()
    {
        using var game = GameWorld.Menu(2);
        var (iris, wasMenu, changes) = (RunGate.Instance!.iris, true, 0);
        game.Tap("start");
        game.Live(1.3f, Watch);
        Assert.False(iris.On);
        RunGate.Instance.Leave(null);
        game.Live(1, Watch);
        // Two changes are expected, menu to battle and battle to menu. Afterwards the iris is off
        // and the menu is back at full scale.
        Assert.Equal((2, false, 1f), (changes, iris.On, MainWindow.Instance!.Node.Scale.X));

        void Watch()
        {
            // Runs during both waits and does nothing until the menu appears or vanishes. Only at
            // that moment must the iris be on and closed to a width of 0.
            if (wasMenu == MainWindow.IsShown)
                return;
            (wasMenu, changes) = (!wasMenu, changes + 1);
            Assert.Equal((true, 0), (iris.On, iris.Area!.Size.X));
        }
    }

    /// <summary>While the picture closes, or the banners of a mode slide in.</summary>
    [Theory]
    [InlineData("", "start", 0.3f)]
    [InlineData("dailyCard", "startDaily", 2)]
    [InlineData("challengeCard", "fight", 2)]
    public void Who_turns_away_before_the_battle_goes_finds_it_paused(string mode, string button, float after)
    {
        using var game = GameWorld.Menu(16);
        Press(game, mode, button);
        game.Live(after);
        game.World.Focus(false);
        // Eight seconds would carry a running battle far beyond 0.2 on its timer, so the low value
        // shows that it was stopped at its beginning.
        game.Live(8);
        Assert.Equal(("Playing-Pause-", true), (UI.ReturnWindowsShowInfo(), EnemySpawnerMgr.Instance.timer < 0.2f));
        // The focus must return before the button is pressed, as it would for a player coming back
        // to the window.
        game.World.Focus(true);
        game.Tap("continueBtnGo");
        game.Live(1);
        Assert.True(GameManager.Instance.IsPlaying);
    }

    /// <summary>It begins by itself.</summary>
    [Fact]
    public void Who_turns_away_while_the_game_loads_finds_his_first_battle_paused()
    {
        using var server = TestServer.Open();
        using var game = GameWorld.Boot(server);
        game.Live(0.2f);
        // The focus goes before the Game scene is loaded, so the loss must be remembered until the
        // first battle stands.
        game.World.Focus(false);
        game.Until(() => game.World.Scene.Name == "Game");
        game.Live(3);
        Assert.Equal((true, true), (UI.IsShowByDlg(UIDlgId.Pause), EnemySpawnerMgr.Instance.timer < 0.2f));
        game.World.Focus(true);
        game.Tap("continueBtnGo");
        game.Live(1);
        Assert.True(GameManager.Instance.IsPlaying);
    }

    /// <summary>A key's press takes some frames to arrive.</summary>
    [Fact]
    public void Who_turns_away_in_the_breath_of_his_key_finds_the_battle_paused()
    {
        using var game = GameWorld.Menu(16);
        game.World.Input.Command = Tovik.Runtime.Device.Command.Confirm;
        game.Live(0.5f);
        game.World.Input.Command = Tovik.Runtime.Device.Command.Confirm;
        // A single frame passes between the key and the loss of focus, so the press is still on
        // its way when he turns away.
        game.Live(GameWorld.Frame);
        game.World.Focus(false);
        game.Live(8);
        Assert.Equal(("Playing-Pause-", true), (UI.ReturnWindowsShowInfo(), EnemySpawnerMgr.Instance.timer < 0.2f));

        game.World.Focus(true);
        // Back closes the pause, and the focus goes again one frame later. The limit rises from
        // 0.2 to 0.3 because the battle may run for a few frames in between.
        game.World.Input.Command = Tovik.Runtime.Device.Command.Back;
        game.Live(GameWorld.Frame);
        game.World.Focus(false);
        game.Live(2);
        Assert.Equal(("Playing-Pause-", true), (UI.ReturnWindowsShowInfo(), EnemySpawnerMgr.Instance.timer < 0.3f));
    }

    [Fact]
    public void Who_is_back_before_the_battle_goes_is_not_held_up()
    {
        using var game = GameWorld.Menu(16);
        // A pause that is over before the start must leave no trace, and neither must the short
        // loss of focus below.
        game.World.Pause(true);
        game.World.Pause(false);
        game.Tap("start");
        game.Live(0.3f);
        game.World.Focus(false);
        game.World.Focus(true);
        game.Live(2);
        // A battle held up by either interruption would not have got past one second.
        Assert.True(EnemySpawnerMgr.Instance.timer > 1);
    }

    [Fact]
    public void The_fast_button_does_nothing_while_the_banners_hold_the_clock()
    {
        using var game = GameWorld.Menu(16);
        Press(game, "dailyCard", "startDaily");
        game.Live(2);
        game.Tap("addSpeedBtnGo");
        // The banner is still up and the clock still at 0, so the button has not set a speed of
        // its own.
        Assert.Equal((0f, "Playing--ShowStageHintEffect"), (GameTime.Scale, UI.ReturnWindowsShowInfo()));
        // The battle has to start by itself once the banners are gone.
        game.Until(() => EnemySpawnerMgr.Instance.timer > 1, 8);
    }

    [Fact]
    public void A_pause_in_the_frame_of_the_first_banner_has_the_screen_for_itself()
    {
        using var game = GameWorld.Menu(16);
        // Tries the Back key after one to five frames, so that the pause meets the arrival of the
        // first banner at different moments.
        for (var frame = 1; frame < 6; frame++)
        {
            Run.InitData(1, Enums.StageType.DailyChallenge);
            game.Live(frame * GameWorld.Frame);
            game.World.Input.Command = Tovik.Runtime.Device.Command.Back;
            game.Live(0.5f);
            // Unequal means that exactly one of the two is shown: both together fail, and so does
            // neither. The message names the frame count that failed.
            Assert.True(UI.IsShowByDlg(UIDlgId.Pause) != UI.IsShowByTip(UITipId.ShowStageHintEffect), $"{frame}: {UI.ReturnWindowsShowInfo()}");
            // Goes back to the menu and gives it time to settle, so that the next round starts
            // from the same state.
            RunGate.Instance!.Leave(null);
            game.Live(1.5f);
        }
    }

    /// <summary>
    /// The highest stage is 6 and he replays 4. A defeat keeps 4 chosen; a win goes to 6, not to 5,
    /// the stage after the one he won.
    /// </summary>
    [Theory]
    [InlineData(false, 4)]
    [InlineData(true, 6)]
    public void After_a_defeat_the_old_stage_stays_chosen_and_after_a_win_the_highest_is(bool wins, int chosen)
    {
        using var game = GameWorld.Menu(6);
        game.Tap(Stop(4).unitText.Node);
        game.Through("start");
        Assert.Equal(4, Run.GetCurChapterId);
        game.End(wins);
        Assert.Equal((chosen, true), (Account.selectChapterId, Stop(chosen).selectHandGo.On));
    }

    [Fact]
    public void Without_a_server_the_run_still_begins()
    {
        using var game = GameWorld.Menu(3);
        // The scripted server is given no answers, so the game must not be made to wait for any.
        game.WaitsForAnswers = false;
        var server = new ScriptedServer();
        game.Through("start");
        game.Live(1);
        Assert.True(EnemySpawnerMgr.Instance.timer > 0.5f);
        // The start is sent once and not repeated while the answer is missing.
        Assert.Single(server.Requests);
    }

    /// <param name="buys">A weapon's level, once the line is back: it passes for the one that he had bought in the run before.</param>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_run_of_which_the_server_never_heard_has_cost_nothing_once_the_line_is_back(bool buys)
    {
        using var game = GameWorld.Menu(7, has: turn => turn.Of<Runs>().hasPlayed = true);
        game.Server.Edit(SampleAccount.Name, turn => (turn.Of<RunOffers>().gradeUps, turn.Of<RunOffers>().untold) = (1, 50));
        // The holdings are read before the line is cut. It is cut before the start, so the server
        // never learns of this run.
        var (before, line) = ((Held(Stamina.Id), Held(Ledger.Diamond)), new FlakyLine { IsCut = true });
        game.Through("start");
        game.Live(1);
        // When he buys, the line returns in the middle of the run and the purchase for 50 reaches
        // a server that does not know the run. Otherwise it stays cut until the run is over.
        line.IsCut = !buys;
        if (buys)
            ServerSystem.InsideGradeUp(50, 0).Ask();
        game.Live(1);
        RunGate.Instance!.Leave(PropTriggerType.Pause);
        game.Live(2);
        // The cost must still be visible here. Otherwise the final comparison would also pass if
        // nothing had ever been taken.
        Assert.NotEqual(before, (Held(Stamina.Id), Held(Ledger.Diamond)));
        line.IsCut = false;
        // Gives the client over a minute on the restored line before the outage is settled and the
        // holdings are compared.
        game.Live(61);
        Outage.Settle(game);
        Assert.Equal(before, (Held(Stamina.Id), Held(Ledger.Diamond)));
    }

    [Fact]
    public void What_a_run_has_brought_is_counted_when_its_coins_and_stars_land()
    {
        using var game = GameWorld.Menu(2, has: turn => turn.Of<Role>().level = 20);
        var (gold, badge) = (UI.Node.Find("goldGo")!.Get<UICurrencyShow>()!, UI.Node.Find<UIRoleLevelShow>()!);
        var before = Look();
        game.Through("start");
        // The steps of End are written out here, because the frames between pressing return and
        // the landing of the icons have to be watched.
        game.Until(() => GameTime.Scale > 0 && !UI.IsHaveDlgOrTip());
        EnemySpawnerMgr.Instance.FastPass();
        game.Until(() => game.Sees("return"));
        game.Tap("return");
        game.Until(() => UIDynamicEffectMgr.Instance.AreIconsFlying, each: () => Assert.Equal(before, Look()));
        // The landing count so far. Until it rises, gold and level bar must look as they did
        // before the run.
        var landed = UIDynamicEffectMgr.Instance.Landed;
        game.Until(() => UIDynamicEffectMgr.Instance.Landed > landed, each: () => Assert.Equal(before, Look()));
        game.Live(1.2f);
        // Compared as text, after the same shortening of numbers that the top bar is expected to
        // use.
        Assert.Equal(Common.ConvertIntToString(Held(2).Shown), $"{gold.numText}");
        Assert.True(badge.fillImage.fill > before.Fill);

        (string Gold, float Fill) Look() => ($"{gold.numText}", badge.fillImage.fill);
    }

    [Fact]
    public void The_first_win_of_a_chapters_last_stage_shows_the_new_island_for_a_second_and_then_the_rating()
    {
        using var game = GameWorld.Menu(3, has: turn => turn.Of<Role>().level = 20);
        game.Through("start");
        game.End(wins: true);
        Assert.Equal("Main(Level)--UnlockedChapter", UI.ReturnWindowsShowInfo());
        // Until the clouds have closed over it, the menu shows the old chapter.
        Assert.Equal(3, Account.selectChapterId);
        // This tap comes too early and must be ignored: a second later the window is still there.
        // The next tap closes it, and another window must follow while stage 4 becomes the chosen
        // one.
        game.Tap(System.Numerics.Vector2.Zero);
        game.Live(1);
        Assert.True(UI.IsShowByTip(UITipId.UnlockedChapter));
        game.Tap(System.Numerics.Vector2.Zero);
        game.Live(0.4f);
        Assert.False(UI.IsShowByTip(UITipId.UnlockedChapter));
        Assert.True(UI.IsHaveDlgOrTip());
        Assert.Equal(4, Account.selectChapterId);
    }

    private static void Press(GameWorld game, string mode, string button)
    {
        if (mode != "")
            game.OpenMode(mode);
        // Opening the daily mode brings up a banner that would cover the button, so windows are
        // tapped away first. It returns right after the press and leaves the waiting to the
        // caller.
        game.Until(() => !UI.IsHaveDlgOrTip(), each: () => game.Tap(System.Numerics.Vector2.Zero));
        game.Tap(button);
    }
}
