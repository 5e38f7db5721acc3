/*
 * Takes gifts of several kinds by tapping through their dialogs: daily and weekly ones, the first
 * purchase, the packs for new players and the chapters. Open prepares a rich account and ties the
 * game's clock to the server's, so moving the server's clock moves both. Pay presses a button and
 * hands over to Credit, which settles the price in tokens. Agree then compares the balances of
 * game and server, as each books a gift for itself.
 */
using Tovik.Samples;
using Tovik.Server;

namespace Tovik.Tests.Game.Gifts;

/// <summary>Gifts as a player meets them: by taps, with the server's own answers.</summary>
public sealed class GiftScreenTests
{
    private static UIMgr UI => UIMgr.Instance;

    private static ShopDataMgr Shop => ShopDataMgr.Instance;

    [Fact]
    public void The_gift_shop_gives_sells_and_rewards_a_day_with_a_purchase()
    {
        using var game = Open(7);
        game.Tap("NormalGiftButton");
        game.Live(0.5f);
        // This gift has no price, so the award follows the tap directly; gift3 has to go through
        // Pay.
        game.Tap("gift1");
        game.Dismiss(UITipId.Award);
        Assert.False(game.Sees("gift1"));
        Pay(game, "gift3");
        game.Dismiss(UITipId.Award);
        // One purchase makes this a day with a purchase, which is what opens the first chest
        // below.
        Assert.Equal((false, 1), (game.Sees("gift3"), Shop.GetGiftRechargeDays()));
        game.Tap(UI.Node.Parent!.Find<UINormalGiftPanel>()!.milestones.chestList[0].Node);
        game.Dismiss(UITipId.Award);
        // The server has noted both gifts, 1001 and 1003, and the first chest as present 1.
        Assert.Equal("1001 1003 / 1", SampleAccount.Look(turn => $"{string.Join(' ', turn.Of<GiftPages>().taken)} / {string.Join(' ', turn.Of<GiftPages>().presents)}"));

        // The week has gifts of its own, and the next day brings back those of the day.
        game.Tap("giftPage2");
        Assert.True(game.Sees("gift1"));
        // One day on the server's clock is a day in the game as well, through the link made in
        // Open.
        game.Server.Clock.Move(TimeSpan.FromDays(1));
        game.Live(1);
        game.Tap("giftPage1");
        Assert.True(game.Sees("gift1") && game.Sees("gift3"));
        Agree();
    }

    [Fact]
    public void The_first_purchase_brings_a_hero_who_is_claimed_once()
    {
        using var game = Open(4);
        game.Tap("FirstGiftButton");
        game.Live(0.5f);
        game.Tap("toShop");
        game.Live(0.5f);
        Assert.Equal(UIMenuBar.MenuType.Shop, UIMenuBar.Instance!.curMenuType);
        // The purchase is started directly and not by a tap on the counter; any purchase will do
        // to earn the hero.
        WindowNodeControl.Instance!.Buy(101, "Test", _ => { });
        Credit(game);
        game.Tap("LevelTab");
        game.Live(0.5f);
        game.Tap("FirstGiftButton");
        game.Live(0.5f);
        game.Tap("claimFirst");
        game.Until(() => UI.IsShowByTip(UITipId.Award));
        // State 2 in the game goes together with isTaken on the server. Both must change, or the
        // button could return at the next login.
        Assert.Equal((2, true), (Shop.firstRechargeState, SampleAccount.Look(turn => turn.Of<FirstPurchase>().isTaken)));
        UI.HideAllDlgAndTip();
        game.Live(0.5f);
        Assert.False(game.Sees("FirstGiftButton"));
        Agree();
    }

    [Fact]
    public void Both_packs_cost_less_and_open_a_day_at_once()
    {
        using var game = Open(4);
        game.Tap("NewDaysGiftButton");
        game.Live(0.5f);
        game.Tap("allPayBtnGo");
        Credit(game);
        // The one button buys both packs, 1401 and 1402, so no button for a single pack may be
        // left.
        Assert.Equal((true, true, false), (Shop.CheckNewGiftBuy(1401), Shop.CheckNewGiftBuy(1402), game.Sees("buyPack")));
        game.Tap("claimDay1");
        game.Dismiss(UITipId.Award);
        Assert.False(game.Sees("claimDay2"));
        // Each pack counts its own days: day 1 is claimed once for the first pack and again here
        // for the second.
        game.Tap("pack2");
        game.Tap("claimDay1");
        game.Dismiss(UITipId.Award);

        game.Server.Clock.Move(TimeSpan.FromDays(4));
        // The loads are fetched again after the jump, so that the dialog works with the new day's
        // state.
        Loads.Instance.FetchAll(LoadTime.Start);
        game.Live(1);
        game.Tap("claimDay2");
        game.Dismiss(UITipId.Award);
        // The sale is over and its countdown gone, yet the bought pack goes on: two of its days
        // are claimed.
        Assert.Equal((false, 2), (game.Sees("timeGo"), SampleAccount.Look(turn => turn.Of<WelcomePacks>().packs[1402].claimed)));
        Agree();
    }

