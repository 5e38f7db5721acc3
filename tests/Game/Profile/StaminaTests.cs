/*
 * Checks how stamina grows, is spent and is bought, and that the game and the server agree on it.
 * A test opens a game on a test server, passes time with game.Live or by moving the server's
 * clock, and reads the client's count. After a purchase Shown, the client's side, is compared with
 * Stored, the account's ledger. A new game starts with 30 stamina, which is also the maximum for
 * growth, and 100 diamonds.
 */
using Tovik.Samples;
using Tovik.Tests.Server;

namespace Tovik.Tests.Game.Profile;

public sealed class StaminaTests
{
    /// <summary>
    /// The ledger holds stamina as an item like the diamonds, which have id 1.
    /// </summary>
    private const int Item = 6;

    private static PowMgr Stamina => PowMgr.Instance;

    private static (int Stamina, int Diamonds) Shown => (Stamina.curPow, CurrencyMgr.Instance.GetTokensById(1));

    private static (int Stamina, int Diamonds) Stored => SampleAccount.Look(turn => (turn.Ledger.Held(Item), turn.Ledger.Held(1)));

    [Fact]
    public void It_rests_above_the_maximum_and_below_it_grows_in_a_paused_run_and_while_the_game_is_closed()
    {
        // Declared outside the two games so that the account and the clock outlive the first of
        // them.
        using var server = TestServer.InMemory();
        using (var game = GameWorld.Open(has: turn => turn.Ledger.Pay(Item, 5), server: server))
        {
            // A second login must not make it grow twice as fast.
            SampleAccount.Change(_ => { });
            UIMgr.Instance.ShowDlg(UIDlgId.Pause);
            game.Live(10);
            ProbabilityDropMgr.Instance.ItemObtain(new() { itemId = Item, number = 20 }, "TestPanel");
            // 30 less the 5 paid at the start, plus 20 from the drop, makes 45. Above 30 there is
            // no countdown, and spending 5 more does not start one yet.
            Assert.Equal((45, false), (Stamina.curPow, Stamina.IsCountDown));
            Stamina.expendPow(5, "TestPanel");
            Assert.Equal((40, false), (Stamina.curPow, Stamina.IsCountDown));
            Stamina.expendPow(15, "TestPanel");
            // 40 less 15 falls below 30, so a full step of 360 seconds begins now.
            Assert.Equal((25, true, 360), (Stamina.curPow, Stamina.IsCountDown, Stamina.GetPowNumTime));
            // One more than there is: the call refuses and takes nothing, as the 25 further down
            // shows.
            Assert.False(Stamina.expendPow(26, "TestPanel"));

            game.Live(359);
            Assert.Equal(25, Stamina.curPow);
            // 360.2 seconds have passed since the countdown began, just over one step.
            game.Live(1.2f);
            Assert.Equal(26, Stamina.curPow);
        }
        server.Clock.Move(TimeSpan.FromMinutes(6 + 13));
        // 19 minutes hold three steps of 6 minutes and one minute more. 25 plus 3 is 28, so the
        // point that grew in the first game is counted within them and not twice, and 300 of the
        // 360 seconds remain.
        using (GameWorld.Open(server: server))
            Assert.Equal((28, 300), (Stamina.curPow, (int)MathF.Round(Stamina.GetPowNumTime)));
    }

    [Fact]
    public void What_the_server_has_charged_is_gone_after_the_next_question_and_comes_back()
    {
        using var game = GameWorld.Open();
        // The server charges one point without the client having asked for it, so the client
        // learns of it from its next request.
        game.Server.Edit(SampleAccount.Name, turn => turn.Ledger.Pay(Item, 1));
        game.Server.Clock.Move(TimeSpan.FromSeconds(358));
        WindowNodeControl.Instance!.RefreshState([1]);
        game.Until(() => Stamina.curPow == 29, 1);
        // 358 of the 360 seconds had gone by on the server, so the point returns about two seconds
        // later and the countdown ends at 30.
        game.Until(() => Stamina.curPow == 30, 2.2f);
        Assert.False(Stamina.IsCountDown);
    }

