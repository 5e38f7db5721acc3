/*
 * Checks the reward chests of the stages, both on their islands and in the reward list. A chest is
 * claimable once its stage is passed, pays a single time, and is settled by the server, so the
 * tests compare the shown and stored diamonds with the configured award. Some tests change the
 * server's record behind the client's back to provoke a refusal. CloseRewards waits for the award
 * window, so it also proves that a claim went through.
 */
using System.Numerics;
using Tovik.Samples;
using Tovik.Server;
using static Tovik.Tests.Game.Levels.Level;

namespace Tovik.Tests.Game.Levels;

public sealed class ChestTests
{
    private const int Diamond = 1;

    /// <summary>
    /// The configured diamonds for passing a stage. Single fails if the award has no diamond entry
    /// or several.
    /// </summary>
    private static int DiamondsOf(int stage) => ConfigAssetsMgr.Instance._stageRewardConfig[stage].passAward.Single(award => award.itemId == Diamond).number;

    [Fact]
    public void A_chest_shows_what_is_in_it_until_it_is_earned_and_then_pays_once()
    {
        // Standing at stage 2 means that stage 1 is passed: chest 1 can be claimed and chest 2
        // cannot.
        using var game = GameWorld.Menu(2);
        var paid = Held(Diamond).Stored + DiamondsOf(1);
        game.Tap(Stop(2).chest.Node);
        Assert.Equal("Main(Level)--ShowAward", UI.ReturnWindowsShowInfo());
        UI.HideAllDlgAndTip();

        game.Tap(Stop(1).chest.Node);
        game.CloseRewards();
        game.Tap(Stop(1).chest.Node);
        game.Live(0.3f);
        // The selected stage is still 2, so pressing the chest of stage 1 has not chosen that
        // stage.
        Assert.Equal(((paid, paid), AwardStatue.Claimed, 2), (Held(Diamond), Stop(1).chest.Statue, Account.selectChapterId));
        Assert.False(UI.IsHaveDlgOrTip() || Markers.Instance.IsLit(Marker.Rewards));
    }

    [Fact]
    public void A_refusal_grants_nothing_and_the_next_press_asks_again()
    {
        using var game = GameWorld.Menu(2);
        var before = Held(Diamond);
        // The server now holds stage 1 as the highest while the client still believes in 2, so the
        // client sends a claim that the server refuses.
        game.Server.Edit(SampleAccount.Name, turn => turn.Of<Stages>().highest = 1);
        game.Tap(Stop(1).chest.Node);
        game.Live(0.3f);
        game.Expect($"{(int)Code.ConditionNotMet}");
        Assert.Equal((before, AwardStatue.Claimable), (Held(Diamond), Stop(1).chest.Statue));
        game.Server.Edit(SampleAccount.Name, turn => turn.Of<Stages>().highest = 2);
        game.Tap(Stop(1).chest.Node);
        game.CloseRewards();
    }

    [Fact]
    public void The_last_stage_has_its_chest_once_it_is_passed()
    {
        // Being at stage 30 is not enough for its chest, so the stage is passed explicitly.
        using var game = GameWorld.Menu(30, has: turn => turn.Of<Stages>().Pass(turn, 30));
        game.Tap(Stop(30).chest.Node);
        game.CloseRewards();
        Assert.Contains(30, SampleAccount.Look(turn => turn.Of<Stages>().RecordOf(30).chests));
    }

    [Fact]
    public void The_list_opens_at_the_first_chest_that_waits_and_the_island_follows_its_claims()
    {
        using var game = GameWorld.Menu(21, has: turn =>
        {
            // Chests 1 to 19 are marked as taken, each under its own stage's number. Chest 20 is
            // the first that waits, and it is item 19 in the list.
            for (var stage = 1; stage < 20; stage++)
                turn.Of<Stages>().RecordOf(stage).chests.Add(stage);
        });
        var paid = Held(Diamond).Stored + DiamondsOf(20);
        game.Tap("rewardList");
        game.Live(1);
        Assert.Contains(UI.Node.FindAll<UIStageRewardItem>()[19].awardGroup.Children, cell => cell.Active);
        var cells = UI.Node.FindAll<UIStageRewardItem>()[19].awardGroup;
        // The middle of every cell must lie within its group: in a group 200 wide, an offset of 99
        // passes and 100 fails.
        Assert.All(cells.Children, cell => Assert.True(Vector2.Abs(cell.Area!.Middle - cells.Area!.Middle) is var off && off.X < cells.Area.Extent.X / 2 && off.Y < cells.Area.Extent.Y / 2));
        game.Tap("getBtnGo");
        game.CloseRewards();
        Assert.Equal(((paid, paid), AwardStatue.Claimed, false), (Held(Diamond), Stop(20).chest.Statue, game.Sees("getBtnGo")));
    }
}
