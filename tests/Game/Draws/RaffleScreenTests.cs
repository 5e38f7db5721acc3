/*
 * Tests four raffles through their dialogs: the daily ring of lamps, the train, the event raffle
 * and the hundred draw with its calendar. OnDay starts the menu on a chosen day with given items,
 * and Show opens a dialog and returns its component. The server books a draw before the client has
 * finished showing it, so many tests compare the ledger, read by Held, with the client's managers.
 * Others cut, hold or script the connection, or move the server's clock, to see what an open
 * dialog does.
 */
using Tovik.Runtime.Device;
using Tovik.Samples;
using Tovik.Server;
using Tovik.Tests.Game.Online;

namespace Tovik.Tests.Game.Draws;

public sealed class RaffleScreenTests
{
    /// <summary>
    /// Currency ids. The train takes Ticket, the event raffle CarnivalTicket and the hundred draw
    /// Coin; the daily ring is paid with Diamond.
    /// </summary>
    private const int Diamond = 1;
    private const int Ticket = 17;
    private const int CarnivalTicket = 22;
    private const int Coin = 45;

    /// <summary>
    /// The server's amount. The client's own is read through CurrencyMgr or
    /// ProbabilityDropMgr.Held.
    /// </summary>
    private static int Held(int id) => SampleAccount.Look(turn => turn.Ledger.Held(id));

    /// <summary>The menu on that day of the calendar, with its lists.</summary>
    private static GameWorld OnDay(int day, params (int Id, int Number)[] items)
    {
        var game = GameWorld.Menu(8, has: turn =>
        {
            // Day 1 is today itself and day 4 means that the first day was three days ago.
            turn.Of<Schedule>().firstDays[7] = new(turn.Today.Date.AddDays(1 - day));
            foreach (var (id, number) in items)
                turn.Ledger.Grant(id, number);
        });
        // From here on the client lives by the server's clock, so a test that moves it forward
        // ends the raffle on both sides.
        game.World.Clock.Utc = () => game.Server.Clock.GetUtcNow().UtcDateTime;
        Loads.Instance.FetchAll(LoadTime.Start);
        game.Live(0.5f);
        return game;
    }

    /// <summary>
    /// Without an argument the dialog is shown by the overload that takes none. T must be a
    /// component found under the UI's node, or the result is null.
    /// </summary>
    private static T Show<T>(GameWorld game, UIDlgId dialog, object? argument = null) where T : Component
    {
        if (argument == null)
            UIMgr.Instance.ShowDlg(dialog);
        else
            UIMgr.Instance.ShowDlg(dialog, argument);
        game.Live(0.3f);
        return UIMgr.Instance.Node.Find<T>()!;
    }

    private static int Lit(IEnumerable<RingLamp> lamps) => lamps.Count(lamp => lamp.selectGo.Node.On);

    [Fact]
    public void The_light_stops_on_the_prize_which_is_booked_before_it_starts()
    {
        using var game = OnDay(1, (Diamond, 1000));
        var before = Held(Diamond);
        var dialog = Show<RaffleDlg>(game, UIDlgId.Raffle);
        game.Tap("diamondBtnGo");
        game.Live(0.2f);
        // Already booked on the server while no lamp is lit. The cell counts from 1, hence the - 1
        // when the lamp is looked up.
        var cell = SampleAccount.Look(turn => turn.Of<DailyRaffle>().won.Single());
        Assert.Equal((Held(Diamond), 0), (CurrencyMgr.Instance.GetTokensById(Diamond), Lit(dialog.itemList)));
        Assert.True(Held(Diamond) != before);

        var seconds = game.World.Clock.RealNow;
        game.Until(() => Lit(dialog.itemList) == 1, 6);

        // Counted from 0.2 seconds after the tap, so the whole run takes that much longer than the
        // range says.
        Assert.InRange(game.World.Clock.RealNow - seconds, 2.8, 4.2);
        Assert.True(dialog.itemList[cell - 1].selectGo.Node.On);
        // A prize is announced in one of two ways, depending on what was drawn, so either will do.
        game.Until(() => UIMgr.Instance.IsShowByTip(UITipId.Award) || game.Sees("showPanelGo"), 4);
    }

