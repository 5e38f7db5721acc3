/*
 * Plays through the popups of the menu: level-ups, offers, rewards and the rating. Each test
 * starts from the bare menu, brings the screens it needs, and then either reports an occasion with
 * OnAddActionQueueClick, asks for a level-up with CheckLevelUpClick or puts an action of its own
 * into the queue. WindowNodeControl holds the queue, and the tests look at what opens, what still
 * waits and what was paid. Where an answer is lost, a FlakyLine stands between game and server,
 * and Outage.Settle brings the game back to order.
 */
using Tovik.Samples;
using Tovik.Tests.Game.Online;

namespace Tovik.Tests.Game.Menu;

public sealed class PopupTests : MenuTest
{
    private const int Experience = 7;
    /// <summary>
    /// The experience from level 1 to 2 and from 2 to 3, so that a grant of both ends exactly at
    /// the start of level 3.
    /// </summary>
    private const int TwoLevels = 25 + 31;

    private static PlayerDataMgr Profile => PlayerDataMgr.Instance;

    /// <summary>
    /// Level 2 pays 20 diamonds with its video and level 3 pays 10 without one, hence 30 more at
    /// the end. The bar of the badge is empty because the 56 points are used up to the last.
    /// </summary>
    [Fact]
    public void Two_levels_are_two_tips_and_each_list_is_granted_once_also_around_a_video()
    {
        using var game = Bare(2, turn => turn.Ledger.Grant(Experience, TwoLevels));
        var diamonds = Held(1);
        Control.OnAddActionQueueClick(PropTriggerType.LogIn);
        UntilLevel(game, 2);
        game.Tap("videoBtnGo");
        game.Until(() => VideoScreen.Playing != null, 1);
        // Close is pressed in every frame from the video's end to the answer.
        var tip = UI.Node.Find<LevelUpTip>()!;
        game.Until(() => VideoScreen.Playing == null, VideoScreen.Seconds + 1);
        // The callback runs while the level is awaited, and these many presses of close must
        // neither skip the second tip nor grant a list twice.
        game.Until(() => Profile.curRoleLevel == 3, 2, () =>
        {
            if (tip.Running)
                tip.Btn_OnCloseCLick();
        });
        UntilLevel(game, 3);
        game.Tap("collect");
        game.Live(3);
        Assert.Equal(("Main(Level)--", 3, diamonds + 30), (UI.ReturnWindowsShowInfo(), Profile.curRoleLevel, Held(1)));
        // The game's own count must agree with the server's ledger, or a list was added twice or
        // not at all.
        Assert.All([1, 2, 5], id => Assert.Equal(SampleAccount.Look(turn => turn.Ledger.Held(id)), Held(id)));
        var badge = Bar.Node.Find<UIRoleLevelShow>()!;
        Assert.Equal(("Lv.3", 0), (badge.levelText.ToString(), badge.fillImage.fill));
    }

    /// <summary>
    /// From level 1 the first row ends at 6 and the second at 11, and IsLevelUpRole says that more
    /// levels are due. These must not keep him from starting a run.
    /// </summary>
    [Fact]
    public void Of_dozens_of_levels_five_come_in_a_row_and_the_next_when_he_comes_home_again()
    {
        using var game = Bare(2, turn => turn.Ledger.Grant(Experience, 5000));
        foreach (var level in (int[])[6, 11])
        {
            Control.OnAddActionQueueClick(PropTriggerType.LogIn);
            // Taps each tip away as it comes; the row counts as over when two seconds have passed
            // without another.
            for (var rest = 0f; rest < 2; game.Live(0.5f))
                if (game.Sees("collect"))
                {
                    game.Tap("collect");
                    rest = 0;
                }
                else
                    rest += 0.5f;
            Assert.Equal((level, true), (Profile.curRoleLevel, Profile.IsLevelUpRole()));
        }
        game.Tap("start");
        Assert.True(RunGate.Instance!.IsBusy);
    }

    /// <summary>
    /// The number of stage 1 lies beneath the reward. The first tap there only closes the reward,
    /// the second comes too soon and leaves stage 3 chosen, and the third, after a pause, chooses
    /// stage 1.
    /// </summary>
    [Fact]
    public void A_second_tap_on_a_reward_chooses_no_stage_below_it()
    {
        using var game = Bare(3);
        var number = Bar.PageOf(UIMenuBar.MenuType.Level)!.FindAll<UIChapterUnitItem>().First(stage => stage.StageId == 1).unitText.Node;
        Claims.Celebrate([new() { itemId = 1, number = 5 }]);
        game.Until(() => UI.IsShowByTip(UITipId.Award));
        game.Live(1);
        game.Tap(number);
        Assert.False(UI.IsHaveDlgOrTip());
        game.Tap(number);
        Assert.Equal(3, Profile.selectChapterId);
        game.Notice();
        game.Tap(number);
        Assert.Equal(1, Profile.selectChapterId);
    }

