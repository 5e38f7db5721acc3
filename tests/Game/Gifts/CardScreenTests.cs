/*
 * Buys and claims the monthly cards through the screens that offer them and follows their effects:
 * daily diamonds, longer cards, videos without waiting and the faster run. Most steps go through
 * Buy, which taps, pays and waits for the button to vanish. Balances are compared between the
 * game, read by Held, and the server's ledger, read by SampleAccount, since both book a reward on
 * their own.
 */
using Tovik.Samples;
using Tovik.Server;
using Tovik.Tests.Game.Online;

namespace Tovik.Tests.Game.Gifts;

/// <summary>The cards as a player meets them: on their page, on the shop's counter, and in a run that wants to be faster.</summary>
public sealed class CardScreenTests
{
    private static UIMgr UI => UIMgr.Instance;

    [Fact]
    public void A_card_is_bought_claimed_and_still_there_after_a_new_login()
    {
        using var game = GameWorld.Menu(5);
        MainWindow.Instance!.ShowPanel(MenuPanel.MonthCard);
        game.Live(0.5f);
        Assert.True(ShopDataMgr.Instance.CheckMonthCardRedPoint());
        Buy(game, "buyCard203");
        Assert.Equal(400, Held(1));
        Assert.False(game.Sees("buyCard203"));

        // A refused claim must neither pay nor use up the button, which is tapped again right
        // after.
        Outage.Refuses(game, "claimCard203");
        Assert.Equal(400, Held(1));
        game.Tap("claimCard203");
        game.Live(1);
        // The day's claim adds 60 to the 400 left by the purchase, in the game and in the ledger
        // alike.
        Assert.Equal((460, 460), (Held(1), SampleAccount.Look(turn => turn.Ledger.Held(1))));
        Assert.False(game.Sees("claimCard203"));

        LoadingDataMgr.Instance.LogInAgain();
        game.Live(1);
        // The pattern "is var card" matches whatever comes and only gives the record a name, so
        // the default branch is not taken.
        Assert.Equal((true, 30, true), ShopDataMgr.Instance.GetMonthCardRecord(203) is var card ? (card.isBuyMonthCard, card.dayCardNum, card.isGetTodayMonthCardAward) : default);
        Assert.Contains("30 days left", game.Words);
    }

    [Fact]
    public void The_royal_card_lengthens_the_week_card_here_as_there_and_leaves_the_shop()
    {
        // The account starts with card 208 already given out, so that the royal card has something
        // to lengthen.
        using var game = GameWorld.Menu(5, UIMenuBar.MenuType.Shop, turn => turn.Of<Cards>().GiveOut(turn, turn.Tables._payConfig[208], []));
        game.Live(0.5f);
        Buy(game, "royalCard");
        Assert.False(game.Sees("royalCard"));
        // The royal card 204 brings 30 days and adds the same 30 to the 7 of card 208: 7 + 30 =
        // 37.
        Assert.Equal((37, 30), (ShopDataMgr.Instance.GetMonthCardRecord(208).dayCardNum, ShopDataMgr.Instance.GetMonthCardRecord(204).dayCardNum));
        Assert.Equal(37, SampleAccount.Look(turn => turn.Of<Cards>().Tell(turn).daysWeekCard));
        // From now on a video costs no time.
        var isEarned = false;
        WindowNodeControl.Instance!.ShowAd(AdLocation.Revive, () => isEarned = true);
        // No game time passes between the call and this check, so the reward must come within
        // ShowAd itself.
        Assert.True(isEarned);
    }

    [Fact]
    public void The_speed_button_leads_to_the_cards_and_switches_once_one_is_bought()
    {
        using var game = GameWorld.Menu(3);
        UI.ChangeWindow(UIWindowID.Playing);
        // The run is only pretended by window and flag; the speed button needs no real stage.
        GameManager.Instance.IsPlaying = true;
        game.Live(0.2f);
        PlayWindow.Instance!.Btn_OnSpeedChangeClick();
        game.Live(0.5f);
        // Without a card the button opens the offer and halts the run: not playing, time scale 0.
        Assert.Equal((true, false, 0f), (UI.IsShowByTip(UITipId.HighMonthCard), GameManager.Instance.IsPlaying, GameTime.Scale));
        Buy(game, "buyCard203");
        game.Until(() => !UI.IsShowByTip(UITipId.HighMonthCard));
        // Closing the offer resumes at normal speed; it takes a second press to go faster.
        Assert.Equal((true, 1f), (GameManager.Instance.IsPlaying, GameTime.Scale));
        PlayWindow.Instance.Btn_OnSpeedChangeClick();
        Assert.Equal(ConfigAssetsMgr.Instance.GetCommonParam().accelerateTimes, GameTime.Scale);
        GameManager.Instance.IsPlaying = false;
    }

    [Fact]
    public void A_card_that_was_paid_before_the_game_was_closed_is_there_at_the_next_start()
    {
        using var game = GameWorld.Menu(5, has: turn => turn.Of<Orders>().open.Add(new() { id = "paid", payId = 203, isPaid = true }));
        game.Until(() => ShopDataMgr.Instance.GetMonthCardRecord(203).isBuyMonthCard);
        WindowNodeControl.Instance!.RepairOrder();
        game.Live(1);
        // The card was there before RepairOrder ran. A balance of 400, the same as after a single
        // purchase, shows that the order was not booked twice.
        Assert.Equal((400, 400), (Held(1), SampleAccount.Look(turn => turn.Ledger.Held(1))));
        MainWindow.Instance!.ShowPanel(MenuPanel.MonthCard);
        game.Live(0.5f);
        Assert.True(game.Sees("claimCard203"));
    }

    private static int Held(int id) => ProbabilityDropMgr.Held(id);

    private static void Buy(GameWorld game, string button)
    {
        game.Tap(button);
        game.Pay();
        // Waits for the button to go, so this suits only offers that disappear once they are
        // bought.
        game.Until(() => !game.Sees(button));
    }
}