    [Fact]
    public void The_calendar_of_the_hundred_draw_opens_at_today()
    {
        using var game = GameWorld.Menu(8, has: turn => turn.Of<HundredDraw>().days = 34);
        var list = Show<HundredRaffleDlg>(game, UIDlgId.HundredRaffle).signInList;
        var today = list.Node.FindAll<UIHundradSignInItem>().Single(day => day.lightingGo.On);
        // Today's cell must lie at the middle of the list or above it, by no more than half the
        // scroll's Extent. Larger Y is higher.
        Assert.InRange(list.scroll.Node.Area!.Middle.Y - today.Node.Area!.Middle.Y, -list.scroll.Node.Area.Extent.Y / 2, 0);
    }

    [Fact]
    public void The_light_passes_75_to_84_lamps()
    {
        using var game = OnDay(1);
        var dialog = Show<RaffleDlg>(game, UIDlgId.Raffle);
        for (var i = 0; i < 5; i++)
        {
            // A new light and a new list for each run, so that passes are not added up over the
            // five runs.
            var (light, passed) = (new RingLight(dialog.itemList), new List<RingLamp>());
            light.Passes += passed.Add;
            var run = dialog.Run(light.RunTo(4, 7, dialog.lightingCurve))!;
            game.Until(() => run.Ended, 8);
            Assert.InRange(passed.Count, 75, 84);
            // The run is told to end at index 4, so that lamp must also be the last one passed.
            Assert.Same(dialog.itemList[4], passed[^1]);
        }
    }

    [Theory]
    [InlineData(UIDlgId.Raffle, 0, "diamondBtnGo")]
    [InlineData(UIDlgId.NewRaffle, 0, "drawOne")]
    [InlineData(UIDlgId.GeneralRaffle, 901, "drawTen")]
    [InlineData(UIDlgId.HundredRaffle, 0, "drawTen")]
    public void Without_a_server_nothing_is_charged_and_then_the_button_works_again(UIDlgId dialog, int argument, string button)
    {
        // Day 4 with enough of each currency, so that in none of the four cases a refusal could
        // come from an empty purse.
        using var game = OnDay(4, (Diamond, 1000), (Ticket, 5), (CarnivalTicket, 10), (Coin, 10));
        UIMgr.Instance.ShowDlg(dialog, argument);
        // Done in every case, though only the last one shows this dialog. It selects the tab on
        // which drawTen is found.
        UIMgr.Instance.Node.Find<HundredRaffleDlg>()!.OnSelect(1);
        game.Live(0.3f);
        var line = new FlakyLine { IsCut = true };
        int[] coins = [Diamond, Ticket, CarnivalTicket, Coin];
        // Taken from the client, then compared with the client and with the server, so the two
        // must also agree with each other.
        var before = Array.ConvertAll(coins, ProbabilityDropMgr.Held);

        game.Tap(button);
        game.Live(1);

        Assert.Equal(before, coins.Select(ProbabilityDropMgr.Held));
        Assert.Equal(before, coins.Select(Held));
        line.IsCut = false;
        // The outage is cleared away first, so that the same button can be pressed again and must
        // now bring its prize.
        Outage.Settle(game);
        game.Tap(button);
        game.Until(() => UIMgr.Instance.IsShowByTip(UITipId.Award) || game.Sees("showPanelGo"), 8);
    }

    /// <summary>The last day of each: an open page learns of its end, and one whose next run follows at once begins anew.</summary>
    [Theory]
    [InlineData(UIDlgId.Raffle, 0, 7, true)]
    [InlineData(UIDlgId.NewRaffle, 0, 16, false)]
    [InlineData(UIDlgId.GeneralRaffle, 901, 8, false)]
    public void At_its_end_an_open_raffle_closes_or_begins_anew(UIDlgId dialog, int argument, int lastDay, bool again)
    {
        using var game = OnDay(lastDay, (Diamond, 1000));
        // Three prizes already won make a fresh start visible: a new run has an empty list. They
        // are fetched below so that the client knows them.
        SampleAccount.Change(turn => turn.Of<DailyRaffle>().won = [1, 2, 3]);
        Loads.Instance.FetchAll(LoadTime.Start);
        game.Live(0.5f);
        UIMgr.Instance.ShowDlg(dialog, argument);
        game.Live(0.5f);
        Assert.True(UIMgr.Instance.IsShowByDlg(dialog));

        // One day past the last day. The daily raffle starts over in its open dialog, while the
        // other two close.
        game.Server.Clock.Move(TimeSpan.FromDays(1));
        game.Live(3);

        Assert.Equal(again, UIMgr.Instance.IsShowByDlg(dialog));
        // In the two cases that close, the daily raffle has not come to its end, so its three
        // prizes remain.
        Assert.Equal(again ? 0 : 3, RaffleDataMgr.Instance.raRecord.getList.Count);
    }

