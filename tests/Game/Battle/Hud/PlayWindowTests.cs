/*
 * Drives the window shown during a run and reads its texts, bars, buttons and marks back. The
 * tests first put their state into the shared managers, then call Open, which sets the stage type
 * and changes to the playing window, and then let frames pass with Live or At. What the window
 * must read while opening, such as kills or chests of a resumed run, therefore has to be set
 * before Open. Later changes reach it through its own methods, through events of the run data, or
 * through the wave clock that At sets.
 */
using Tovik.Tests.Core.Screens;

namespace Tovik.Tests.Game.Battle.Hud;

public sealed class PlayWindowTests : ScreenWorld
{
    /// <summary>
    /// Looked up anew at each use, so it follows the window that is open now; it may only be used
    /// after Open.
    /// </summary>
    private static PlayWindow Hud => PlayWindow.Instance!;

    private static GameInsideData Run => GameInsideData.Instance;

    /// <summary>
    /// The bar gets 250 and then 10 points at 100 a level. Two levels take 200 of them, so 60
    /// remain and the bar ends at 0.6.
    /// </summary>
    [Fact]
    public void A_full_bar_takes_one_level_after_the_other()
    {
        var (experience, levels) = (0, 0);
        // The sum is updated inside the argument, so the bar is told the whole amount still owed,
        // not just the gain. A share above one means that several levels are due.
        void Gain(int more) => Hud.FillInfoShow((experience += more) / 100f, Next);
        // The bar calls this when it is full. One level is paid for before the rest is shown
        // again; without the subtraction the same points would fill the bar once more.
        void Next(int more)
        {
            levels++;
            experience -= 100;
            Gain(more);
        }
        Open();
        Gain(250);
        Live(0.1f);
        // A gem that comes meanwhile counts, but does not disturb the bar.
        Gain(10);
        // Long enough for the first level but not for the second, which shows that the levels come
        // in turn and that the late gem has not restarted the filling.
        Live(0.24f);
        Assert.Equal(1, levels);
        Live(1);
        Assert.Equal(2, levels);
        Assert.Equal(0.6f, Hud.fillImage.fill, 0.001);
    }

    /// <summary>So it is when all gems fly to him, and while many weapons strike a boss.</summary>
    [Fact]
    public void The_bars_follow_what_changes_in_every_frame()
    {
        var (share, levels) = (0f, 0);
        Open();
        Hud.Run(Storm());
        Live(0.8f);
        // The bars may trail their targets by at most 0.2. The experience bar rises and so lags
        // below its target, while the boss bar falls and lags above it.
        Assert.InRange(Hud.fillImage.fill, share - 0.2f, share);
        Assert.InRange(Hud.hpFillImage.fill, 1 - share, 1.2f - share);
        Assert.Equal(0, levels);
        Live(0.6f);
        Assert.Equal(1, levels);

        // Both bars get a new target in every frame, so an animation that began afresh with each
        // call would hardly move. The callback only counts and takes nothing off the share, unlike
        // Next in the test above.
        IEnumerator<Wait> Storm()
        {
            for (; ; share += 0.02f)
            {
                Hud.FillInfoShow(share, _ => levels++);
                Hud.OnRefreshBossHp(1 - share);
                yield return Wait.Frame;
            }
        }
    }

    [Fact]
    public void The_hero_levels_up_through_the_bar()
    {
        Open();
        Player.Instance.AddExperienceValue(130);
        // The level is raised by way of the filling bar, so some frames must pass before the
        // number, the text and the card dialog can be checked.
        Live(0.4f);
        Assert.Equal(2, Player.Instance.curLevel);
        Assert.Equal("2", Hud.levelText.ToString());
        Assert.True(UI.IsShowByDlg(UIDlgId.TovikOptions));
    }

    /// <summary>
    /// The two bars exclude each other on a normal stage, while a season stage shows neither, even
    /// with a boss.
    /// </summary>
    [Theory]
    [InlineData(Enums.StageType.Normal, true, true, false)]
    [InlineData(Enums.StageType.Normal, false, false, true)]
    [InlineData(Enums.StageType.SeasonRank, true, false, false)]
    public void A_boss_takes_the_place_of_the_experience(Enums.StageType type, bool isBoss, bool bossBar, bool expBar)
    {
        Open(type);
        Hud.OnShowBossBar(isBoss);
        Assert.Equal((bossBar, expBar), (Hud.bossGo.On, Hud.expGo.On));
        // The fill is updated in all three cases, also where the boss bar is hidden.
        Run.OnBossFillAmountEvent?.Invoke(0.25f);
        Live(0.2f);
        Assert.Equal(0.25f, Hud.hpFillImage.fill, 0.001);
    }

