/*
 * Drives the page of the box stages in a menu game: runs, mop-ups, ripening boxes, the golden egg
 * and the privilege. Open puts the wanted state into the server's account before the game starts
 * and then turns to the page; Hold fills the account with boxes. The client's view in
 * BoxStageDataMgr and the server's account are separate, so some tests compare the two. Client and
 * server also have clocks of their own, and a test that moves time has to move both or tie them
 * together. The short Live calls give dialogs time to open before the next tap.
 */
using System.Numerics;
using Tovik.Samples;
using Tovik.Server;
using Tovik.Tests.Game.Online;
using static Tovik.Tests.Game.Levels.Level;
using Turn = Tovik.Server.Turn;

namespace Tovik.Tests.Game.Boxes;

public sealed class BoxPageTests
{
    private static BoxStageDataMgr Boxes => BoxStageDataMgr.Instance;

    private static UILevelAtBox BoxPage => UI.Node.Find<UILevelAtBox>()!;

    [Fact]
    public void With_seven_boxes_a_run_asks_first_and_brings_one_and_with_eight_there_is_only_a_way_back()
    {
        using var game = Open(turn => Hold(turn, 7));
        var left = Boxes.GetGuaranteeBoxFillCount;
        game.Tap("startBox");
        game.Live(0.7f);
        game.Tap("continue");
        // The gate must first be seen busy. Waiting for it to be free alone would succeed before
        // the request has begun.
        game.Until(() => RunGate.Instance!.IsBusy);
        game.Until(() => !RunGate.Instance!.IsBusy);
        Assert.Equal((1, Enums.StageType.BoxStage), (Run.GetCurChapterId, Run.GetCurStageType));
        game.Until(() => GameManager.Instance.IsPlaying);
        game.Live(0.5f);
        Assert.Equal([true, false, false], PlayWindow.Instance!.boxList.Take(3).Select(box => box.greyBox.On));
        Player.Instance.StartInvincible(60);
        Run.AddBoxStageChest();
        game.Live(6);
        game.End(wins: true);
        // Seven boxes become eight, the guarantee comes one box nearer, stage 2 is next, and stage
        // 1 has one star.
        Assert.Equal((8, left - 1, 2, 1), (Boxes.HaveBoxNumber(), Boxes.GetGuaranteeBoxFillCount, Boxes.curStageId, Boxes.GetStarNum(1)));
        Assert.Equal(8, SampleAccount.Look(turn => turn.Of<BoxStages>().boxes.Count));

        // The day's popups come after a run.
        game.Live(1);
        UI.HideAllDlgAndTip();
        game.Live(0.3f);
        game.Tap("startBox");
        game.Live(0.7f);
        Assert.Equal("Main(Level)--BoxStageContinue", UI.ReturnWindowsShowInfo());
        // Eight boxes leave no room for another, so the dialog offers the way back alone.
        Assert.Equal((true, false), (game.Sees("return"), game.Sees("continue")));
        game.Tap("return");
        game.Live(0.7f);
        Assert.False(UI.IsHaveDlgOrTip());
    }

    [Fact]
    public void A_box_that_ripens_while_the_menu_is_open_calls_and_opens_with_a_tap()
    {
        using var game = Open(turn =>
        {
            Hold(turn, 2);
            turn.Of<BoxStages>().boxes[0].seconds = 3600;
            // The box still needs 3600 seconds, but its pause lasts 600, so a step of 601 is just
            // enough to ripen it.
            turn.Of<BoxStages>().boxes[0].pause.Begin(turn, 600);
        });
        Assert.False(Boxes.IsCheckBoxRedPoint() || Markers.Instance.IsLit(Marker.BoxStage));
        // The old function is kept in a variable, because a new one that read Clock.Utc would call
        // itself without end.
        var now = game.World.Clock.Utc;
        game.World.Clock.Utc = () => now().AddSeconds(601);
        game.Live(0.2f);
        Assert.True(Markers.Instance.IsLit(Marker.BoxStage));
        Assert.True(BoxPage.boxList[0].cdOverGo.On);

        // The marker has lit up by the client's clock alone. The server counts by its own, which
        // must reach the same time before it opens the box.
        game.Server!.Clock.Move(TimeSpan.FromSeconds(601));
        var pets = PetDataMgr.Instance.petDic.Count;
        game.Tap(BoxPage.boxList[0].Node);
        game.Until(() => Boxes.HaveBoxNumber() == 1);
        game.Live(0.5f);
        Assert.True(UI.IsHaveDlgOrTip());
        // The opened box gives a pet and 5 points for the egg, and box 2 moves up to the first
        // place.
        Assert.Equal((pets + 1, 5, "2"), (PetDataMgr.Instance.petDic.Count, Boxes.geRecord.curGoldEggScore, Boxes.GetTimeBoxRecordByListId(0)!.boxInsId));
    }