    [Fact]
    public void Packs_that_nobody_has_bought_go_with_the_end_of_their_sale()
    {
        using var game = Open(4);
        game.Tap("NewDaysGiftButton");
        game.Live(0.5f);
        game.Server.Clock.Move(TimeSpan.FromDays(4));
        game.Live(1);
        // The same four days that leave bought packs usable remove both dialog and button when
        // nothing was bought.
        Assert.Equal((false, false), (UI.IsShowByDlg(UIDlgId.NewDaysGift), game.Sees("NewDaysGiftButton")));
    }

    [Fact]
    public void The_dialog_of_the_chapters_closes_with_its_last_gift()
    {
        using var game = Open(7);
        UI.ShowDlg(UIDlgId.ChapterGift);
        game.Live(0.6f);
        Assert.True(game.Sees("chapterBack"));
        // The last item is bought first. That leaves gift 1301 alone, and with a single gift there
        // is nothing to page back to.
        game.Tap(UI.Node.FindAll<UIChapterGiftItem>()[^1].priceText.Node);
        Credit(game);
        game.Dismiss(UITipId.Award);
        Assert.Equal((true, false, 1301), (UI.IsShowByDlg(UIDlgId.ChapterGift), game.Sees("chapterBack"), UI.Node.Find<UIChapterGiftItem>()!.m_Info.id));
        Pay(game, "buyChapter");
        game.Dismiss(UITipId.Award);
        // With the last gift sold the dialog has nothing to show and must close by itself.
        Assert.False(UI.IsShowByDlg(UIDlgId.ChapterGift));
        Agree();
    }

    [Fact]
    public void Without_a_server_nothing_changes_and_each_press_works_again()
    {
        using var game = Open(7);
        game.Tap("NormalGiftButton");
        game.Live(0.5f);
        // Cuts the network only after the panel is open, so it is the press that fails and not the
        // loading.
        Http.Use(new NoNetwork());
        game.Tap("gift1");
        game.Live(1);
        Assert.True(game.Sees("gift1"));
        // The server's handler is put back before the second press, which must then succeed
        // without reopening the panel.
        Http.Use(game.Server.Server.Desk.Handler());
        game.Live(3);
        game.Expect($"/{(int)Op.BuyNormalGiftByVedioOrFree}", $"/{(int)Op.UpdatePing}");
        UI.HideAllDlgAndTip();
        game.Tap("gift1");
        game.Dismiss(UITipId.Award);
        Assert.False(game.Sees("gift1"));
    }

    private static GameWorld Open(int stage)
    {
        var game = GameWorld.Menu(stage, has: turn => turn.Ledger.Grant(PayInfo.Token, 100_000));
        // The clocks are joined before anything is fetched, so that times from the server are
        // measured against the server's own clock.
        game.World.Clock.Utc = () => game.Server.Clock.GetUtcNow().UtcDateTime;
        Loads.Instance.FetchAll(LoadTime.Start);
        game.Live(0.5f);
        return game;
    }

    private static void Pay(GameWorld game, string button)
    {
        game.Tap(button);
        Credit(game);
    }

    private static void Credit(GameWorld game)
    {
        // The choice of payment takes a while to appear. It gets a further 0.6 seconds before the
        // tap, and the booking one second after it.
        game.Until(() => game.Sees("tokens"));
        game.Live(0.6f);
        game.Tap("tokens");
        game.Live(1);
    }

    /// <summary>The game has booked what the server has.</summary>
    private static void Agree() => Assert.All([1, 2, 3, 5, 10, PayInfo.Token], id => Assert.Equal(SampleAccount.Look(turn => turn.Ledger.Held(id)), CurrencyMgr.Instance.GetTokensById(id)));
}
