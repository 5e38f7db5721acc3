/*
 * Tests the buttons of the menu that open a feature, the markers that call the player to them, and
 * the checker for their templates. Most tests set a manager's state directly and then call
 * Refresh, since buttons and markers follow such a change only when they are asked again.
 * SampleMenu.Force replaces the rule that decides which buttons are shown, so that layouts can be
 * tried without matching progress. The tests of the checker damage a copy of a template and expect
 * MenuRules to name each fault.
 */
using Tovik.Bake.Check;
using Tovik.Samples;
using Tovik.Server;
using Tovik.Tests.Game.Online;

namespace Tovik.Tests.Game.Menu;

public sealed class FeatureButtonTests : MenuTest
{
    [Fact]
    public void A_button_and_its_marker_come_with_their_screen_and_go_with_their_reason()
    {
        using var game = Bare(2);
        Assert.Equal((false, false), (game.Sees("FirstGiftButton"), Markers.Instance.IsLit(Marker.FirstGift)));
        // The stage alone does not show the button. It appears only once its screen has been
        // brought.
        Bring(UIDlgId.FirstGift);
        Refresh(game);
        Assert.True(Button(PanelButtonType.FirstGift).marker.point.Active);
        game.Tap("FirstGiftButton");
        Assert.True(UI.IsShowByDlg(UIDlgId.FirstGift));
        UI.HideAllDlgAndTip();
        // Having opened the screen is enough to put the marker out, while the button itself stays
        // until the state below changes.
        Refresh(game);
        Assert.False(Markers.Instance.IsLit(Marker.FirstGift));

        // In state 2 there is no reason left for the button, so it goes altogether.
        ShopDataMgr.Instance.firstRechargeState = 2;
        Refresh(game);
        Assert.False(game.Sees("FirstGiftButton"));
    }

    [Theory]
    [InlineData("TaskButton")]
    [InlineData("SevenDayButton")]
    [InlineData("badge")]
    public void A_page_that_is_fetched_first_says_that_he_waits_and_stays_away_once_he_has_gone_elsewhere(string button)
    {
        using var game = GameWorld.Menu(4);
        // Client and server read the same clock, so that times in the answers mean the same on
        // both sides.
        game.World.Clock.Utc = () => game.Server.Clock.GetUtcNow().UtcDateTime;
        Loads.Instance.Fetch(Op.SevenDayData);
        game.Until(() => game.Sees(button));
        var line = new FlakyLine();
        line.HoldAll(game);
        game.Tap(button);
        // Long enough for the waiting tip to come up while the answer is held back.
        game.Live(1.3f);
        Assert.True(UI.IsShowByTip(UITipId.Waiting));
        Assert.Null(UI.Top);
        // No frame runs between the release and the checks, so the answer itself must close the
        // tip and open the page.
        line.Release();
        Assert.False(UI.IsShowByTip(UITipId.Waiting));
        Assert.NotNull(UI.Top);

        UI.HideAllDlgAndTip();
        game.Live(0.6f);
        line.HoldAll(game);
        game.Tap(button);
        // He changes the tab while the answer is still out. When it comes, it must not open a page
        // over the shop.
        Bar.OnChangePanel(UIMenuBar.MenuType.Shop);
        game.Live(0.2f);
        line.Release();
        Assert.Null(UI.Top);
    }

    [Theory]
    [InlineData(6, false)]
    [InlineData(7, true)]
    public void The_marker_of_the_special_modes_asks_only_those_that_are_open(int stage, bool isLit)
    {
        using var game = Bare(stage);
        // This record makes the challenge ask for attention at both stages. The special modes pass
        // that on at stage 7 but not at stage 6.
        PlayerDataMgr.Instance.LoadingChapterData(new(stage, [new(1, 20, 900, 5000, [], 1, [], true, true)]));
        Refresh(game);
        Assert.True(PlayerDataMgr.Instance.IsCheckChallengeRedPoint());
        Assert.Equal(isLit, Markers.Instance.IsLit(Marker.SpecialMode));
    }

