/*
 * Plays the shop page in a simulated menu: chests, daily deals, gold, diamond packs, store credit
 * and the free box. Open enters the shop with extra items on the account, ScrollTo brings a card
 * under the finger, and Held reads a balance after checking that client and server agree on it.
 * Tests of slow or lost answers put a FlakyLine or an Outage between the two, act while the
 * client's knowledge is stale, then release the line and count what was paid. Tests about time
 * have to move both the server's clock and the client's, since each has its own unless a test ties
 * them together.
 */
using System.Numerics;
using Tovik.Runtime.Device;
using Tovik.Samples;
using Tovik.Server;
using Tovik.Tests.Game.Online;

namespace Tovik.Tests.Game.Buying;

/// <summary>The shop as a player meets it: by taps on its page, with the server's own answers.</summary>
public sealed class ShopPageTests
{
    private const int WhiteKey = 3, SKey = 10;

    private static UIMgr UI => UIMgr.Instance;

    private static Node Page => UIMenuBar.Instance!.PageOf(UIMenuBar.MenuType.Shop)!;

    /// <summary>
    /// Read from the server's account, so a piece that was only shown in a dialog does not count.
    /// </summary>
    private static List<int> Pieces => SampleAccount.Look(turn => turn.Of<Equipment>().pieces.ConvertAll(piece => piece.equipmentId));

    [Fact]
    public void What_has_gone_behind_the_awning_or_a_bar_takes_no_press()
    {
        using var game = Open(5);
        // The canvas has its origin in the middle, so half.Y is the top edge and -half.Y the
        // bottom one.
        var (scroll, half) = (Page.Find("scroll")!.Get<ScrollView>()!, game.World.Display.Canvas / 2);
        for (var value = 0f; value <= 1; value += 0.02f)
        {
            scroll.Value = value;
            game.Live(0.05f);
            // A grid of points every 40 units across, in four rows near the top edge and two near
            // the bottom. Whatever takes the press there must not belong to the scrolling content,
            // at any scroll position.
            for (var x = -half.X + 20; x < half.X; x += 40)
                foreach (var y in (ReadOnlySpan<float>)[half.Y - 10, half.Y - 80, half.Y - 160, half.Y - 240, 200 - half.Y, 10 - half.Y])
                    Assert.Null(game.World.Pointer.Top(new(x, y))?.Node.Up<ScrollView>());
        }
    }

    [Fact]
    public void Whoever_stops_the_rolling_shop_opens_no_chest_that_passes_under_his_finger()
    {
        using var game = Open(5, (1, 1000));
        var (scroll, button) = (Page.Find("scroll")!.Get<ScrollView>()!, Chest(BoxInfo.S).oneButton.Node);
        ScrollTo(game, button);
        // Dividing by Range turns 1400 units of distance into the scroll view's 0 to 1 scale,
        // which puts the chest's button that far from where ScrollTo left it.
        scroll.Value -= 1400 / scroll.Range;
        var at = new Vector2(button.Area!.Middle.X, 0);
        game.World.Input.Press(at - new Vector2(0, 300));
        // The finger moves 60 units a frame and lets go while moving, so the page keeps rolling.
        for (var way = 240; way >= 0; way -= 60)
        {
            game.Live(GameWorld.Frame);
            game.World.Input.Move(at - new Vector2(0, way));
        }
        game.World.Input.Release();
        game.Live(GameWorld.Frame);
        // The tap must fall while the chest's button is passing under the finger; at any other
        // moment the test would prove nothing.
        game.Until(() => game.World.Pointer.Top(at)?.Node.Up<Button>()?.Node == button, 1);
        game.Tap(at);
        game.Live(1);
        // The first tap stops the page and nothing more: 100 diamonds from the start and 1000
        // granted are still there. The second tap, on the resting page, opens the chest for 300.
        Assert.Equal((1100, false), (Held(1), UI.IsHaveDlgOrTip()));
        game.Tap(at);
        game.Until(() => UI.IsShowByDlg(UIDlgId.Chest));
        Assert.Equal(800, Held(1));
    }

