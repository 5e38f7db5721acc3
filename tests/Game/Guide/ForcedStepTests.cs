/*
 * Plays the forced lessons, in which a finger points at one control at a time, in a sample menu
 * with a sample account. A test begins with a progress string of step numbers, then starts a
 * lesson with Point, or lets OnAddActionQueueClick or QueueWhatIsDue find what is due. Live and
 * Until let time pass while the test taps, presses keys or skips. What counts at the end is the
 * queue, the current step, or the progress that the account holds. The managers are singletons, so
 * a world has to be open before they are read.
 */
using Tovik.Runtime.Device;
using Tovik.Samples;
using Tovik.Tests.Game.Menu;
using static Tovik.Tables.Enums;

namespace Tovik.Tests.Game.Guiding;

public sealed class ForcedStepTests : MenuTest
{
    private static NoviceGuideDataMgr Guide => NoviceGuideDataMgr.Instance;

    /// <summary>
    /// Reads the account and not the manager's own Progress, so a step is found here only once it
    /// has been saved.
    /// </summary>
    private static string Kept => SampleAccount.Look(turn => turn.Of<Tovik.Server.Guide>().progress);

    private static Node Hand => UI.Node.Find<GuideFinger>()!.hand;

    [Fact]
    public void A_skipped_group_is_done_for_good()
    {
        using var game = Menu(4, "777001,888001,888004,12,");
        // Both screens have to be there before QueueWhatIsDue is asked below: without them the
        // lesson would be missing from the queue anyway, and its absence would prove nothing.
        Bring(UIDlgId.Offline);
        Bring(UITipId.QuickEarning);
        NoviceGuideDataMgr.Point(GuideStepEnum.FastOffLine_Fast);
        game.Live(1);
        game.Tap("closeBtnGo");
        game.Live(0.3f);
        // Of the numbers at the start 12 is dropped, and the skip adds a single one, 888063. That
        // one is enough for the whole group, whose first step is not queued again below.
        Assert.Equal(("777001,888001,888004,888063,", false), (Kept, UI.IsHaveDlgOrTip()));
        Guide.QueueWhatIsDue();
        Assert.DoesNotContain(GuideStepEnum.FastOffLine_BtnCLick, Guide.m_ForceGuideQueue);
    }

    [Fact]
    public void What_pops_up_next_waits_for_the_dialog_in_which_a_lesson_was_skipped()
    {
        using var game = Menu(4, "777001,888001,888004,12,");
        var isShown = false;
        UI.ShowDlg(UIDlgId.Offline);
        // Queued while the Offline dialog is open, so it has to wait for that dialog.
        Control.ActionEnqueue(() => isShown = true);
        NoviceGuideDataMgr.Point(GuideStepEnum.FastOffLine_Fast);
        game.Live(1);
        game.Tap("closeBtnGo");
        game.Live(0.5f);
        // The skip ends the lesson but leaves the dialog open, so the action must still be
        // waiting. It may run only after HideDlg, and then within 2 seconds.
        Assert.False(isShown);
        UI.HideDlg(UIDlgId.Offline);
        game.Until(() => isShown, 2);
    }