    [Theory]
    [InlineData(UIDlgId.NewRaffle, 0, 16, "drawOne")]
    [InlineData(UIDlgId.GeneralRaffle, 901, 8, "drawTen")]
    public void One_that_ends_while_a_draw_is_on_its_way_closes_though_the_draw_fails(UIDlgId dialog, int argument, int lastDay, string button)
    {
        using var game = OnDay(lastDay, (Diamond, 1000), (Ticket, 5), (CarnivalTicket, 10));
        UIMgr.Instance.ShowDlg(dialog, argument);
        game.Live(0.5f);
        var line = new FlakyLine { LosesNext = true };
        // Holds back the answers, so that the event ends between the request and its result.
        line.HoldAll(game);
        game.Tap(button);
        game.Server.Clock.Move(TimeSpan.FromDays(1));
        game.Live(1);
        // The dialog waits for the draw that is still under way, even though its event is over.
        Assert.True(UIMgr.Instance.IsShowByDlg(dialog));
        line.Release();
        // The released answer is lost, and the dialog must close on that failure just as it would
        // after a success.
        game.Until(() => !UIMgr.Instance.IsShowByDlg(dialog));
        game.Expect(FlakyLine.Down);
    }

    [Fact]
    public void Whoever_ends_the_game_while_the_light_runs_finds_his_prize_paid_once()
    {
        using var game = OnDay(1, (Diamond, 1000));
        Show<RaffleDlg>(game, UIDlgId.Raffle);
        game.Tap("diamondBtnGo");
        game.Live(0.5f);
        // Both are read after the booking but before the light has stopped, so they include the
        // price and the prize.
        var (won, diamonds) = (SampleAccount.Look(turn => turn.Of<DailyRaffle>().won.Single()), Held(Diamond));

        // A new login is all that a killed game has left.
        SampleAccount.Change(_ => { });
        SampleMenu.Open();

        // The new login must find the same cell, the 60 diamonds counted in the record and an
        // unchanged balance. A prize paid a second time would show in the last value.
        Assert.Equal((won, 60, diamonds), (RaffleDataMgr.Instance.raRecord.getList.Single(), RaffleDataMgr.Instance.raRecord.diamondNum, CurrencyMgr.Instance.GetTokensById(Diamond)));
    }

    [Fact]
    public void The_train_takes_tickets_or_diamonds_and_skips_its_light()
    {
        using var game = OnDay(4, (Diamond, 1000), (Ticket, 6));
        var dialog = Show<NewRaffleDlg>(game, UIDlgId.NewRaffle);
        // Skips the light, which is why the award is expected within 2 seconds.
        dialog.Btn_OnJumpAnimationClick();
        game.Tap("drawFive");
        game.Until(() => UIMgr.Instance.IsShowByTip(UITipId.Award), 2);
        // Five of the six tickets are spent, on the server and in the client's record.
        Assert.Equal((1, 1), (Held(Ticket), RaffleDataMgr.Instance.newRafRecord.ticketNum));
        UIMgr.Instance.HideTip(UITipId.Award);
        game.Live(0.6f);
        // Read again after the first draw, whose prizes may have included either currency.
        var (tickets, diamonds) = (Held(Ticket), Held(Diamond));

        game.Tap("drawFive");
        game.Until(() => RaffleDataMgr.Instance.newRafRecord.totalRaffleNum == 10, 3);

        // One ticket is too few for five draws, so it is left alone and diamonds pay for all of
        // them.
        Assert.Equal(tickets, Held(Ticket));
        // At most 300 may be gone. The balance can be higher than that, because a prize may itself
        // be diamonds.
        Assert.True(Held(Diamond) >= diamonds - 300);
        Assert.Equal(Held(Diamond), CurrencyMgr.Instance.GetTokensById(Diamond));
    }

    [Fact]
    public void Whoever_draws_on_with_Enter_after_his_last_ticket_pays_no_diamonds()
    {
        using var game = OnDay(4, (Diamond, 1000), (Ticket, 2));
        Show<NewRaffleDlg>(game, UIDlgId.NewRaffle).Btn_OnJumpAnimationClick();
        Press(Command.Next);
        // Puts the keyboard on drawOne, so that Confirm presses this button.
        game.World.Keys.LeadTo(UIMgr.Instance.Node.Find("drawOne")!);
        // Eight presses are more than two draws and the closing of their awards need, so the
        // surplus ones fall on the button without tickets.
        for (var i = 0; i < 8; i++)
            Press(Command.Confirm);
        // Exactly two draws for two tickets: a third could only have been paid with diamonds.
        Assert.Equal((0, 2), (Held(Ticket), RaffleDataMgr.Instance.newRafRecord.totalRaffleNum));

        void Press(Command command)
        {
            game.World.Input.Command = command;
            game.Live(1.5f);
        }
    }