    [Fact]
    public void The_first_silver_chest_is_free_and_the_next_costs_a_video()
    {
        using var game = Open(3);
        var button = Chest(BoxInfo.Silver).oneButton;
        Assert.Equal("Free", $"{button.priceText}");
        game.Tap(button.Node);
        game.Until(() => game.Sees("close"));
        var piece = Assert.Single(Pieces);
        Assert.Contains(LanguageMgr.GetMessageByTextId(ConfigAssetsMgr.Instance._itemConfig[piece].nameId), game.Words);
        // The free opening touches neither the 100 diamonds nor the white key the account begins
        // with.
        Assert.Equal((100, 1), (Held(1), Held(WhiteKey)));
        game.Tap("close");
        game.Live(1);
        Assert.Equal(PayBy.Video, button.Price.By);
        Assert.Contains("Rare within 9", game.Words);
    }

    [Theory]
    [InlineData(BoxInfo.Silver)]
    [InlineData(BoxInfo.S)]
    public void Whoever_goes_on_with_Enter_after_the_last_free_chest_or_his_last_key_pays_no_diamonds(int box)
    {
        using var game = Open(5, (1, 1000), (SKey, 1));
        ScrollTo(game, Chest(box).oneButton.Node);
        // A first command brings up the keyboard highlight, which LeadTo then moves to the chest.
        Press(Command.Next);
        game.World.Keys.LeadTo(Chest(box).oneButton.Node);
        // Twenty presses are far more than the free chest or the single key can cover, so the
        // later ones meet whatever the button asks for next.
        for (var i = 0; i < 20; i++)
            Press(Command.Confirm);
        Assert.NotEmpty(Pieces);
        // The account had 100 diamonds and was given 1000. More is allowed, less would mean that a
        // press paid with diamonds.
        Assert.True(Held(1) >= 1100);

        // A second between presses lets each one take effect before the next.
        void Press(Command command)
        {
            game.World.Input.Command = command;
            game.Live(1);
        }
    }

    [Fact]
    public void Whoever_has_bought_gold_and_then_watches_the_days_video_buys_no_more_gold_with_the_next_Enter()
    {
        using var game = Open(9, (1, 2000));
        var (gold, video) = (Page.Find("pack3")!, Page.Find("dailyVideo")!);
        ScrollTo(game, video);
        Press(Command.Next);
        // Two presses each: one to buy or watch, one to close what came of it. The highlight ends
        // on the video button, whose offer is then used up.
        foreach (var button in (Node[])[gold, video])
        {
            game.World.Keys.LeadTo(button);
            game.Live(0.5f);
            Press(Command.Confirm);
            Press(Command.Confirm);
        }
        var before = Held(1);
        // With the video spent, another press must not slip over to a button that costs diamonds
        // or opens the payment window.
        Press(Command.Confirm);
        Assert.Equal((before, false), (Held(1), game.Sees("pay")));

        // A video may start with the press, so the next step waits until none is playing.
        void Press(Command command)
        {
            game.World.Input.Command = command;
            game.Live(1);
            game.Until(() => VideoScreen.Playing == null);
            game.Live(1);
        }
    }