    [Theory]
    [InlineData(GuideStepEnum.OffLine_ButtonClick, GuideStepEnum.OffLine_GetFreeEarning)]
    [InlineData(GuideStepEnum.OffLine_ButtonClick, GuideStepEnum.OffLine_GetFreeEarning, true)]
    [InlineData(GuideStepEnum.FastOffLine_BtnCLick, GuideStepEnum.FastOffLine_Vedio, false, UIMenuBar.MenuType.Equipment)]
    public void The_finger_leads_to_the_first_earnings_and_to_a_quick_one_without_a_video(GuideStepEnum first, GuideStepEnum last, bool isPageOpen = false, UIMenuBar.MenuType tab = UIMenuBar.MenuType.Level)
    {
        using var game = Menu(5, "777001,777002,777003,777004,777005,777006,777007,777008,777009,777010,777011,777012,777013,777014,");
        Bar.OnChangePanel(tab);
        if (isPageOpen)
            UI.ShowDlg(UIDlgId.Offline);
        game.Live(0.5f);
        NoviceGuideDataMgr.Point(first);
        // The callback runs again and again while Until waits, so the two checks on videos hold
        // for the whole way and not just at its end. FingerTrans is null between two steps, and
        // nothing is tapped then.
        game.Until(() => UI.IsShowByTip(UITipId.Award), 20, () =>
        {
            Assert.Null(VideoScreen.Playing);
            Assert.False(UI.Node.Find<QuickEarningTip>() is { videoIcon.Active: true });
            if (Guide.FingerTrans != null)
                game.Tap(Hand.Area!.Place);
        });
        // The comma belongs to the search, so that a longer number beginning with the same digits
        // cannot match.
        Assert.Contains($"{(int)last},", Kept);
        Assert.False(UI.IsShowByTip(UITipId.ForceGuide));
    }

    [Fact]
    public void Who_has_met_no_weapon_and_keeps_pressing_Enter_is_led_to_his_first_talent()
    {
        using var game = Menu(2, "777001,777002,777004,");
        SampleAccount.Give(((int)CurrencyType.Gold, 500));
        // Sets the due lessons going as the menu does; the test itself points at no step.
        Control.OnAddActionQueueClick(PropTriggerType.Result_Default);
        // Learned talents are counted in the account, so the wait ends only when the purchase has
        // arrived there, not when the button has been pressed.
        game.Until(() => SampleAccount.Look(turn => turn.Of<Tovik.Server.Talents>().learned.Count) > 0, 10, () => game.World.Input.Command = Command.Confirm);
    }

    [Fact]
    public void Escape_skips_the_talent_lesson_and_closes_nothing_under_its_finger()
    {
        using var game = Menu(2, "777001,777002,777004,");
        var lesson = Tour.Find("ForceGuideScreen-talent")!;
        lesson.Open();
        game.Live(lesson.After);
        Assert.Equal(GuideStepEnum.Talent_UnlockButton_01, Guide.CurGuideStep);
        game.World.Input.Command = Command.Back;
        game.Live(0.2f);
        // Back takes away the lesson alone. The learn button is still in sight, so the panel under
        // the finger has not been closed by the same press.
        Assert.Equal((false, true), (UI.IsShowByTip(UITipId.ForceGuide), game.Sees("learn")));
    }

    [Fact]
    public void Escape_from_the_lesson_that_points_at_START_leaves_the_highlight_there()
    {
        using var game = Menu(2, "777001,777002,777004,");
        Press(Command.Confirm);
        NoviceGuideDataMgr.Point(GuideStepEnum.PlayGame_GameBtn);
        game.Live(2);
        Press(Command.Confirm);
        Press(Command.Back);
        // The highlight is compared by name, and with no highlight at all the name is null, which
        // fails too.
        Assert.Equal((false, "start"), (UI.IsShowByTip(UITipId.ForceGuide), game.World.Keys.Highlighted?.Name));

        void Press(Command command)
        {
            game.World.Input.Command = command;
            game.Live(2);
        }
    }

    [Fact]
    public void Arrows_lead_from_what_the_finger_points_at_to_Skip()
    {
        using var game = Menu(2, "777001,777002,777004,");
        var lesson = Tour.Find("ForceGuideScreen-talent")!;
        lesson.Open();
        game.Live(lesson.After);
        // Two pushes in the same direction have two goals: the first brings the highlight to the
        // button under the finger, the second to Skip.
        foreach (var goal in (Node[])[Guide.FingerTrans!.Find<Button>()!.Node, UI.Node.Find<ForceGuideTip>()!.closeBtnGo])
        {
            game.World.Input.Stick = System.Numerics.Vector2.UnitY;
            game.Live(0.1f);
            // The stick rests before the next push, so that one push makes one step of the
            // highlight.
            game.World.Input.Stick = default;
            game.Live(0.6f);
            Assert.Equal(goal, game.World.Keys.Highlighted);
        }
    }