    /// <summary>
    /// If the line is cut, the server never learns of the video, so the game still owes it and a
    /// second tap redeems it. If only the answer is lost, the server has already paid and nothing
    /// is owed. Either way 20 diamonds are added, 10 for the level and 10 for the video.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void One_video_doubles_the_diamonds_of_one_level_whatever_of_its_request_was_lost(bool losesAnswerOnly)
    {
        using var game = Bare(2, turn => turn.Ledger.Grant(Experience, 25));
        var diamonds = Held(1);
        Control.CheckLevelUpClick();
        UntilLevel(game, 2);
        game.Tap("videoBtnGo");
        game.Until(() => VideoScreen.Playing != null, 1);
        var line = new FlakyLine { IsCut = !losesAnswerOnly, Loses = Op.GetLevelUpDoubleDiamond };
        // Waits for the request to be sent before the line is mended, as otherwise nothing would
        // have been lost.
        game.Until(() => line.Heard(Op.GetLevelUpDoubleDiamond).Count > 0);
        game.Live(1);
        (line.IsCut, line.Loses) = (false, null);
        Outage.Settle(game);

        Assert.Equal(!losesAnswerOnly, Control.IsVideoOwed(AdLocation.LevelUpDiamond));
        if (!losesAnswerOnly)
            game.Tap("videoBtnGo");
        game.Until(() => !UI.IsShowByTip(UITipId.LevelUp), 1);
        Assert.Equal((diamonds + 20, false), (Held(1), Control.IsVideoOwed(AdLocation.LevelUpDiamond)));
    }

    /// <summary>
    /// The tip is swept away without a tap on collect. The gold must equal the server's also when a
    /// new login has told the game its whole account in between, with the reward already in it.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_level_up_that_is_swept_away_still_pays_and_after_a_new_login_not_twice(bool logsInAgain)
    {
        using var game = Bare(2, turn => turn.Ledger.Grant(Experience, 25));
        Control.CheckLevelUpClick();
        UntilLevel(game, 2);
        if (logsInAgain)
            LoadingDataMgr.Instance.LogInAgain();
        game.Live(0.2f);
        UI.HideAllDlgAndTip();
        Assert.Equal(SampleAccount.Look(turn => turn.Ledger.Held(2)), Held(2));
    }

    /// <summary>
    /// Two looks in a row send a single request while the first is unanswered. After the failure
    /// the queue must still move, which the counter shows, and a later look must be able to ask
    /// again.
    /// </summary>
    [Fact]
    public void Without_an_answer_no_level_is_given_no_veil_stays_and_the_next_look_asks_again()
    {
        using var game = Bare(2, turn => turn.Ledger.Grant(Experience, 25));
        var line = new FlakyLine { IsCut = true };
        Control.CheckLevelUpClick();
        Control.CheckLevelUpClick();
        game.Live(6);
        Assert.Equal(("Main(Level)--", 1), (UI.ReturnWindowsShowInfo(), Profile.curRoleLevel));
        Assert.Single(line.Heard(Op.RoleLevelUp));
        var next = 0;
        Control.ActionEnqueue(() => next++);
        line.IsCut = false;
        Outage.Settle(game);
        Assert.Equal(1, next);
        Control.CheckLevelUpClick();
        game.Until(() => UI.IsShowByTip(UITipId.LevelUp));
    }

    /// <summary>
    /// The seconds count from the start of the flight, and 0.4 of them have passed before the wait
    /// begins. A press on start in that time shortens the flight from 1.9 to 0.9 seconds at most,
    /// but starts no run.
    /// </summary>
    [Theory]
    [InlineData(false, 1.9f)]
    [InlineData(true, 0.9f)]
    public void What_pops_up_waits_until_the_rewards_have_landed_and_a_press_only_hurries_them(bool presses, float seconds)
    {
        using var game = Bare(2, turn => turn.Ledger.Grant(Experience, 25));
        UIDynamicEffectMgr.Instance.CreateCurrencyEffect(2, Bar.Node);
        Control.CheckLevelUpClick();
        game.Live(0.4f);
        if (presses)
            game.Tap("start");
        Assert.Equal(("Main(Level)--", false), (UI.ReturnWindowsShowInfo(), RunGate.Instance!.IsBusy));
        game.Until(() => UI.IsShowByTip(UITipId.LevelUp), seconds - 0.4f);
        Assert.False(UIDynamicEffectMgr.Instance.AreIconsFlying);
    }