    [Fact]
    public void Ten_keys_bring_ten_pieces_one_by_one_or_all_at_once()
    {
        using var game = Open(5, (SKey, 12));
        var chest = Chest(BoxInfo.S);
        ScrollTo(game, chest.oneButton.Node);
        // The price shows keys held over keys needed.
        Assert.Equal(("12/1", "12/10"), ($"{chest.oneButton.priceText}", $"{chest.tenButton.priceText}"));
        game.Tap(chest.tenButton.Node);
        game.Until(() => UI.IsShowByDlg(UIDlgId.Chest));
        var dialog = UI.Node.Find<ChestDlg>()!.opening;
        for (var piece = 1; piece <= 3; piece++)
        {
            Assert.Equal($"{piece}/10", $"{dialog.progressText}");
            // The button to go on appears before it accepts a tap, hence the extra half second
            // below.
            game.Until(() => dialog.continueBtnGo.On);
            // A hasty tap leaves the piece where it is.
            game.Tap("goOn");
            Assert.Equal($"{piece}/10", $"{dialog.progressText}");
            game.Live(0.5f);
            game.Tap("goOn");
        }
        // Three pieces were seen one by one; the other seven come together, and the group then
        // holds ten.
        game.Tap("showAll");
        game.Live(2.5f);
        Assert.Equal((10, 10, 2), (dialog.groupTrans.Children.Count, Pieces.Count, Held(SKey)));
        game.Tap("close");
        game.Live(0.5f);
        Assert.Equal("2/1", $"{chest.oneButton.priceText}");
        // Ten openings bring 100 points, on the client as on the server.
        Assert.Equal((100, 100), (ShopDataMgr.Instance.boxScoreAccumulate, SampleAccount.Look(turn => turn.Of<Chests>().points)));
    }

    [Fact]
    public void A_fair_chest_stands_there_as_long_as_its_fair_lasts_and_takes_the_keys_of_its_row()
    {
        using var game = GameWorld.Menu(14, UIMenuBar.MenuType.Shop, turn =>
        {
            turn.Ledger.Grant(SKey, 1);
            // Twelve days back makes today the thirteenth day, on which the first fair chest
            // stands and the second does not.
            turn.Of<Schedule>().firstDays[7] = new(turn.Today.Date.AddDays(-12));
            turn.Of<Schedule>().Running(turn);
        });
        game.Live(1);
        var chest = Chest(BoxInfo.Fair);
        Assert.Equal((true, false), (chest.Node.On, Chest(BoxInfo.SecondFair).Node.On));
        // The announcement leads to its floor.
        game.Tap("goTo");
        game.Live(1);
        Assert.Contains("Featured super within 100", game.Words);
        game.Tap(chest.oneButton.Node);
        game.Until(() => UI.IsShowByDlg(UIDlgId.Chest));
        // The single key granted above has paid, so the fair chest takes the same keys as the S
        // chest.
        Assert.Equal((0, 1), (Held(SKey), Pieces.Count));
    }

    [Fact]
    public void Without_an_answer_nothing_is_paid_and_the_button_works_again()
    {
        using var game = Open(5, (SKey, 1));
        var chest = Chest(BoxInfo.S);
        ScrollTo(game, chest.oneButton.Node);
        // Outage and Tap find a button by its name, so this one gets a name of its own.
        chest.oneButton.Node.Name = "sOne";
        Outage.Refuses(game, "sOne");
        Assert.Equal((1, 0), (Held(SKey), Pieces.Count));
        game.Tap("sOne");
        game.Until(() => UI.IsShowByDlg(UIDlgId.Chest));
        Assert.Equal((0, 1), (Held(SKey), Pieces.Count));
    }

    [Theory]
    [InlineData("deal1")]
    [InlineData("deal2")]
    [InlineData("deal5")]
    [InlineData("pack2")]
    [InlineData("dailyVideo")]
    public void Whatever_is_sold_waits_for_its_server(string button)
    {
        using var game = Open(5, (1, 500), (2, 50_000));
        ScrollTo(game, Page.FindAll<Button>().Single(one => one.Node.Name == button).Node);
        // Both balances are compared because the buttons differ: some spend one currency, others
        // only give.
        var before = (Held(1), Held(2));
        Outage.Refuses(game, button);
        Assert.Equal(before, (Held(1), Held(2)));
        game.Tap(button);
        game.Live(1);
        // The same tap with the server answering must change at least one balance, which shows
        // that the refusal left the button usable.
        Assert.NotEqual(before, (Held(1), Held(2)));
    }