    [Fact]
    public void A_resumed_run_shows_what_it_had()
    {
        for (var i = 0; i < 12; i++)
            Run.AddKillEnemyNumber();
        Run.AddGameGold(12_345);
        // Kills and gold were counted before the window opened, so it has to fetch them now; no
        // event will tell it about them.
        Open();
        Assert.Equal(("12.3k", "12"), (Hud.goldText.ToString(), Hud.enemyNumberText.ToString()));
        // No frame passes before the check: the text must change with the gold itself. 13,345 is
        // shown as 13.3k.
        Run.AddGameGold(1000);
        Assert.Equal("13.3k", Hud.goldText.ToString());
    }

    /// <summary>
    /// Seconds are cut off, not rounded, and hours appear only when there are some. Progress is
    /// measured against 600 seconds, so 227.9 gives 38.0%, and it stops at 99.9% however long the
    /// run lasts.
    /// </summary>
    [Theory]
    [InlineData(227.9f, "03:47", "38.0% survived")]
    [InlineData(600, "10:00", "99.9% survived")]
    [InlineData(3725.6f, "01:02:05", "99.9% survived")]
    public void Time_and_progress_run_along(float seconds, string time, string progress)
    {
        Open();
        At(seconds);
        Assert.Equal((time, progress), (Hud.m_TimerText.ToString(), Hud.percentText.ToString()));
    }

    /// <summary>A story, banners or a pause come first.</summary>
    [Fact]
    public void A_run_that_has_yet_to_begin_does_not_show_the_time_of_the_last_one()
    {
        Open();
        At(227.9f);
        // The window is hidden while the clock goes back to zero under a pause. When it is shown
        // again it must refresh its texts although the game stands still, or 03:47 would remain.
        Hud.Node.On = false;
        GameManager.Instance.PauseGame();
        At(0);
        Hud.Node.On = true;
        Live(0.2f);
        Assert.Equal(("00:00", "0.0% survived"), (Hud.m_TimerText.ToString(), Hud.percentText.ToString()));
    }

    /// <summary>
    /// The chapter reached decides: at 2 even a VIP level doesn't bring the button, at 5 it is
    /// there with or without VIP and whether or not the run has its speed-up.
    /// </summary>
    [Theory]
    [InlineData(2, true, false, false)]
    [InlineData(5, false, false, true)]
    [InlineData(5, true, false, true)]
    [InlineData(5, false, true, true)]
    public void The_speed_button_comes_with_the_cards(int reached, bool vip, bool spentRun, bool shown)
    {
        VipDataMgr.Instance.vipData.currentLevel = vip ? 2 : 0;
        PlayerDataMgr.Instance.curChapterId = reached;
        Set(Run, nameof(Run.GetIsAddSpeed), spentRun);
        Open();
        Assert.Equal(shown, Hud.addSpeedBtnGo.On);
    }

    [Fact]
    public void A_pause_goes_on_at_the_speed_that_was_chosen()
    {
        // With this set, a click changes the speed at once; without it the click leads to the
        // offer tested below.
        Set(Run, nameof(Run.GetIsAddSpeed), true);
        Open();
        Hud.Btn_OnSpeedChangeClick();
        var fast = ConfigAssetsMgr.Instance.GetCommonParam().accelerateTimes;
        Assert.Equal(fast, GameTime.Scale);
        Hud.Btn_OnPauseDlgClick();
        // Pausing sets the scale to zero, so the chosen speed must be remembered elsewhere for
        // Continue to restore it.
        Assert.Equal((0, false), (GameTime.Scale, GameManager.Instance.IsPlaying));
        UI.uiDlgs.First(d => d.dlg == UIDlgId.Pause).Get<PauseDlg>()!.Btn_OnContinueClick();
        Assert.Equal((fast, true), (GameTime.Scale, GameManager.Instance.IsPlaying));
        Hud.Btn_OnSpeedChangeClick();
        Assert.Equal(1, GameTime.Scale);
    }

    [Fact]
    public void Without_the_right_to_it_an_offer_opens_over_the_standing_run()
    {
        Open();
        Hud.Btn_OnSpeedChangeClick();
        Assert.Equal((0, false), (GameTime.Scale, GameManager.Instance.IsPlaying));
        Assert.True(UI.IsShowByTip(UITipId.HighMonthCard));
    }

