/*
 * Follows the pass from its points to the rewards of both tracks, by taps, with keys and by an
 * order that arrives late. The pass needs its data before its dialog can stay open, so the tests
 * fetch the menu loads first and only then show it. Points have to be added to the game and to the
 * account separately, as the two keep their own count. Payments use tokens for the golden track
 * and diamonds for single levels.
 */
using Tovik.Runtime.Device;
using Tovik.Samples;
using Tovik.Server;

namespace Tovik.Tests.Game.Gifts;

public sealed class PassScreenTests
{
    private const int Castle = 701;
    private const int Another = 702;

    private static PassDataMgr Passes => PassDataMgr.Instance;

    [Fact]
    public void One_press_takes_a_whole_track_and_gold_opens_the_other()
    {
        using var game = GameWorld.Menu(6, has: turn =>
        {
            turn.Ledger.Grant(PayInfo.Token, 10_000);
            turn.Ledger.Grant(1, 1000);
        });
        Loads.Instance.FetchAll(LoadTime.Menu);
        game.Live(0.5f);
        Passes.AddExp(290);
        // The same 290 points go to the server, which would otherwise refuse levels that the game
        // already shows.
        SampleAccount.Look(turn => Earn(turn, 290));
        game.Tap("PassButton");
        game.Live(1);

        game.Tap("claimPass");
        game.Dismiss(UITipId.Award);
        game.Tap("nextLevel");
        game.Live(0.5f);
        // The claim reached level 3 on the free track. The level bought after it makes 4 and
        // clears the points that were left.
        Assert.Equal((3, 4, 0), (Passes.GetPassRecord(Castle).freeRewardIndex, Passes.GetPassRecord(Castle).lv, Passes.GetPassRecord(Castle).curExp));
        game.Tap("goldPass");
        game.Live(0.3f);
        game.Tap("buyPass2");
        game.Live(0.6f);
        game.Tap("tokens");
        game.Live(1);
        // The larger offer opens the golden track and adds five levels: 4 + 5 = 9.
        Assert.Equal((true, 9, false), (Passes.CheckEveryOneGoldPass(), Passes.GetPassRecord(Castle).lv, game.Sees("goldPass")));

        var stored = SampleAccount.Look(turn => turn.Of<Passes>().runs[0]);
        // The free track stays at 3 on the server, because nothing has been claimed since the
        // levels were bought.
        Assert.Equal((9, 0, true, 3), (stored.level, stored.points, stored.isGold, stored.freeLevel));
        Assert.All([1, 2, 6, 12, 101, PayInfo.Token], id => Assert.Equal(SampleAccount.Look(turn => turn.Ledger.Held(id)), ProbabilityDropMgr.Held(id)));
    }

    /// <summary>
    /// The smaller offer leaves the pass at level 1; the larger one adds five levels and makes it
    /// 6.
    /// </summary>
    [Theory]
    [InlineData("buyPass1", 1)]
    [InlineData("buyPass2", 6)]
    public void Whoever_buys_the_golden_track_with_keys_goes_on_to_the_gifts_of_both_and_to_no_price(string offer, int level)
    {
        using var game = GameWorld.Menu(6, has: turn => turn.Ledger.Grant(PayInfo.Token, 10_000));
        Loads.Instance.FetchAll(LoadTime.Menu);
        game.Live(0.5f);
        UIMgr.Instance.ShowDlg(UIDlgId.LoopPass);
        game.Live(1);
        // The order is the player's path: open the offers, choose one, pay, close the notice,
        // claim, change to the free track and claim there.
        foreach (var button in (string[])["gotoActivityGo", offer, "tokens", "closeVipUp", "claimPass", "normalPanelGo", "claimPass"])
        {
            // Up to nine steps may be needed to find a button. For claimPass no step is made, so
            // Confirm only works if the highlight has moved there by itself.
            for (var i = 0; i < 9 && game.World.Keys.Highlighted?.Name != button && button != "claimPass"; i++)
                Press(Command.Next, 0.1f);
            Press(Command.Confirm, 1.5f);
        }
        var pass = Passes.GetPassRecord(Castle);
        // Both tracks must be claimed up to the pass's level, which shows that each of the two
        // blind presses hit its claim button.
        Assert.Equal((level, level, level), (pass.lv, pass.goldRewardIndex, pass.freeRewardIndex));

        void Press(Command command, float seconds)
        {
            game.World.Input.Command = command;
            game.Live(seconds);
        }
    }