    /// <summary>
    /// The delays place the delivery once shortly after the tap on start and once when the run has
    /// had time to begin. In both cases the reward stays hidden until he is home, appears there
    /// almost at once, and does not come a second time.
    /// </summary>
    [Theory]
    [InlineData(0.2f)]
    [InlineData(3)]
    public void An_order_that_comes_on_the_way_into_a_run_or_in_it_is_celebrated_first_of_all_at_home(float after)
    {
        using var game = Bare(4);
        SocketClientControl.Instance.CreateOrderClick("late", "Test", Claims.Celebrate);
        game.Tap("start");
        game.Live(after);
        SocketClientControl.Instance.Deliver(new("late", [new(1, 5)]));
        game.Until(() => !RunGate.Instance!.IsBusy);
        game.Live(1);
        Assert.False(UI.IsShowByTip(UITipId.Award));

        PlayWindow.Instance!.Btn_OnPauseDlgClick();
        game.Live(1);
        game.Through("homeBtnGo");
        game.Until(() => UI.IsShowByTip(UITipId.Award), 0.1f);
        game.Dismiss(UITipId.Award);
        game.Live(1);
        Assert.False(UI.IsShowByTip(UITipId.Award));
    }

    /// <summary>
    /// The check for a level-up comes while the mail is open, and the queued action has to stay
    /// where it is. Closing the mail alone sets the queue going, as the test makes no further call.
    /// </summary>
    [Fact]
    public void After_a_reward_the_next_popup_waits_for_the_dialog_that_gave_it()
    {
        using var game = Bare(3);
        Bring(UIDlgId.Mail);
        UI.ShowDlg(UIDlgId.Mail);
        var opened = 0;
        Control.ActionEnqueue(() => opened++);
        Control.CheckLevelUpClick();
        game.Live(0.5f);
        Assert.Equal(0, opened);
        UI.HideDlg(UIDlgId.Mail);
        game.Live(1);
        Assert.Equal(1, opened);
    }

    [Fact]
    public void What_is_due_next_waits_for_a_reward()
    {
        using var game = Bare(3);
        Claims.Celebrate([new() { itemId = 1, number = 5 }]);
        var opened = 0;
        Control.ActionEnqueue(() => opened++);
        // This call comes while the reward is open and must not be forgotten: once the reward is
        // dismissed, the action runs without another call.
        Control.OnDequeueActionInvoke();
        game.Live(0.5f);
        Assert.Equal(0, opened);
        game.Dismiss(UITipId.Award);
        game.Until(() => opened == 1, 3);
    }

    [Fact]
    public void Nothing_opens_over_a_run()
    {
        using var game = Bare(2, turn => turn.Ledger.Grant(Experience, 25));
        var opened = 0;
        Control.ActionEnqueue(() => opened++);
        // From here on a run is in progress. The look for a level-up must then leave the level at
        // 1, and the queued action has to remain in the queue.
        GameInsideData.Instance.InitData(1, Enums.StageType.Normal);
        Control.CheckLevelUpClick();
        Control.OnDequeueActionInvoke();
        game.Live(0.5f);
        Assert.Equal((0, 1, 1), (opened, Control.WaitingPopups, Profile.curRoleLevel));
    }

    /// <summary>
    /// Here the request is sent before the run begins. The level in its answer still counts, so the
    /// profile stands at 2, but its tip must not appear.
    /// </summary>
    [Fact]
    public void An_answer_that_comes_after_START_opens_nothing_over_the_run()
    {
        using var game = Bare(2, turn => turn.Ledger.Grant(Experience, 25));
        Control.CheckLevelUpClick();
        RunGate.Instance!.Enter(() => GameInsideData.Instance.InitData(1, Enums.StageType.Normal));
        game.Until(() => !RunGate.Instance.IsBusy);
        Assert.Equal((false, 2), (UI.IsShowByTip(UITipId.LevelUp), Profile.curRoleLevel));
    }