    [Fact]
    public void Many_changes_in_one_frame_ask_the_markers_once()
    {
        using var game = Bare(2);
        var asked = 0;
        // Added after the menu has come up, so its first refreshes are not counted.
        Markers.Instance.Refreshed += () => asked++;
        // Three items mean three changes, yet only one refresh may follow in the frame below.
        ProbabilityDropMgr.Instance.Grant([new(1, 5), new(2, 5), new(3, 1)], "Test");
        game.Live(GameWorld.Frame);
        Assert.Equal(1, asked);
    }

    [Fact]
    public void Of_many_that_are_lit_three_call_until_the_player_has_followed_them()
    {
        using var game = GameWorld.Menu(30, has: turn =>
        {
            for (var stage = 1; stage < 30; stage++)
                turn.Of<Stages>().RecordOf(stage).chests.Add(stage);
        });
        Refresh(game);
        // The list of lit points is taken once, and Calling reads anew which of them are big. This
        // way the sets before and after the tap can be compared.
        var points = Bar.Node.FindAll<UIMarker>().Where(point => point.Running && point.IsLit).ToList();
        Assert.True(points.Count > 8);
        var calling = Calling();
        Assert.Equal(3, calling.Count);

        var first = calling[0];
        game.Tap(first.Node.Up<Button>()!.Node);
        UI.HideAllDlgAndTip();
        Refresh(game);
        // The followed marker shrinks to its small point and another moves up: three call again,
        // two of them from before.
        Assert.Equal((false, true, 3), (first.point.Active, first.smallPoint.Active, Calling().Count));
        Assert.Equal(2, Calling().Intersect(calling).Count());

        List<UIMarker> Calling() => [.. points.Where(point => point.point.Active)];
    }

    [Fact]
    public void At_every_stage_three_points_are_big_at_most_and_the_first_is_the_chest_that_was_just_won()
    {
        using var game = GameWorld.Menu();
        for (var stage = 2; stage <= 30; stage++)
        {
            SampleMenu.Open(stage: stage);
            Refresh(game);
            // Counts over the whole canvas, so a big point outside the menu's own markers would be
            // noticed, too.
            Assert.InRange(BigPoints(), 1, 3);
            var chests = Bar.Node.FindAll<UIChapterUnitItem>().Where(stop => stop.chest.Node.Find<UIMarker>()!.point.Active).Select(stop => stop.StageId);
            // The first stage of a chapter opens another island than the one where the chest stands.
            if (ConfigAssetsMgr.Instance._stageConfig[stage].unitId > 1)
                Assert.Equal([stage - 1], chests);
            else
                Assert.Empty(chests);
        }

        int BigPoints()
        {
            // Goes by what is drawn rather than by the markers' fields: an image with the picture
            // of the big point that is not fully transparent.
            var (count, big) = (0, Pictures.Find("skins/redPoint"));
            foreach (ref readonly var seen in game.World.Canvases.Walk())
                count += seen.Widget is Image image && image.picture == big && seen.Color.A > 0 ? 1 : 0;
            return count;
        }
    }

    [Fact]
    public void Who_comes_home_is_called_by_the_chest_that_he_has_just_won_not_by_one_that_he_left()
    {
        using var game = GameWorld.Menu(5);
        UI.ChangeWindow(UIWindowID.Playing);
        game.Live(0.1f);
        // The stage is won while the menu is away, so the call must be worked out anew on the
        // return: stage 6 is reached, and the chest of stage 5 calls.
        SampleAccount.Reach(6);
        UI.ChangeWindow(UIWindowID.Main);
        Refresh(game);
        Assert.Equal([5], Bar.Node.FindAll<UIChapterUnitItem>().Where(stop => stop.chest.Node.Find<UIMarker>()!.point.Active).Select(stop => stop.StageId));
    }