    [Fact]
    public void A_cleared_stage_is_mopped_up_for_free_once_and_then_for_a_video()
    {
        using var game = Open(turn => turn.Of<BoxStages>().highest = 2);
        Assert.Equal((true, false), (BoxPage.freeMopUpText.Node.On, BoxPage.mopUpGo.On));
        // The page is turned to the first stage, which is already cleared and so can be mopped up.
        BoxPage.uiChapterScroll.PageTo(0);
        game.Tap("startBox");
        game.Live(0.7f);
        game.Tap("mopUp");
        game.CloseRewards();
        Assert.Equal((false, true), (BoxPage.freeMopUpText.Node.On, BoxPage.mopUpGo.On));
        // Three boxes come from one mop-up. The free one is spent, so the next costs a video.
        Assert.Equal((3, 1, MopUp.Video), (Boxes.HaveBoxNumber(), Boxes.muRecord.freeNum, Boxes.NextMopUp()));
        Assert.Equal(SampleAccount.Look(turn => turn.Of<BoxStages>().boxes.ConvertAll(box => box.boxInsId)), Boxes.Boxes.ConvertAll(box => box.boxInsId));
    }

    [Fact]
    public void An_open_mop_up_names_what_it_costs_after_a_lost_answer_and_after_midnight()
    {
        using var game = Open(turn =>
        {
            Audit.Prepare(turn);
            Hold(turn, 4);
            (turn.Of<BoxStages>().highest, turn.Of<BoxStages>().mopUps) = (2, new() { [MopUp.Free] = 1, [MopUp.Video] = 1 });
            // The day's free and video mop-ups are used up above, so the next one costs diamonds.
            turn.Ledger.Grant(Ledger.Diamond, 1000);
        });
        // The client now reads the server's clock, so one move brings midnight to both.
        game.World.Clock.Utc = () => game.Server.Clock.GetUtcNow().UtcDateTime;
        Loads.Instance.FetchAll(LoadTime.Start);
        game.Live(0.3f);
        BoxPage.uiChapterScroll.PageTo(0);
        game.Tap("startBox");
        game.Live(0.7f);
        var (dialog, tables) = (UI.Node.Find<BoxStageStartDlg>()!, ConfigAssetsMgr.Instance);
        Assert.Equal(tables.MopUpPrice(0), dialog.mopUpBtn.Price.Number);

        // The server carries out the mop-up but its answer is lost. The dialog must find out by
        // itself that the price has gone up a step.
        _ = new FlakyLine { LosesNext = true };
        game.Press("mopUp");
        game.Until(() => dialog.mopUpBtn.Price.Number == tables.MopUpPrice(1));
        game.Expect(FlakyLine.Down);

        // The warning about few places is still open at midnight.
        game.Tap("mopUp");
        game.Live(0.7f);
        game.Server.Clock.Move(TimeSpan.FromDays(1));
        game.Live(1);
        // The diamonds are counted after midnight, when a free mop-up is there again. Confirming
        // the old warning must use that one and cost nothing.
        var diamonds = ProbabilityDropMgr.Held(Ledger.Diamond);
        game.Tap("continue");
        game.CloseRewards();
        Assert.Equal((1, diamonds), (Boxes.muRecord.freeNum, ProbabilityDropMgr.Held(Ledger.Diamond)));
    }

    [Fact]
    public void Each_star_shows_its_own_reward_also_far_down_the_list()
    {
        using var game = Open(turn => turn.Of<BoxStages>().highest = 10);
        UI.ShowDlg(UIDlgId.BoxStageAward);
        game.Live(0.5f);
        var list = UI.Node.Find<BoxStageAwardDlg>()!.itemList;
        list.scroll.Value = 1;
        game.Live(0.2f);

        // The list is scrolled to its end, so the visible row with the lowest Y is the last one,
        // whose number is the list's Count.
        var last = list.groupTrans.Children.Where(row => row.On).MinBy(row => row.Area!.Offset.Y)!;
        Assert.Equal(ConfigAssetsMgr.Instance._boxStageRewardConfig.GetInfoList(list.Count).SelectMany(star => star.passAward).Select(award => $"x{award.number}"),
            last.FindAll<UIAwardItem>().Select(cell => $"{cell.numberText}"));
    }