    /// <summary>
    /// The tip for new skills takes him to the talents. Closing it has to bring him back to the
    /// stages first, because the rating behind it opens only there.
    /// </summary>
    [Fact]
    public void New_skills_are_a_visit_after_which_the_queue_goes_on_at_home()
    {
        using var game = Bare(4);
        Bring(UITipId.FiveStarScore);
        Profile.LockedSkillCollectRecord(1, 1);
        Profile.IsFirstPassChapter = true;
        Control.OnAddActionQueueClick(PropTriggerType.Result_Success);
        game.Until(() => UI.IsShowByTip(UITipId.NewSkillCollect));
        Assert.Equal(UIMenuBar.MenuType.Talent, Bar.curMenuType);
        game.Live(0.5f);
        UI.Node.Find<NewSkillCollectTip>()!.Btn_OnCloseClick();
        Assert.Equal((UIMenuBar.MenuType.Level, true), (Bar.curMenuType, UI.IsShowByTip(UITipId.FiveStarScore)));
    }

    /// <summary>
    /// The list of heroes is fetched while the reward is still unclaimed on the screen. If the list
    /// already holds the dust and the reward were then added to it, the count would exceed the
    /// server's.
    /// </summary>
    [Fact]
    public void Dust_of_a_level_counts_once_although_the_list_of_the_heroes_comes_meanwhile()
    {
        using var game = Bare(2, turn =>
        {
            turn.Of<Tovik.Server.Role>().level = 9;
            turn.Ledger.Grant(Experience, 5000);
        });
        Control.CheckLevelUpClick();
        game.Until(() => UI.IsShowByTip(UITipId.LevelUp));
        Loads.Instance.Fetch(Op.GetHeroSkinData);
        game.Notice();
        UI.HideAllDlgAndTip();
        // Without any dust the comparison that follows would prove nothing.
        Assert.True(Held(12) > 0);
        Assert.Equal(SampleAccount.Look(turn => turn.Ledger.Held(12)), Held(12));
    }

    /// <summary>
    /// The tip of the new chapter comes first and the rating waits behind it. On another page even
    /// a direct call to the queue must not open the rating, nor drop it; the tap on LevelTab brings
    /// it at once. A later pause brings nothing more.
    /// </summary>
    [Theory]
    [InlineData("EquipmentTab")]
    [InlineData("goldGo")]
    public void After_the_first_chapter_the_rating_waits_its_turn_and_another_page_keeps_it(string away)
    {
        using var game = Bare(4);
        Bring(UITipId.UnlockedChapter);
        Bring(UIMenuBar.MenuType.Equipment);
        Profile.IsFirstPassChapter = true;
        Control.OnAddActionQueueClick(PropTriggerType.Result_Success);
        Assert.Equal(("Main(Level)--UnlockedChapter", 1), (UI.ReturnWindowsShowInfo(), Control.WaitingPopups));

        game.Notice();
        UI.HideAllDlgAndTip();
        game.Tap(away);
        Control.OnDequeueActionInvoke();
        game.Live(0.4f);
        Assert.False(UI.IsShowByTip(UITipId.FiveStarScore));
        game.Tap("LevelTab");
        Assert.True(UI.IsShowByTip(UITipId.FiveStarScore));

        UI.HideAllDlgAndTip();
        Control.OnAddActionQueueClick(PropTriggerType.Pause);
        Assert.Equal("Main(Level)--", UI.ReturnWindowsShowInfo());
    }

    [Fact]
    public void Only_popups_with_a_screen_are_queued_and_equal_ones_once()
    {
        using var game = Bare(3);
        Control.OnAddActionQueueClick(PropTriggerType.LogIn);
        Assert.False(UI.IsHaveDlgOrTip());
        Bring(UIDlgId.FirstGift);
        Bring(UIMenuBar.MenuType.Shop);
        // Away from the stages the queue keeps what it has, so the count can be read. The gift is
        // put in twice and must be there once.
        Bar.OnChangePanel(UIMenuBar.MenuType.Shop);
        Control.OnAddActionQueueClick(PropTriggerType.LogIn);
        Control.ActionEnqueue(WindowNodeControl.FirstGift);
        Assert.Equal(1, Control.WaitingPopups);
    }