    [Fact]
    public void A_deal_costs_what_its_cell_says_and_is_stamped()
    {
        using var game = Open(9, (1, 2000), (2, 50_000));
        for (var place = 2; place <= 6; place++)
        {
            var card = Page.FindAll<UIShopDailyItem>().Single(deal => deal.positionId == place).Get<UIGood>()!;
            ScrollTo(game, card.Node);
            // The price is read before the purchase and may be in gold or diamonds, so the balance
            // is that of the price's own item.
            var (price, before) = (card.Good.Price, Held(card.Good.Price.Id));
            game.Tap(card.price.Node);
            game.Dismiss(UITipId.Award);
            Assert.Equal((before - price.Number, true), (Held(price.Id), card.soldGo!.On));
            // A stamped card is tapped again and must not charge a second time.
            game.Tap(card.price.Node);
            game.Live(0.6f);
            Assert.Equal(before - price.Number, Held(price.Id));
        }
    }

    [Fact]
    public void The_stamp_falls_when_the_player_looks_at_the_shelf_again()
    {
        using var game = Open(9, (2, 50_000));
        var card = Page.FindAll<UIShopDailyItem>().Single(deal => deal.positionId == 2).Get<UIGood>()!;
        ScrollTo(game, card.Node);
        game.Tap(card.price.Node);
        // The deal already counts as sold while the award still covers the shelf.
        game.Until(() => UI.IsShowByTip(UITipId.Award) && card.Good.IsSold);
        game.Live(1);
        // A scale of 0 keeps the stamp invisible until the award is dismissed; it then grows to 1
        // within 0.3 seconds.
        Assert.Equal(0, card.stampGo!.Scale.X);
        game.Dismiss(UITipId.Award);
        game.Live(0.3f);
        Assert.Equal(1, card.stampGo.Scale.X);
    }

    [Fact]
    public void A_chest_that_is_used_up_today_tells_when_it_is_free_again()
    {
        // The free opening is taken and two videos are used, which leaves the silver chest nothing
        // for today.
        using var game = GameWorld.Menu(5, UIMenuBar.MenuType.Shop, turn =>
            (turn.Of<Chests>().isFirstTaken, turn.Of<Chests>().records[BoxInfo.Silver]) = (true, new() { videos = 2 }));
        game.Live(1);
        // The same countdown must stand twice on the screen: over the daily deals and on the
        // silver chest.
        Assert.Equal(2, game.Words.Count(words => words == $"{Page.Get<UIShopPanel>()!.dailyCountDownText.Get<Text>()}"));
        Assert.True(Chest(BoxInfo.Silver).countDownGo!.On);
    }

    [Theory]
    [InlineData(2, "Not enough gold")]
    [InlineData(5, "Not enough diamonds")]
    public void What_is_too_dear_says_what_is_missing(int place, string words)
    {
        using var game = Open(30);
        var card = Page.FindAll<UIShopDailyItem>().Single(deal => deal.positionId == place).Get<UIGood>()!;
        ScrollTo(game, card.Node);
        // Nothing was granted in Open, so the price is out of reach: place 2 asks for gold, place
        // 5 for diamonds.
        game.Tap(card.price.Node);
        game.Live(0.3f);
        Assert.Contains(words, game.Words);
        Assert.False(card.Good.IsSold);
    }

    [Fact]
    public void At_midnight_six_new_deals_stand_there()
    {
        using var game = Open(9, (2, 50_000));
        var clock = SampleAccount.Server.Realm.Options.Clock;
        var deal = Page.FindAll<UIShopDailyItem>().Single(deal => deal.positionId == 2).Get<UIGood>()!;
        ScrollTo(game, deal.Node);
        game.Tap(deal.price.Node);
        game.Dismiss(UITipId.Award);
        Assert.True(deal.Good.IsSold);
        // The time until the deals change, measured once so that both clocks move by the same
        // span.
        var left = ShopDataMgr.Instance.refreshAt - Moments.Now;
        // The server goes one second past the change, so that it already has new deals when the
        // client asks.
        clock.Move(left + TimeSpan.FromSeconds(1));
        // The old function is kept in a local, because a lambda that called Clock.Utc itself would
        // call itself without end.
        var now = game.World.Clock.Utc;
        game.World.Clock.Utc = () => now() + left;
        game.Live(1);
        Assert.False(deal.Good.IsSold);
        // More than 23 hours to the next change shows that a new day's list has come, not just
        // that the stamp was removed.
        Assert.True(ShopDataMgr.Instance.refreshAt - Moments.Now > TimeSpan.FromHours(23));
    }