    [Fact]
    public void A_talent_lesson_that_was_broken_off_comes_again_until_it_is_over()
    {
        using var game = Menu(2, "777001,777002,777004,");
        SampleAccount.Give(((int)CurrencyType.Gold, 500));
        Control.OnAddActionQueueClick(PropTriggerType.Result_Default);
        game.Until(() => Guide.CurGuideStep == GuideStepEnum.Talent);
        // He closes the game here.
        Guide.LoadingServerData(Kept);
        // LoadingServerData has put the manager back to what the account knows, as a restart
        // would. Talent was pointed at but not finished, so it has to be due again.
        Guide.QueueWhatIsDue();
        Assert.Contains(GuideStepEnum.Talent, Guide.m_ForceGuideQueue);
        Guide.AddGuideStep(GuideStepEnum.Talent_UnlockButton_01);
        // The queue is made up anew by this call: Talent was in it a moment ago, and is gone now
        // that Talent_UnlockButton_01 is recorded.
        Guide.QueueWhatIsDue();
        Assert.DoesNotContain(GuideStepEnum.Talent, Guide.m_ForceGuideQueue);
    }

    [Fact]
    public void Who_skips_the_way_from_the_collection_to_the_talents_is_not_led_there_after_a_restart_either()
    {
        using var game = GameWorld.Menu(2, has: turn =>
        {
            turn.Of<Tovik.Server.Guide>().progress = "777001,777002,777004,";
            // A weapon that he has met makes the lessons pass through the collection first.
            // Without one they lead straight to the talents, and the step skipped below would not
            // come.
            turn.Of<Tovik.Server.Collection>().weapons = new() { [3] = new() { normal = CollectState.Met } };
        });
        Control.OnAddActionQueueClick(PropTriggerType.Result_Default);
        // Waits for the step and its finger together, since a step can be current before its
        // control has been found.
        game.Until(() => Guide is { CurGuideStep: GuideStepEnum.Other_TalentPageBtn, FingerTrans: not null }, 20, () => game.World.Input.Command = Command.Confirm);
        game.Notice();
        game.Tap("closeBtnGo");
        game.Live(0.3f);
        Guide.LoadingServerData(Kept);
        Guide.QueueWhatIsDue();
        // He never reached the talents, yet the skip on the way to them has to count for their
        // lesson as well.
        Assert.DoesNotContain(GuideStepEnum.Talent, Guide.m_ForceGuideQueue);
    }

    /// <summary>Who skips the shop's chest has nothing to put on yet, and no lesson in it.</summary>
    [Theory]
    [InlineData("888012,", true, GuideStepEnum.Equipment_ButtonClick)]
    [InlineData("", false, GuideStepEnum.Shop_ButtonClick)]
    public void Who_skips_the_last_lesson_is_not_led_back_to_START(string done, bool hasGear, GuideStepEnum last)
    {
        const int gun = 1010101;
        using var game = Menu(2, $"777001,777002,777004,888005,889002,{done}");
        if (hasGear)
            SampleAccount.Give((gun, 1));
        Control.OnAddActionQueueClick(PropTriggerType.Result_Default);
        game.Until(() => Guide.CurGuideStep == last && Guide.FingerTrans != null);
        game.Notice();
        game.Tap("closeBtnGo");
        game.Live(1);
        Assert.False(UI.IsShowByTip(UITipId.ForceGuide));
        Guide.QueueWhatIsDue();
        // The whole queue is checked, so a lesson that leads to START would fail here just as the
        // skipped one would.
        Assert.Empty(Guide.m_ForceGuideQueue);
    }