    [Fact]
    public void An_egg_that_hatches_while_it_trembles_lies_straight()
    {
        using var game = Open(turn => turn.Of<GoldEgg>().score = 250);
        UI.ShowDlg(UIDlgId.GoldEgg);
        game.Live(0.5f);
        var egg = UI.Node.Find<GoldEggDlg>()!.egg.Node;
        // The egg is caught in the middle of its trembling, while it is visibly enlarged.
        // Otherwise the test could pass with an egg at rest.
        game.Until(() => egg.Scale.X > 1.05f);
        game.Tap("hatch");
        game.Until(() => Boxes.geRecord.openNum > 0);
        game.Live(0.5f);
        Assert.Equal((Quaternion.Identity, Vector3.One), (egg.LocalRotation, egg.Scale));
    }

    [Fact]
    public void The_privilege_is_bought_and_brings_its_box_and_a_second_nest()
    {
        using var game = Open(turn =>
        {
            turn.Ledger.Grant(PayInfo.Token, 5000);
            Hold(turn, 2);
        });
        Assert.Equal(1, Boxes.theSameCdBoxNum);
        game.Tap("privilege");
        game.Live(0.7f);
        game.Tap("buy");
        game.Until(() => UI.IsShowByTip(UITipId.TokensBuy));
        WindowNodeControl.Instance!.NewCreateOrder(PayWith.Tokens);
        game.Until(() => Boxes.priRecord.isOpen);
        Assert.True(game.Sees("claim"));
        // Buying it raises the nests from one to two and the free mop-ups to two, with 30 days to
        // run.
        Assert.Equal((2, 30, 2), (Boxes.theSameCdBoxNum, Boxes.priRecord.dayNum, Boxes.MopUpsLeft(MopUp.Free)));
        UI.HideTip(UITipId.TokensBuy);
        // This tip appears after the payment window has gone and would cover the page, so it is
        // awaited before everything is closed.
        game.Until(() => UI.IsShowByTip(UITipId.VipUpTip));
        UI.HideAllDlgAndTip();
        game.Live(0.5f);
        game.Tap("privilege");
        game.Live(0.7f);
        game.Tap("claim");
        game.Until(() => !Boxes.IsPrivilegeBoxWaiting());
        Assert.Equal(15, Boxes.geRecord.curGoldEggScore);
    }

    [Fact]
    public void The_privilege_loses_a_day_at_midnight_and_has_its_last_one()
    {
        // Of 30 days 28 have passed, so the count shows 2, then 1, and then the privilege ends.
        using var game = Open(turn => turn.Of<BoxPrivilege>().paid = turn.Now.AddDays(-28));
        game.World.Clock.Utc = () => game.Server.Clock.GetUtcNow().UtcDateTime;
        Loads.Instance.FetchAll(LoadTime.Start);
        game.Live(0.3f);
        var seen = new List<int>();
        // The second of play after each move lets the menu notice midnight before isOpen is read
        // again.
        for (; Boxes.priRecord.isOpen; game.Live(1))
        {
            seen.Add(Boxes.priRecord.dayNum);
            game.Server.Clock.Move(TimeSpan.FromDays(1));
        }
        Assert.Equal([2, 1], seen);
    }

    private static GameWorld Open(Action<Turn> has)
    {
        var game = GameWorld.Menu(GameParam.UnLockChapter_Pet + 1, has: has);
        EventManager.Instance.OnLevelPanelClickEvent.Raise(Enums.LevelPanelType.BoxStage);
        game.Live(0.4f);
        return game;
    }

    /// <summary>
    /// The boxes are numbered from 1, and lastBoxId is set to the last number, in step with them.
    /// </summary>
    private static void Hold(Turn turn, int boxes) => (turn.Of<BoxStages>().lastBoxId, turn.Of<BoxStages>().boxes) =
        (boxes, [.. Enumerable.Range(1, boxes).Select(at => new TimeBox { boxId = 501, boxInsId = $"{at}" })]);
}