    /// <summary>
    /// Unlike the test before, nothing leads the keyboard to a button: it starts where the dialog
    /// puts it. With no tickets, twelve presses must draw nothing at all.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(3)]
    public void Whoever_comes_to_the_raffle_with_Enter_and_presses_on_spends_his_tickets_and_no_diamonds(int tickets)
    {
        using var game = OnDay(4, (Diamond, 1000), (Ticket, tickets));
        Press(Command.Next);
        Show<NewRaffleDlg>(game, UIDlgId.NewRaffle).Btn_OnJumpAnimationClick();
        for (var i = 0; i < 12; i++)
            Press(Command.Confirm);
        Assert.Equal((0, tickets), (Held(Ticket), RaffleDataMgr.Instance.newRafRecord.totalRaffleNum));

        void Press(Command command)
        {
            game.World.Input.Command = command;
            game.Live(0.7f);
        }
    }

    [Fact]
    public void Once_all_is_won_no_more_tickets_are_sold()
    {
        using var game = OnDay(4);
        var dialog = Show<NewRaffleDlg>(game, UIDlgId.NewRaffle);
        // Set on the client's record only, which is what the button looks at. The panel for buying
        // tickets must stay shut.
        RaffleDataMgr.Instance.newRafRecord.isFinish = true;
        game.Tap("buyTickets");
        Assert.False(dialog.buyTicketPanel.On);
    }

    [Fact]
    public void A_wagon_of_the_train_says_how_many_of_its_seven_prizes_are_left()
    {
        using var game = OnDay(4);
        var wagon = Show<NewRaffleDlg>(game, UIDlgId.NewRaffle).raffleItemList[1];
        foreach (var (drawn, left) in (ReadOnlySpan<(int, int)>)[(2, 5), (4, 1), (1, 0)])
        {
            // Each 2 in the list is a prize from the second wagon, index 1. From seven the draws
            // leave 7 - 2 = 5, then 5 - 4 = 1, then 1 - 1 = 0, and only then is the wagon crossed
            // off.
            RaffleDataMgr.Instance.ClickRaffle_Ticket([.. Enumerable.Repeat(2, drawn)]);
            Assert.Equal(($"{left} left", left == 0), ($"{wagon.timesText}", wagon.cancelGo.On));
        }
    }

    [Fact]
    public void Ten_event_tickets_are_one_request_and_with_nine_the_shop_slides_in()
    {
        // Nineteen tickets pay for one draw of ten and leave nine, one too few for the next.
        using var game = OnDay(3, (CarnivalTicket, 19));
        var dialog = Show<GeneralRaffleDlg>(game, UIDlgId.GeneralRaffle, 901);
        game.Tap("drawTen");
        game.Until(() => UIMgr.Instance.IsShowByTip(UITipId.Award), 5);
        Assert.Equal((9, 10), (Held(CarnivalTicket), GeneralRaffleDataMgr.Instance.GetRaffleTaskRecord(901, 2)!.curValue));
        UIMgr.Instance.HideTip(UITipId.Award);
        game.Live(0.3f);

        game.Tap("drawTen");
        game.Live(0.5f);

        Assert.True(dialog.shopPanelGo.On);
        // Still ten draws on the server: the second press opened the shop and drew nothing.
        Assert.Equal(10, SampleAccount.Look(turn => turn.Of<EventRaffles>().runs[0].draws));
    }

    [Fact]
    public void The_machine_s_odds_follow_what_has_opened_and_run_out()
    {
        using var game = OnDay(1);
        // A hundred draws have been made and three prizes partly or wholly used up. This has to be
        // in place before the dialog asks for its odds.
        SampleAccount.Change(turn => (turn.Of<HundredDraw>().draws, turn.Of<HundredDraw>().taken) = (100, new() { [14] = 9, [15] = 6, [16] = 5 }));
        var dialog = Show<HundredRaffleDlg>(game, UIDlgId.HundredRaffle);
        dialog.OnSelect(1);
        game.Tap("odds");
        game.Until(() => UIMgr.Instance.IsShowByTip(UITipId.ProbalityShow), 2);

        var odds = HundredRaffleDataMgr.Instance.Odds();

        // Of its two groups two prizes have run out.
        Assert.Equal((14, 1), (odds.pool.Count, odds.pool.Count(item => item.itemId == (int)Enums.CurrencyType.CallKey_Parts)));
        // The rates are texts rounded one by one, so their sum may miss 100 by a little.
        Assert.Equal(100, odds.showStrList.Sum(rate => float.Parse(rate, System.Globalization.CultureInfo.InvariantCulture)), 0.05f);
    }