    /// <summary>
    /// A mark is visible until its box is earned. The second round shows that the marks hidden in
    /// the first come back when the window opens again.
    /// </summary>
    [Fact]
    public void Season_boxes_that_are_earned_leave_the_bar_in_every_run()
    {
        ConfigAssetsMgr.Instance._SeasonBoxConfig = new();
        ConfigAssetsMgr.Instance._SeasonBoxConfig.lists.AddRange([Box(1, 60), Box(2, 120), Box(3, 180)]);
        for (var run = 0; run < 2; run++)
        {
            Open(Enums.StageType.SeasonRank);
            Assert.Equal([true, true, true], Marks());
            // The clock is moved past the 60 seconds of the first box, and another frame follows
            // before the marks are read.
            At(61);
            At(62);
            Assert.Equal([false, true, true], Marks());
            At(121);
            At(122);
            Assert.Equal([false, false, true], Marks());
            UI.ChangeWindow(UIWindowID.Main);
        }
    }

    [Fact]
    public void Without_season_boxes_there_are_no_marks()
    {
        // An empty list must leave the marks hidden rather than show the ones that are built into
        // the window.
        ConfigAssetsMgr.Instance._SeasonBoxConfig = new();
        Open(Enums.StageType.SeasonRank);
        At(100);
        Assert.DoesNotContain(true, Marks());
    }

    [Fact]
    public void Chests_light_up_as_they_are_won()
    {
        Run.AddBoxList(501);
        Run.AddBoxList(502);
        Run.AddBoxStageChest();
        Open(Enums.StageType.BoxStage);
        Live(0.2f);
        Assert.Equal([true, false, false], Won());
        // The run's count goes up first and the window is told afterwards, because AddBossBox
        // lights the icons from what has been won.
        Run.AddBoxStageChest();
        Hud.AddBossBox();
        Assert.Equal([true, true, false], Won());
    }

    /// <summary>
    /// Both entries are set in either case, so the zero on a normal stage comes from the stage type
    /// and not from an empty list.
    /// </summary>
    [Theory]
    [InlineData(Enums.StageType.DailyChallenge, 2)]
    [InlineData(Enums.StageType.Normal, 0)]
    public void The_days_entries_fade_in_during_their_challenge(Enums.StageType type, int shown)
    {
        PlayerDataMgr.Instance.buffEntryList = [9001, 8001];
        Open(type);
        Live(3.5f);
        Assert.Equal(shown, Hud.dailyBuffList.Count(c => c.Get<Tovik.Runtime.Widgets.Group>()!.alpha > 0.99f));
    }

    [Fact]
    public void A_running_battle_costs_no_memory()
    {
        Open();
        // A typed delegate sets the clock without boxing the float. Reflection's SetValue, as used
        // by Set, would allocate in every frame and spoil the measurement.
        var setClock = typeof(EnemySpawnerMgr).GetProperty(nameof(EnemySpawnerMgr.timer))!.SetMethod!.CreateDelegate<Action<float>>(EnemySpawnerMgr.Instance);
        var seconds = 60f;
        void Frame()
        {
            setClock(seconds += 0.1f);
            Run.AddGameGold(7);
            Run.AddKillEnemyNumber();
            Run.OnBossFillAmountEvent?.Invoke(seconds % 1);
            World.Tick(0.02f);
        }
        Assert.Equal(0, Garbage.Of(() =>
        {
            // The clock advances 30 seconds in 300 frames, while gold, kills and the boss bar
            // change in each, so the texts and bars are kept at work as in a real battle.
            for (var i = 0; i < 300; i++)
                Frame();
        }));
    }

    /// <summary>
    /// The stage type has to be in place before the window opens, since the window arranges itself
    /// by it.
    /// </summary>
    private void Open(Enums.StageType type = Enums.StageType.Normal)
    {
        Set(Run, nameof(Run.GetCurStageType), type);
        GameManager.Instance.ContinueGame();
        UI.ChangeWindow(UIWindowID.Playing);
    }

    /// <summary>
    /// Sets the wave clock and lets one short step pass, in which the window redraws its time,
    /// progress and marks.
    /// </summary>
    private void At(float seconds)
    {
        Set(EnemySpawnerMgr.Instance, nameof(EnemySpawnerMgr.timer), seconds);
        Live(0.02f);
    }

    /// <summary>
    /// Reflection also reaches setters that aren't public. The value must have the property's exact
    /// type or one that converts to it, and a name without a public property ends in a null
    /// reference.
    /// </summary>
    private static void Set(object owner, string property, object value) => owner.GetType().GetProperty(property)!.SetValue(owner, value);

    private static SeasonBoxInfo Box(int index, int time) => new() { index = index, time = time };

    private static IEnumerable<bool> Marks() => Hud.seasonBoxList.Take(3).Select(m => m.On);

    private static IEnumerable<bool> Won() => Hud.boxList.Take(3).Select(b => b.iconImage.Node.On);
}