    [Fact]
    public void Until_the_new_deals_have_come_nobody_pays_for_another_than_he_sees()
    {
        using var game = Open(14, (2, 50_000));
        // One clock for both sides, so that moving the server's also brings the client into the
        // next day.
        game.World.Clock.Utc = () => game.Server.Clock.GetUtcNow().UtcDateTime;
        Loads.Instance.FetchAll(LoadTime.Start);
        var card = Page.FindAll<UIShopDailyItem>().Single(deal => deal.positionId == 2).Get<UIGood>()!;
        ScrollTo(game, card.Node);
        // The list of new deals is held back, which leaves yesterday's card on the screen.
        var (line, gold) = (new FlakyLine { Holds = Op.ShopDailyInfoList }, Held(2));
        // While an answer is held on purpose the game must not wait for answers; this is turned on
        // again after Release.
        game.WaitsForAnswers = false;
        game.Server.Clock.Move(TimeSpan.FromDays(1));
        game.Until(() => line.Heard(Op.ShopDailyInfoList).Count > 0);
        // The card still shows the old deal, while the server would sell the new one. The tap must
        // therefore send no purchase at all.
        game.Tap(card.price.Node);
        game.Live(0.5f);
        Assert.Empty(line.Heard(Op.BuyDailyGoods));

        line.Release();
        game.WaitsForAnswers = true;
        game.Live(1);
        UI.HideAllDlgAndTip();
        game.Live(1);
        // Read again after the new list has come; yesterday's price may differ.
        var price = card.Good.Price.Number;
        game.Tap(card.price.Node);
        game.Live(0.5f);
        Assert.Equal(gold - price, Held(2));
    }

    [Fact]
    public void The_keeper_talks_as_soon_as_his_last_offer_has_gone()
    {
        using var game = Open(3, (PayInfo.Token, 10_000));
        var speech = Page.Find<UIShopCounter>()!.speechGo;
        // The keeper is silent as long as the royal card is for sale; buying it with store credit
        // takes the last offer away.
        Assert.False(speech.On);
        game.Tap("royalCard");
        game.Notice();
        game.Tap("tokens");
        game.Until(() => speech.On);
    }

    [Fact]
    public void A_key_that_waits_for_its_chest_lights_the_tab()
    {
        using var game = GameWorld.Menu(5, has: turn =>
        {
            // Nothing else is to be had without diamonds.
            (turn.Of<Chests>().isFirstTaken, turn.Of<Chests>().records[BoxInfo.Silver], turn.Of<Chests>().records[BoxInfo.Gold]) = (true, new() { videos = 2 }, new() { videos = 1 });
            // The day's deals are listed first, so that the mark on deals[0] falls on today's
            // list.
            turn.Of<DailyShop>().List(turn);
            turn.Of<DailyShop>().deals[0].taken = turn.Of<GoldPacks>().taken = 100;
            // Takes away the one white key the account begins with; the test gives it back later
            // and expects the light.
            turn.Ledger.Pay(WhiteKey, 1);
        });
        Assert.False(Markers.Instance.IsLit(Marker.Shop));
        SampleAccount.Give((WhiteKey, 1));
        game.Live(0.1f);
        Assert.True(Markers.Instance.IsLit(Marker.Shop));
    }

    [Fact]
    public void A_diamond_pack_counts_double_once()
    {
        using var game = Open(2);
        var card = Page.FindAll<UIShopDiamondItem>().Single(pack => pack.payId == 102).Get<UIGood>()!;
        ScrollTo(game, card.Node);
        // The first purchase brings 450 and a bonus of 450, the second the plain 450.
        foreach (var (bonus, diamonds) in (ReadOnlySpan<(int, int)>)[(450, 900), (0, 450)])
        {
            var before = Held(1);
            Assert.Equal(bonus, card.Good.Bonus);
            game.Tap(card.price.Node);
            game.Pay();
            // The diamonds arrive some time after the payment; Held would fail if it were asked
            // while client and server still differ.
            game.Until(() => CurrencyMgr.Instance.GetTokensById(1) > before);
            Assert.Equal(before + diamonds, Held(1));
            game.Live(3);
        }
    }