    [Fact]
    public void What_has_grown_while_the_window_was_minimised_is_there_when_it_comes_back()
    {
        using var game = GameWorld.Menu(has: turn => turn.Ledger.Pay(Item, 30));
        game.World.Pause(true);
        // The account starts at 0. 31 minutes are five full steps and one minute over.
        game.Server.Clock.Move(TimeSpan.FromMinutes(31));
        game.World.Pause(false);
        game.Until(() => Stamina.curPow == 5, 1);
    }

    [Fact]
    public void Diamonds_buy_it_as_long_as_they_last_and_the_counter_waits_for_the_bolts()
    {
        using var game = OpenTip();
        game.Tap("forDiamonds");
        game.Live(0.5f);
        Assert.Equal(((45, 0), (45, 0)), (Shown, Stored));
        Assert.False(UIMgr.Instance.IsShowByTip(UITipId.Pow));
        // The balance is already 45 here while the counter still reads the old value, so this must
        // be looked at before the wait that follows.
        Assert.Contains("30/30", game.Words);
        game.Until(() => game.Words.Contains("45/30"), 2);

        ShowTip(game);
        Assert.Contains("Left today: 4", game.Words);
        game.Tap("forDiamonds");
        game.Live(0.2f);
        Assert.Contains("Not enough diamonds", game.Words);
        // The first purchase used up the 100 diamonds; the second tap changes nothing on the
        // server.
        Assert.Equal((45, 0), Stored);
    }

    [Fact]
    public void A_used_up_card_is_grey_and_sells_nothing()
    {
        using var game = OpenTip();
        SampleAccount.Change(turn => turn.Of<Tovik.Server.Stamina>().bought.Change(StaminaOffer.Video, 5));
        var tip = game.World.Scene.Components().OfType<PowTip>().Single();
        // The tip was open before the server's count was changed, so it has to be drawn again to
        // show it.
        tip.Refresh();
        game.Tap("video");
        game.Live(0.2f);
        Assert.Equal((true, false), (tip.adCard.Get<Image>()!.grey, tip.diamondCard.Get<Image>()!.grey));
        Assert.Contains("None left today. Come back tomorrow!", game.Words);
        Assert.Null(VideoScreen.Playing);
    }

    [Fact]
    public void Without_the_server_nothing_is_spent_and_a_watched_video_is_not_asked_for_again()
    {
        using var game = OpenTip();
        // The network goes after the tip has opened. The video still plays to its end, but no
        // stamina is credited and the button turns to claiming.
        Http.Use(new NoNetwork());
        game.Tap("video");
        game.Until(() => VideoScreen.Playing != null, 1);
        game.Live(VideoScreen.Seconds + 1);
        Assert.Equal((30, 100), Shown);
        Assert.Contains("Claim", game.Words);

        Http.Use(game.Server.Server.Desk.Handler());
        game.Live(3);
        game.Expect($"/{(int)Op.PowerExchange}", $"/{(int)Op.UpdatePing}");
        game.Tap("video");
        game.Live(0.5f);
        // Claiming brings 5 stamina for no diamonds, on both sides.
        Assert.Equal(((35, 100), (35, 100)), (Shown, Stored));

        ShowTip(game);
        game.Tap("video");
        // The claim is used up by now, so the next tap has to start a video again.
        game.Until(() => VideoScreen.Playing != null, 1);
    }

    /// <summary>
    /// Gives back a running game with the tip open over the pause dialog; the caller disposes it.
    /// </summary>
    private static GameWorld OpenTip()
    {
        var game = GameWorld.Open();
        UIMgr.Instance.ShowDlg(UIDlgId.Pause);
        ShowTip(game);
        return game;
    }

    private static void ShowTip(GameWorld game)
    {
        UIMgr.Instance.ShowTip(UITipId.Pow);
        // Lets the tip come up before a test taps or reads it.
        game.Live(1);
    }
}