    [Fact]
    public void What_was_followed_calls_again_when_it_is_lit_anew()
    {
        using var game = Bare(2);
        Bring(UIDlgId.FirstGift);
        Refresh(game);
        var point = Button(PanelButtonType.FirstGift).marker.point;
        Markers.Instance.Follow(Marker.FirstGift);
        Assert.False(point.Active);
        // The marker has to be seen unlit once. Without this refresh between the states 2 and 1 it
        // would count as still followed.
        ShopDataMgr.Instance.firstRechargeState = 2;
        Refresh(game);
        ShopDataMgr.Instance.firstRechargeState = 1;
        Refresh(game);
        Assert.True(point.Active);
    }

    [Fact]
    public void Five_buttons_fold_to_their_first_and_pass_their_markers_to_the_fold()
    {
        using var game = Bare(2);
        Bring(UIDlgId.FirstGift);
        var group = SampleMenu.Ring().leftGroup;
        // Four buttons need no fold; seven do.
        Show(4);
        Assert.False(group.tuckBtnGo.On);
        Show(7);
        // While the group is unfolded the buttons show their own markers, so the fold carries
        // none. Once folded, only the first button is left and the fold takes the marker over.
        Assert.False(group.redPointGo.On);
        game.Tap(group.tuckBtnGo);
        game.Live(0.4f);
        Assert.Equal((1, true, true), (group.storgeList.Count(button => button.Node.On), group.storgeList[0].Node.On, group.redPointGo.Active));

        // Without the fold button nobody could open it again.
        Show(4);
        Assert.Equal(4, group.storgeList.Count(button => button.Node.On));

        void Show(int count)
        {
            // Force decides by type, so the count is turned into the types of the first buttons in
            // the list.
            SampleMenu.Force(type => group.storgeList.Take(count).Any(button => button.m_BtnType == type));
            Refresh(game);
        }
    }

    [Fact]
    public void With_every_button_shown_a_finger_reaches_each_and_can_read_its_name()
    {
        using var game = Bare(30);
        var ring = SampleMenu.Force(_ => true);
        // Names differ in length from language to language, so the layout is checked in each of
        // them.
        foreach (var language in Enum.GetValues<Enums.LanguageType>())
        {
            LanguageMgr.Instance.SetLanguageById(language);
            game.Live(0.4f);
            Assert.All(ring.Buttons, button =>
            {
                // What lies on top at the middle of a button must be the button itself, or a
                // finger would press something else.
                Assert.Same(button.Node, game.World.Pointer.Top(button.Node.Area!.Middle)?.Node);
                // A width below 1 means that no name is shown, and one beyond its field that it is
                // cut or runs over. Half a unit is left for rounding.
                Assert.InRange(button.nameText.Measured.X, 1, button.nameText.Node.Area!.Extent.X + 0.5f);
            });
        }
    }

    [Theory]
    [InlineData(4)]
    [InlineData(5)]
    [InlineData(10)]
    [InlineData(13)]
    public void However_long_the_groups_are_they_cover_no_button_of_the_page(int count)
    {
        using var game = Bare(29);
        var ring = SampleMenu.Ring();
        // The count holds for each of the two groups: what comes after it in either list is
        // hidden, and all other types are shown.
        var spared = ring.leftGroup.storgeList.Skip(count).Concat(ring.rightGroup.storgeList.Skip(count)).Select(button => button.m_BtnType).ToList();
        SampleMenu.Force(type => !spared.Contains(type));
        game.Live(1);
        // The buttons of the page itself, without the feature buttons and without those in a group
        // that takes no touch.
        var own = Bar.PageOf(UIMenuBar.MenuType.Level)!.FindAll<Button>().Where(button => button.Running && button.Node.Up<UIFeatureButtons>() == null && button.Node.Up<Group>()!.touch);
        Assert.All(own, button =>
        {
            var area = button.Node.Area!;
            // Tries two points just inside the corners of one edge, since a group that grows too
            // long would cover a button's edge before its middle.
            foreach (var corner in (float[])[-0.45f, 0.45f])
                Assert.Null(game.World.Pointer.Top(area.Middle + area.Extent * new System.Numerics.Vector2(corner, 0.45f))?.Node.Up<UIFeatureButtons>());
        });
    }