    /// <summary>
    /// The pack costs $ 4.99, or 499 of credit: 499 is just enough, 498 falls one short and leads
    /// to ordinary payment.
    /// </summary>
    [Theory]
    [InlineData(499, "tokens")]
    [InlineData(498, "pay")]
    public void Store_credit_is_offered_as_soon_as_it_is_enough(int credit, string button)
    {
        using var game = Open(2, (PayInfo.Token, credit));
        var card = Page.FindAll<UIShopDiamondItem>().Single(pack => pack.payId == 102).Get<UIGood>()!;
        ScrollTo(game, card.Node);
        Assert.Contains("$ 4.99", game.Words);
        game.Tap(card.price.Node);
        game.Live(0.5f);
        Assert.Equal((button == "tokens", button == "pay"), (game.Sees("tokens"), game.Sees("pay")));
        Assert.Equal(button == "tokens", game.Words.Contains("499"));
    }

    /// <param name="late">What has not come yet when he presses again; null where the first answer was lost.</param>
    [Theory]
    [InlineData(Op.BuyGoldGoods)]
    [InlineData(Op.GoldDataList)]
    [InlineData(null)]
    public void A_second_press_brings_the_free_gold_no_second_time(Op? late)
    {
        using var game = Open(5, (1, 500));
        var card = Page.FindAll<UIShopGoldItem>().Single(pack => pack.payId == 1).Get<UIGood>()!;
        ScrollTo(game, card.Node);
        // Three ways to be late: the answer to the purchase is held, the refreshed list of packs
        // is held, or the first answer is lost altogether.
        var (line, diamonds, gold) = (new FlakyLine { Holds = late, LosesNext = late == null }, Held(1), Held(2));
        game.WaitsForAnswers = late == null;
        game.Tap("pack1");
        // Here the purchase itself has been answered and the gold has arrived; the card alone
        // still believes that the pack is free.
        if (late == Op.GoldDataList)
            game.Until(() => CurrencyMgr.Instance.GetTokensById(2) > gold);
        // A button that was just pressed rests.
        game.Live(0.6f);
        // After a lost answer the connection has to recover before the second press.
        if (late == null)
            Outage.Settle(game);
        game.Tap("pack1");
        game.Live(0.3f);
        line.Release();
        game.WaitsForAnswers = true;
        game.Live(1);
        // However the answers came, the gold is added once, no diamonds are spent, and the next
        // pack costs a video.
        Assert.Equal((diamonds, gold + card.Good.Item!.number), (Held(1), Held(2)));
        Assert.Equal((1, PayBy.Video), (line.Heard(Op.BuyGoldGoods).Count, card.Good.Price.By));
    }

    [Fact]
    public void A_chest_that_still_says_free_takes_no_diamonds()
    {
        using var game = Open(3, (1, 500));
        // Without the new ChestList the button keeps saying "Free" although the free opening is
        // gone.
        var (button, diamonds, line) = (Chest(BoxInfo.Silver).oneButton, Held(1), new FlakyLine { Holds = Op.ChestList });
        game.WaitsForAnswers = false;
        game.Tap(button.Node);
        game.Until(() => game.Sees("close"));
        game.Tap("close");
        game.Live(1);
        Assert.Equal("Free", $"{button.priceText}");
        game.Tap(button.Node);
        game.Live(0.3f);
        line.Release();
        game.WaitsForAnswers = true;
        game.Live(1);
        // The stale button must send no second OpenChest; once the list arrives it asks for a
        // video.
        Assert.Equal((diamonds, 1, PayBy.Video), (Held(1), line.Heard(Op.OpenChest).Count, button.Price.By));
    }