    /// <summary>
    /// Two offers could come, yet only one waits behind the level-up. The timed gift that is
    /// unlocked meanwhile replaces it, so after collect that gift opens and the queue is empty.
    /// </summary>
    [Fact]
    public void Of_all_offers_one_comes_and_a_gift_that_opens_meanwhile_takes_its_place()
    {
        using var game = Bare(3, turn => turn.Ledger.Grant(Experience, 25));
        Bring(UIDlgId.FirstGift);
        Bring(UIDlgId.NewDaysGift);
        Profile.IsFirstPassChapter = true;
        Control.OnAddActionQueueClick(PropTriggerType.Result_Success);
        UntilLevel(game, 2);
        Assert.Equal(1, Control.WaitingPopups);

        Bring(UIDlgId.TimeGift);
        Control.OnPropItemUnLocked(ConfigAssetsMgr.Instance._timeGiftConfig.GetInfoList(4)[0].conditionList[0]);
        game.Tap("collect");
        game.Until(() => UI.IsShowByDlg(UIDlgId.TimeGift));
        Assert.Equal(0, Control.WaitingPopups);
    }

    [Fact]
    public void An_offer_that_opens_under_a_finger_sells_nothing_before_it_has_settled()
    {
        using var game = Bare(3);
        Bring(UIDlgId.FirstGift);
        var clicks = 0;
        // Counts what the pointer passes on as a click, wherever it lands, so a swallowed tap
        // leaves the count at 0.
        game.World.Pointer.Clicked += _ => clicks++;
        Control.OnAddActionQueueClick(PropTriggerType.Result_Default);
        Assert.True(UI.IsShowByDlg(UIDlgId.FirstGift));
        game.Tap("toShop");
        game.Live(0.4f);
        Assert.Equal(0, clicks);
        game.Live(0.2f);
        game.Tap("toShop");
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void After_an_offer_he_comes_home_twice_in_peace_and_a_gift_waits_behind_its_button()
    {
        using var game = Bare(4);
        Bring(UIDlgId.ChapterGift);
        Bring(UIDlgId.TimeGift);
        // One result for each entry: the offer comes, stays away for two returns and comes again
        // at the fourth.
        foreach (var isShown in (bool[])[true, false, false, true])
        {
            Control.OnAddActionQueueClick(PropTriggerType.Result_Success);
            Assert.Equal(isShown, UI.IsShowByDlg(UIDlgId.ChapterGift));
            UI.HideAllDlgAndTip();
        }
        // An offer has just been shown, so the timed gift is open but does not enter the queue.
        Control.OnPropItemUnLocked(ConfigAssetsMgr.Instance._timeGiftConfig.GetInfoList(4)[0].conditionList[0]);
        Assert.Equal((0, true), (Control.WaitingPopups, ShopDataMgr.Instance.CheckAllTimeGiftOpenState()));
    }

    [Fact]
    public void The_first_purchase_pops_up_once_however_often_the_third_stage_is_lost()
    {
        using var game = Bare(3);
        Bring(UIDlgId.FirstGift);
        foreach (var isShown in (bool[])[true, false])
        {
            Control.OnAddActionQueueClick(PropTriggerType.Result_Default);
            Assert.Equal(isShown, UI.IsShowByDlg(UIDlgId.FirstGift));
            // Cleared after each loss, so that the second check cannot find the gift still open
            // from the first.
            UI.HideAllDlgAndTip();
        }
    }

    /// <summary>
    /// Without a star the button does nothing and the tip stays. With the fourth star tapped, four
    /// are lit and the button closes the tip. In neither case may the queued action run, as it
    /// fails the test.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(4)]
    public void The_rating_needs_a_star_and_leaves_the_queue_where_it_is(int stars)
    {
        using var game = Bare(4);
        Control.ActionEnqueue(() => Assert.Fail("The queue went on."));
        UI.ShowTip(UITipId.FiveStarScore);
        game.Live(0.7f);
        var tip = UI.Node.Find<FiveStarTip>()!;
        if (stars > 0)
            game.Tap(tip.starList[stars - 1].Node);
        Assert.Equal(stars, tip.starList.Count(star => star.litGo.On));
        game.Tap("btnImage");
        game.Live(0.5f);
        Assert.Equal(stars == 0, tip.Running);
    }

    /// <summary>
    /// What the game believes he has, in contrast to SampleAccount.Look, which asks the server.
    /// </summary>
    private static int Held(int id) => CurrencyMgr.Instance.GetTokensById(id);

    private static void UntilLevel(GameWorld game, int level)
    {
        game.Until(() => game.Words.Contains($"You reached level {level}!"), 2);
        // Gives the tip time to settle before a test taps on it.
        game.Live(1);
    }
}