    /// <summary>
    /// Pairs stand on both sides of a step: 599 and 600 seconds, 86399 and 86400, which is one full
    /// day.
    /// </summary>
    [Theory]
    [InlineData(599, 0)]
    [InlineData(600, 1)]
    [InlineData(43200, 4)]
    [InlineData(86399, 4)]
    [InlineData(86400, 5)]
    public void The_offline_earnings_look_richer_with_time(int seconds, int look)
    {
        using var game = Bare(3);
        SampleMenu.Force(_ => true);
        OfflineDataMgr.Instance.curOffLineSeconds = seconds;
        // Writing the seconds tells nobody, so the action is raised by hand to make the button
        // choose its picture.
        OfflineDataMgr.Instance.OnOffLineChangeAction.Raise();
        Assert.Same(Pictures.Find($"menu/offline{look}"), Button(PanelButtonType.OffLine).iconImage.picture);
    }

    [Fact]
    public void The_number_board_begins_anew_once_a_day()
    {
        using var game = GameWorld.Empty();
        // The first visit of a day clears the score and the second keeps the 7. January 11 and
        // November 1 follow each other because month and day, joined without a separator, would
        // both read 111 and pass for the same day.
        Assert.Equal([0, 7, 0], [Visit(1, 11), Visit(1, 11), Visit(11, 1)]);

        int Visit(int month, int day)
        {
            // Noon in local time, turned into UTC, gives the wanted local date in whatever time
            // zone the test runs.
            game.World.Clock.Utc = new DateTime(2027, month, day, 12, 0, 0, DateTimeKind.Local).ToUniversalTime;
            AppData.Instance.onTheSpotScore_2048 = 7;
            BoardDay.TheNextDay();
            return AppData.Instance.onTheSpotScore_2048;
        }
    }

    [Fact]
    public void The_checker_finds_twins_and_buttons_without_name_picture_or_place()
    {
        using var game = GameWorld.Empty();
        var template = Library.Template("FeatureButtons");
        // The damage is done to a copy, so the template itself stays whole.
        var ring = template.Model.Copy(on: false);
        Assert.Empty(MenuRules.Look(ring, template.File));
        // One fault each for the buttons 1 to 3: the type of button 0 again, no text for the name,
        // no picture.
        var buttons = ring.FindAll<UIButtonStorageItem>();
        (buttons[1].m_BtnType, buttons[2].nameText.textId, buttons[3].iconImage.picture) = (buttons[0].m_BtnType, 0, null);
        // The fourth fault: this button is still in the ring but no longer in its group's list, so
        // it has no place.
        ring.Find<UIButtonStorageGroup>()!.storgeList.RemoveAt(0);
        var findings = MenuRules.Look(ring, template.File).ToList();
        Assert.Equal(4, findings.Count);
        // Lines of a finding count from 1 and ElementAt from 0. The line must be the one in the
        // template where the button is written.
        Assert.All(findings, finding => Assert.Contains("<FeatureButton ", File.ReadLines(template.File).ElementAt(finding.Line - 1)));
    }

    [Fact]
    public void The_checker_finds_a_chapter_with_more_stages_than_boxes()
    {
        using var game = GameWorld.Empty();
        var template = Library.Template("ChapterPage");
        var page = template.Model.Copy(on: false);
        Assert.Empty(MenuRules.Look(page, template.File));
        // With one box taken out, two are left for the three stages of chapter 1.
        page.Get<UIChapterItem>()!.unitList.RemoveAt(0);
        Assert.Contains(new(template.File, "chapter 1 has 3 stages for 2 boxes"), MenuRules.Look(page, template.File));
    }

    /// <summary>
    /// Single throws if the ring has no button of this type or more than one, so a test never goes
    /// on with the wrong one.
    /// </summary>
    private static UIButtonStorageItem Button(PanelButtonType type) => SampleMenu.Ring().Buttons.Single(button => button.m_BtnType == type);
}