    [Fact]
    public void The_signs_of_the_top_bar_lead_to_gold_and_diamonds()
    {
        using var game = GameWorld.Menu(5);
        game.Tap("diamondGo");
        game.Live(1);
        Assert.True(game.Sees("pack1") && game.Sees("pack101") && game.Sees("pack106"));
    }

    [Fact]
    public void The_free_box_is_ready_after_five_minutes()
    {
        using var game = GameWorld.Menu(5);
        var box = UIMenuBar.Instance!.PageOf(UIMenuBar.MenuType.Level)!.Find<UIFreeBoxShow>()!;
        game.Tap(box.faceGo);
        game.Live(0.6f);
        Assert.Contains("Not ready yet. Please wait a little", game.Words);
        // Whatever is won meanwhile has it look again.
        MainWindow.Instance!.RefreshRedPoint();
        game.Live(GameWorld.Frame);
        Assert.Equal(0, box.fillImage.fill, 0.01f);
        // Both clocks go five minutes ahead; the old function is kept so that the new one can
        // build on it.
        var now = game.World.Clock.Utc;
        SampleAccount.Server.Realm.Options.Clock.Move(TimeSpan.FromMinutes(5));
        game.World.Clock.Utc = () => now().AddMinutes(5);
        game.Until(() => box.shineGo.On);
        game.Tap(box.faceGo);
        game.Dismiss(UITipId.Award);
        Assert.False(box.shineGo.On);
        // The next box takes 900 seconds, fifteen minutes instead of the first five.
        Assert.Equal(900, OfflineDataMgr.Instance.curBoxMaxSeconds);
    }

    [Fact]
    public void The_odds_of_a_draw_stand_from_the_highest_quality_down()
    {
        using var game = GameWorld.Menu(5);
        // The tip is shown twice without closing, first with two rates and a regular item, then
        // with other rates and none. The rows checked below must come from the second message,
        // with nothing left over from the first.
        foreach (var (rates, regular) in (ReadOnlySpan<(List<string>, int)>)[(["50", "50"], 1), (["0", "0", "20", "5"], 0)])
        {
            UI.ShowTip(UITipId.ProbalityShow, new ProbalityShowMes(BoxInfo.Gold, rates, [.. Enumerable.Repeat(new PropItem { itemId = 1, number = 60 }, regular)]));
            game.Live(0.5f);
        }
        var rows = UI.Node.Find<ProbalityShowTip>()!.groupTrans.Children.Select(row => row.Get<UIProbalityShowItem>()!).ToList();
        // The rates come in rising quality, so "20" is Rare and "5" is Epic. The rows turn that
        // order round and leave out the two zeros.
        Assert.Equal(["5%", "20%"], rows.Select(row => $"{row.rateText}"));
        Assert.Equal(["Epic", "Rare"], rows.Select(row => $"{row.titleText}"));
    }

    private static GameWorld Open(int stage, params (int Id, int Number)[] has)
    {
        // The grants come on top of what a new account has: with 1000 diamonds granted it holds
        // 1100.
        var game = GameWorld.Menu(stage, UIMenuBar.MenuType.Shop, turn =>
        {
            foreach (var (id, number) in has)
                turn.Ledger.Grant(id, number);
        });
        game.Live(1);
        return game;
    }

    private static int Held(int itemId)
    {
        var held = CurrencyMgr.Instance.GetTokensById(itemId);
        // Each reading also checks that the client's number matches the server's ledger, so it
        // must be taken when no answer is outstanding.
        Assert.Equal(SampleAccount.Look(turn => turn.Ledger.Held(itemId)), held);
        return held;
    }

    private static UIShopChestItem Chest(int box) => Page.FindAll<UIShopChestItem>().First(chest => chest.boxId == box);

    /// <summary>
    /// Has to come before a tap on a card, as parts outside the visible area take no press. The
    /// short run afterwards lets the page settle.
    /// </summary>
    private static void ScrollTo(GameWorld game, Node section)
    {
        Page.Get<UIShopPanel>()!.SetGroupAncheored(section);
        game.Live(0.2f);
    }
}