    [Fact]
    public void Who_has_dressed_by_himself_is_not_led_to_an_empty_bag()
    {
        const int gun = 1010101;
        using var game = Menu(2, "777001,777002,777004,888005,889002,888012,888026,");
        SampleAccount.Give((gun, 1));
        Guide.QueueWhatIsDue();
        // Shows first that an unworn gun does make the lesson due. Only then does the empty queue
        // after FastWearUp prove that wearing it is the reason.
        Assert.Contains(GuideStepEnum.Equipment_ButtonClick, Guide.m_ForceGuideQueue);
        EquipmentDataMgr.Instance.FastWearUp();
        Guide.QueueWhatIsDue();
        Assert.Empty(Guide.m_ForceGuideQueue);
    }

    [Fact]
    public void The_lesson_of_the_first_chest_comes_again_until_he_has_opened_it()
    {
        using var game = Menu(3, ProgressWithoutChest(3));
        Control.OnAddActionQueueClick(PropTriggerType.Result_Default);
        game.Until(() => Guide is { CurGuideStep: GuideStepEnum.ChapterBox_GetAward, FingerTrans: not null });
        // He closes the game here.
        Guide.LoadingServerData(Kept);
        Guide.QueueWhatIsDue();
        Assert.Contains(GuideStepEnum.ChapterBox_GetAward, Guide.m_ForceGuideQueue);

        // Two pushes to the right, each between rests, try to lead the player away from the chest.
        // The finger has to be on it still, because the tap that follows goes to wherever the hand
        // is.
        foreach (var way in (System.Numerics.Vector2[])[default, System.Numerics.Vector2.UnitX, default, System.Numerics.Vector2.UnitX, default])
        {
            game.World.Input.Stick = way;
            game.Live(0.3f);
        }
        game.Tap(Hand.Area!.Place);
        game.Dismiss(UITipId.Award);
        // ProgressWithoutChest took this number out of the save, so it can only be back because
        // the chest was opened.
        Assert.Contains("889003", Kept);
    }

    [Fact]
    public void A_lesson_that_was_left_over_leads_to_the_first_chest_before_the_next_run()
    {
        // Without 888005 the talent lesson is open as well as the chest's, and it comes first.
        using var game = Menu(3, ProgressWithoutChest(3).Replace("888005,", ""));
        Control.OnAddActionQueueClick(PropTriggerType.Result_Default);
        game.Until(() => Guide is { CurGuideStep: GuideStepEnum.Talent, FingerTrans: not null });
        game.Notice();
        game.Tap(Hand.Area!.Place);
        game.Until(() => Guide is { CurGuideStep: GuideStepEnum.Talent_FirstTalent_01, FingerTrans: not null });
        game.Live(0.1f);
        game.Tap("closeBtnGo");
        game.Until(() => Guide.FingerTrans != null);
        // The skip happened on the talent page, so the tab is checked too: the chest is on the
        // Level page, and the player must have been brought back there.
        Assert.Equal((GuideStepEnum.ChapterBox_GetAward, UIMenuBar.MenuType.Level), (Guide.CurGuideStep, Bar.Shown));
    }

    [Fact]
    public void No_finger_points_at_a_chest_when_the_map_has_gone_on_to_a_new_chapter()
    {
        // Two lessons are open in this save, the chest's and, without 888032, the one about
        // earnings. The map then moves on to a new chapter, and the first finger to appear must
        // belong to the earnings.
        using var game = Menu(4, ProgressWithoutChest(4).Replace("888032,", ""));
        PlayerDataMgr.Instance.IsFirstPassChapter = true;
        MainWindow.Instance!.Node.Find<UILevelAtNormal>()!.CreateStageItem();
        Control.OnAddActionQueueClick(PropTriggerType.Result_Success);
        game.Dismiss(UITipId.UnlockedChapter);
        game.Until(() => Guide.FingerTrans != null);
        Assert.Equal(GuideStepEnum.OffLine_ButtonClick, Guide.CurGuideStep);
    }

