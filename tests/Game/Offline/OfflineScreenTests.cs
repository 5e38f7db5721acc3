/*
 * Tests the page on which the earnings of the player's absence are claimed, together with the
 * quick earning, the card bonus and the level-up that a claim can bring. A test sets the server's
 * account up through GameWorld.Menu, shows the page, taps its buttons by name and lets time run
 * until the answers are in. Results are read from the client's managers and, where it matters,
 * from the server's own record.
 */
using Tovik.Samples;
using Tovik.Server;

namespace Tovik.Tests.Game.Offline;

public sealed class OfflineScreenTests
{
    [Fact]
    public void The_heap_is_claimed_and_a_quick_earning_costs_its_stamina()
    {
        // Two hours of absence are enough for the heap checked below, and the fixed start makes
        // its numbers exact.
        using var game = GameWorld.Menu(7, has: turn => turn.Of<Earnings>().since = turn.Now.AddHours(-2));
        var audit = new Audit(game);
        UIMgr.Instance.ShowDlg(UIDlgId.Offline);
        game.Live(0.5f);
        Assert.Equal([(2, 56), (7, 6), (101, 1)], OfflineDataMgr.Instance.Items.Select(item => (item.itemId, item.number)));

        game.Tap("quick");
        game.Live(0.6f);
        game.Tap("forStamina");
        game.Dismiss(UITipId.Award);
        game.Tap("claim");
        game.Dismiss(UITipId.Award);

        Assert.False(UIMgr.Instance.IsShowByDlg(UIDlgId.Offline));
        Assert.Equal((1, 25), (SampleAccount.Look(turn => turn.Of<Earnings>().staminaUsed), PowMgr.Instance.curPow));
        audit.Close();
    }

    /// <summary>He is in a hurry, and closes the page while its coins fly.</summary>
    [Fact]
    public void An_offer_waits_for_the_level_that_the_heap_has_brought()
    {
        // Two hours bring 6 of item 7, as the test before shows. On top of the 24 granted here
        // that makes 30, enough for the level-up this test needs.
        using var game = GameWorld.Menu(7, has: turn =>
        {
            turn.Of<Earnings>().since = turn.Now.AddHours(-2);
            turn.Ledger.Grant(7, 24);
        });
        var screens = UIMgr.Instance;
        // The gift is queued before the page opens, so it is already waiting when the claim is
        // made.
        WindowNodeControl.Instance!.ActionEnqueue(WindowNodeControl.FirstGift);
        screens.ShowDlg(UIDlgId.Offline);
        game.Live(0.5f);
        game.Tap("claim");
        game.Live(0.2f);
        screens.Node.Find<OfflineDlg>()!.Btn_OnCloseClick();
        game.Dismiss(UITipId.Award);

        // Checked at each step of the wait, since a gift that showed briefly before the level-up
        // would otherwise go unseen.
        game.Until(() => screens.IsShowByTip(UITipId.LevelUp), each: () => Assert.False(screens.IsShowByDlg(UIDlgId.FirstGift)));
        game.Live(2);
        Assert.False(screens.IsShowByDlg(UIDlgId.FirstGift));
        game.Tap("collect");
        game.Until(() => screens.IsShowByDlg(UIDlgId.FirstGift));
    }

    [Fact]
    public void A_quick_earning_that_its_lesson_gives_away_costs_no_video_when_he_skips_the_lesson()
    {
        using var game = GameWorld.Menu(7);
        NoviceGuideDataMgr.Instance.OpenGuideByStep(Enums.GuideStepEnum.FastOffLine_Fast);
        // The tip opens while the lesson's step is still active and the lesson is dropped
        // afterwards. The free earning must survive that order, so no video may start.
        UIMgr.Instance.ShowTip(UITipId.QuickEarning);
        NoviceGuideDataMgr.Instance.ResetGuideStep();
        game.Live(0.5f);
        game.Tap("video");
        Assert.Null(VideoScreen.Playing);
        game.Dismiss(UITipId.Award);
    }

    [Fact]
    public void The_bonus_of_a_card_goes_with_its_last_day()
    {
        // The card ends at the start of tomorrow, and the move of the clock below has to carry
        // both sides past that moment.
        using var game = GameWorld.Menu(7, has: turn => turn.Of<Cards>().owned[MonthInfo.Month] = new() { ends = new(turn.Today.Date.AddDays(1)) });
        game.World.Clock.Utc = () => game.Server.Clock.GetUtcNow().UtcDateTime;
        Loads.Instance.FetchAll(LoadTime.Start);
        game.Live(0.3f);
        UIMgr.Instance.ShowDlg(UIDlgId.Offline);
        game.Live(0.3f);
        Assert.True(game.Sees("bonusText"));

        game.Server.Clock.Move(TimeSpan.FromHours(12));
        game.Live(1);

        Assert.False(game.Sees("bonusText"));
    }

    [Fact]
    public void After_a_lost_answer_the_next_tap_asks_again()
    {
        using var game = GameWorld.Menu(7);
        Http.Use(new NoNetwork());
        UIMgr.Instance.ShowDlg(UIDlgId.Offline);
        game.Live(0.5f);
        // An empty list is the state after a lost answer. With the network back, the tap on claim
        // must fetch the heap anew.
        OfflineDataMgr.Instance.Items.Clear();
        Http.Use(SampleAccount.Server.Desk.Handler());

        game.Tap("claim");
        game.Live(0.5f);

        Assert.NotEmpty(OfflineDataMgr.Instance.Items);
        game.Expect($"/{(int)Op.OffLineShow}");
    }
}