    [Fact]
    public void Odds_are_written_as_the_language_writes_numbers()
    {
        using var game = OnDay(3);
        // The language is chosen before the odds are opened, so that they are written with a
        // decimal comma.
        LanguageMgr.Instance.SetLanguageById(Enums.LanguageType.Vietnamese);
        Show<GeneralRaffleDlg>(game, UIDlgId.GeneralRaffle, 901);
        game.Tap("odds");
        game.Live(0.5f);
        Assert.Contains("43,5%", game.Words);
    }

    /// <summary>The calendar gives more coins than the last milestone asks for.</summary>
    [Fact]
    public void The_machine_stays_until_the_last_coin_is_spent()
    {
        // One draw short of the milestone at 888, with the earlier boxes taken.
        using var game = GameWorld.Menu(30, has: turn =>
            (turn.Of<HundredDraw>().days, turn.Of<HundredDraw>().draws, turn.Of<HundredDraw>().boxes) = (98, 887, [10, 30, 60, 100, 160, 240, 350, 500, 700]));
        // Two coins: the first draw reaches 888 and the second goes beyond it.
        SampleAccount.Give((Coin, 2));
        Show<HundredRaffleDlg>(game, UIDlgId.HundredRaffle).OnSelect(1);
        for (var left = 1; left >= 0; left--)
        {
            game.Live(0.5f);
            game.Tap("drawOne");
            game.Dismiss(UITipId.Award);
            // The last box is claimed after the first draw. With a coin still left, the entrance
            // must stay even so, and go only after the second draw.
            if (left > 0)
                ServerSystem.HundredBoxReward(888).Ask(_ => HundredRaffleDataMgr.Instance.GetRaffleTaskReward(888));
            game.Live(0.3f);
            Assert.Equal(left > 0, HundredRaffleDataMgr.Instance.IsShowEntranceActive());
        }
    }

    [Fact]
    public void Shards_of_one_relic_lie_in_one_cell_after_ten_draws()
    {
        using var game = GameWorld.Menu(8, has: turn => turn.Ledger.Grant(Coin, 10));
        Show<HundredRaffleDlg>(game, UIDlgId.HundredRaffle).OnSelect(1);
        game.Live(0.5f);
        var server = new ScriptedServer();
        // The test itself gives the answer, so the tap must return while the request is still
        // open.
        game.WaitsForAnswers = false;
        game.Tap("drawTen");
        // The draw answers with the same shard twice, 2 and 2, and with currency 2 twice, 100
        // each. Only the shards are joined, into x4; the currency keeps its two cells.
        server.Requests.Single().Answer((int)Op.HundredRaffleTicket, Wire.Write(new ItemsReply([new(82104, 2), new(2, 100), new(82104, 2), new(2, 100)], [new(Coin, 10)])));
        game.Until(() => UIMgr.Instance.IsShowByTip(UITipId.Award), 4);
        Assert.Equal(["x4", "x100", "x100"], UIMgr.Instance.Node.Find<AwardTip>()!.groupTrans.Children.Select(cell => $"{cell.Get<UIAwardItem>()!.numberText}"));
    }

    [Fact]
    public void A_newcomer_signs_in_and_turns_the_crank()
    {
        using var game = GameWorld.Menu(1);
        var dialog = Show<HundredRaffleDlg>(game, UIDlgId.HundredRaffle);
        // The lit cell is the day that can be signed for, and it brings the coins for the draw
        // below.
        game.Tap(UIMgr.Instance.Node.FindAll<UIHundradSignInItem>().First(day => day.lightingGo.On).Node);
        game.Until(() => UIMgr.Instance.IsShowByTip(UITipId.Award), 2);
        UIMgr.Instance.HideTip(UITipId.Award);
        dialog.OnSelect(1);
        game.Live(0.3f);

        game.Tap("drawOne");
        game.Until(() => UIMgr.Instance.IsShowByTip(UITipId.Award), 4);

        // A single draw costs one coin, so the seven that remain were eight before the crank was
        // turned.
        Assert.Equal((7, 1), (Held(Coin), HundredRaffleDataMgr.Instance.m_Record.curRaffleNum));
    }
}