    [Fact]
    public void No_finger_points_at_earnings_that_he_has_just_claimed_by_himself()
    {
        using var game = Menu(4, NoviceGuideDataMgr.ProgressAt(4).Replace("888032,", ""));
        // Claiming leaves nothing to collect, so the lesson is not due although its step is still
        // missing from the progress.
        OfflineDataMgr.Instance.GetFreeEarning();
        Guide.QueueWhatIsDue();
        Assert.DoesNotContain(GuideStepEnum.OffLine_ButtonClick, Guide.m_ForceGuideQueue);
        // The old clock is kept in a local because the new one calls it. Had the lambda read
        // Clock.Utc instead, it would call itself without end.
        var now = game.World.Clock.Utc;
        game.World.Clock.Utc = () => now().AddMinutes(10);
        Guide.QueueWhatIsDue();
        // Ten minutes later there are earnings again. The lesson was only put off by the claim,
        // not recorded as done.
        Assert.Contains(GuideStepEnum.OffLine_ButtonClick, Guide.m_ForceGuideQueue);
    }

    [Fact]
    public void Who_begins_on_a_late_stage_is_led_only_to_what_lies_ahead_of_him()
    {
        using var game = Menu(GameParam.UnLockChapter_Pet, NoviceGuideDataMgr.ProgressAt(GameParam.UnLockChapter_Pet));
        Guide.QueueWhatIsDue();
        // ProgressAt counts the lessons up to this stage as done, so nothing is due here; the pet
        // lessons come one stage later, as the next step shows.
        Assert.Equal((0, 0, false), (Guide.m_GuideQueue.Count, Guide.m_ForceGuideQueue.Count, UIMenuBar.IsCheckGuide(GuideStep.UnlockedPet)));
        SampleAccount.Reach(GameParam.UnLockChapter_Pet + 1);
        Guide.QueueWhatIsDue();
        Assert.Equal([GuideStep.UnlockedPet, GuideStep.UnlockedBoxStage], Guide.m_GuideQueue);
        Assert.Equal([GuideStepEnum.PetInfo_PetPanle, GuideStepEnum.Tree_Button], Guide.m_ForceGuideQueue);
    }

    [Fact]
    public void The_tab_that_has_led_to_the_tree_goes_back_under_the_mask()
    {
        using var game = Menu(GameParam.UnLockChapter_Pet + 1, "olduser");
        var tab = MainWindow.Instance!.Node.Find("PetTab")!;
        // Point starts a step directly, so it works even for an old player, whose queue stays
        // empty. No other lesson can then come in between.
        NoviceGuideDataMgr.Point(GuideStepEnum.Tree_Button);
        game.Live(1);
        Assert.Same(tab, Guide.FingerTrans);
        game.Tap("PetTab");
        game.Live(1);
        Assert.Equal("tree", Guide.FingerTrans!.Name);
        // A lifted canvas lies above the mask and can be pressed. When the finger moves on, the
        // tree has to be raised and the tab lowered again, or two controls would take presses.
        Assert.Equal((true, false), (Guide.FingerTrans.Get<Canvas>()!.lifted, tab.Get<Canvas>()!.lifted));
    }

    [Fact]
    public void An_old_player_is_not_guided()
    {
        using var game = Menu(30, "olduser");
        // The word olduser in place of step numbers turns guiding off, even on stage 30, where
        // many lessons would be due.
        Guide.QueueWhatIsDue();
        Assert.Equal((0, 0), (Guide.m_GuideQueue.Count, Guide.m_ForceGuideQueue.Count));
    }

    [Fact]
    public void Only_the_control_takes_a_press_and_the_finger_stays_with_it()
    {
        using var game = Menu(2, "777001,");
        NoviceGuideDataMgr.Point(GuideStepEnum.PlayGame_StartBtn);
        game.Live(1);
        game.Tap("EquipmentTab");
        // The tab is covered by the mask, so the tap has to go nowhere and the page stays the
        // same.
        Assert.Equal(UIMenuBar.MenuType.Level, Bar.Shown);

        // The control is kept in a local because FingerTrans moves on when the lesson ends, and
        // its canvas is still to be checked after that.
        var (start, before) = (Guide.FingerTrans!, Hand.Position.Y);
        start.Area!.Offset += new System.Numerics.Vector2(0, 100);
        game.Live(0.1f);
        // The control was moved by 100 under the finger, and the hand has to follow by the same
        // distance, give or take 1.
        Assert.Equal(before + 100, Hand.Position.Y, 1f);
        game.Tap(Hand.Area!.Place);
        Assert.True(RunGate.Instance!.IsBusy);
        Assert.False(UI.IsShowByTip(UITipId.ForceGuide) || start.Get<Canvas>()!.lifted);
    }