    [Fact]
    public void Whoever_buys_levels_with_keys_climbs_along_and_finds_no_gift_under_the_header()
    {
        using var game = GameWorld.Menu(6, has: turn => turn.Ledger.Grant(1, 5000));
        Loads.Instance.FetchAll(LoadTime.Menu);
        game.Live(0.5f);
        UIMgr.Instance.ShowDlg(UIDlgId.LoopPass);
        game.Live(1);
        Press(Command.Next);
        game.World.Keys.LeadTo(UIMgr.Instance.Node.Find("nextLevel")!);
        game.Live(0.5f);
        // Seven presses lead from level 1 to 8. The highlight has to stay on the button, or a
        // later press would land elsewhere.
        for (var i = 0; i < 7; i++)
            Press(Command.Confirm);
        Assert.Equal((8, "nextLevel"), (Passes.GetPassRecord(Castle).lv, game.World.Keys.Highlighted?.Name));
        for (var i = 0; i < 5; i++)
        {
            // The first push goes sideways, the other four along the list. Releasing the stick
            // after each makes it a separate step.
            game.World.Input.Stick = new(i == 0 ? -1 : 0, i == 0 ? 0 : 1);
            game.Live(0.1f);
            game.World.Input.Stick = default;
            game.Live(0.5f);
            Assert.True(game.World.Keys.Highlighted!.Area!.Middle.Y < 240, $"{i} {game.World.Keys.Highlighted.Path} {game.World.Keys.Highlighted.Area.Middle}");
        }

        void Press(Command command)
        {
            game.World.Input.Command = command;
            game.Live(0.5f);
        }
    }

    [Fact]
    public void Money_that_arrives_late_opens_the_pass_for_which_it_was_paid()
    {
        using var game = GameWorld.Menu(6);
        Loads.Instance.FetchAll(LoadTime.Menu);
        game.Live(0.5f);
        // Gives the second pass an end in the future, so that the late money could be credited to
        // the wrong one.
        Passes.GetPassRecord(Another).closeTime = game.World.Clock.Utc().AddDays(1);

        ((IBuyer)Passes).Bought(ConfigAssetsMgr.Instance._payConfig[7011], new("late", [], 7011));

        // Pay id 7011 belongs to the first pass, and the second must stay as it was.
        Assert.Equal((true, false), (Passes.GetPassRecord(Castle).isGoldPass, Passes.GetPassRecord(Another).isGoldPass));
    }

    [Theory]
    [InlineData(3, 90, 250, 6, 40)]
    [InlineData(40, 0, 300, 43, 0)]
    public void Points_fill_one_level_after_the_other(int level, int points, int added, int newLevel, int left)
    {
        // With 100 points a level, 90 + 250 = 340 gives three levels and leaves 40. An exact 300
        // leaves 0, and levels go past 40 without a stop.
        PassInfo.AddPoints(ref level, ref points, added, 100);
        Assert.Equal((newLevel, left), (level, points));
    }

    [Fact]
    public void Without_a_pass_the_dialog_closes_at_once()
    {
        using var game = GameWorld.Menu(3);
        UIMgr.Instance.ShowDlg(UIDlgId.LoopPass);
        game.Live(0.5f);
        Assert.False(UIMgr.Instance.IsShowByDlg(UIDlgId.LoopPass));
    }

    private static bool Earn(Tovik.Server.Turn turn, int points)
    {
        // The server has no call for pass points here; they come from counting the daily task
        // score.
        turn.Count(Enums.TaskOverAllType.DailyTaskScore, points);
        // Look hands back what its function returns, so this gives it a value.
        return true;
    }
}