    [Fact]
    public void A_step_without_its_control_frees_the_menu_and_comes_again()
    {
        using var game = Menu(2, "777001,777002,777004,");
        Bring(UIMenuBar.MenuType.Talent);
        var driver = MainWindow.Instance!.Node.Find("TalentTab")!.Get<UIGuideDriver>()!;
        // With its driver off, the tab cannot be found by the step, which then has no control to
        // point at.
        driver.Enabled = false;
        Control.OnAddActionQueueClick(PropTriggerType.Result_Default);
        Assert.False(game.Sees("closeBtnGo"));
        game.Until(() => !UI.IsHaveDlgOrTip(), 3);
        game.Live(0.3f);
        game.Expect("888001");
        // The step gave up without being recorded. That is why the same call can bring it again
        // below.
        Assert.DoesNotContain("888001", Kept);

        Control.OnAddActionQueueClick(PropTriggerType.Result_Default);
        // The first try gave up within 3 seconds. Here the driver comes back after 1.5, while the
        // step is still looking, and the finger has to find it.
        game.Live(1.5f);
        driver.Enabled = true;
        game.Live(5);
        Assert.Equal((GuideStepEnum.Talent, driver.Node), (Guide.CurGuideStep, Guide.FingerTrans));
    }

    [Fact]
    public void Features_announce_themselves_in_turn_and_each_icon_flies_to_its_button()
    {
        using var game = Menu(2, "777001,");
        UI.ShowTip(UITipId.NoviceGuide);
        // With an empty queue the tip has nothing to tell and must not stay open.
        Assert.False(UI.IsHaveDlgOrTip());

        foreach (var guide in UnlockGuide.All)
            Guide.GuideEnqueue(guide.Step);
        UI.ShowTip(UITipId.NoviceGuide);
        foreach (var guide in UnlockGuide.All)
        {
            // Closed now, the game would tell it again.
            game.Live(0.5f);
            // An announcement is recorded when it is closed, not when it appears, so it is not yet
            // in the account here.
            Assert.DoesNotContain($"{(int)guide.Step},", Kept);
            game.Until(() => game.Sees("colseBtnGo"), 2);
            var icon = UI.Node.Find<NoviceGuideTip>()!.guideList.Single(info => info.guideGo.On && info.step == guide.Step).moveG!;
            // Game time stands still while an announcement is open, and runs again at 1 after the
            // last one.
            Assert.Equal(0, GameTime.Scale);
            game.Tap("colseBtnGo");
            game.Live(1);
            // The icon has flown home when it is less than 1 away from the middle of its button; a
            // failure names the target.
            Assert.True(System.Numerics.Vector2.Distance(icon.targetIcon!.Area!.Middle, icon.Node.Area!.Place) < 1, icon.targetName);
        }
        game.Live(0.5f);
        Assert.Equal((1f, false), (GameTime.Scale, UI.IsHaveDlgOrTip()));
        Assert.All(UnlockGuide.All, guide => Assert.Contains($"{(int)guide.Step},", Kept));
    }

    /// <summary>
    /// A save in which the lessons up to the stage are done, except the one of the first chest,
    /// 889003.
    /// </summary>
    private static string ProgressWithoutChest(int stage) => NoviceGuideDataMgr.ProgressAt(stage).Replace("889003,", "");

    private static GameWorld Menu(int stage, string done) => GameWorld.Menu(stage, has: turn => turn.Of<Tovik.Server.Guide>().progress = done);
}
