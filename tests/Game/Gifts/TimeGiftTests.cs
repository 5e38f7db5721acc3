/*
 * Tests the gifts that open on an occasion and stay for a limited time: when OpensTimeGift says
 * yes, how long an offer lasts and what ends it. Each kind has one record, whose curGiftId is 0
 * while nothing is on offer. The dialogs and the shared button read these records, so most tests
 * set up the state through ShopDataMgr and then look at the screen. Follow joins the game's clock
 * to the server's where time has to pass.
 */
namespace Tovik.Tests.Game.Gifts;

public sealed class TimeGiftTests
{
    /// <summary>
    /// The kind is the first argument of OpensTimeGift and also the number in a button's name, as
    /// in timeGift2 for Pieces.
    /// </summary>
    private const int Defeats = 1;
    private const int Pieces = 2;
    private const int Levels = 3;
    private const int Heroes = 4;

    private static ShopDataMgr Shop => ShopDataMgr.Instance;

    [Fact]
    public void After_two_defeats_a_gift_opens_and_after_its_purchase_the_next_takes_three()
    {
        using var game = GameWorld.Menu(3, has: turn => turn.Ledger.Grant(PayInfo.Token, 1000));
        Follow(game);
        // The first defeat only counts, the second opens the gift, and the third finds it already
        // running.
        Assert.Equal([false, true, false], Enumerable.Range(0, 3).Select(_ => Shop.OpensTimeGift(Defeats, 0)));
        UIMgr.Instance.ShowDlg(UIDlgId.TimeGift, Defeats);
        game.Live(0.5f);
        Assert.Contains("02:00:00", game.Words);
        game.Tap("buyTimed");
        game.Live(0.6f);
        game.Tap("tokens");
        game.Dismiss(UITipId.Award);

        Assert.Equal((false, 0), (UIMgr.Instance.IsShowByDlg(UIDlgId.TimeGift), Shop.GetTimeGiftRecord(Defeats).curGiftId));
        Assert.Equal([false, false], Enumerable.Range(0, 2).Select(_ => Shop.OpensTimeGift(Defeats, 0)));
        // A call with 1 breaks the series. Without it the two defeats before would count, and the
        // next one would already be the third.
        Shop.OpensTimeGift(Defeats, 1);
        Assert.Equal([false, false, true], Enumerable.Range(0, 3).Select(_ => Shop.OpensTimeGift(Defeats, 0)));
        Assert.Equal(2202, Shop.GetTimeGiftRecord(Defeats).curGiftId);
    }

    [Fact]
    public void Late_money_takes_away_only_its_own_gift()
    {
        using var game = GameWorld.Menu(3);
        // Two defeats are needed to open the gift whose id is read below.
        Shop.OpensTimeGift(Defeats, 0);
        Shop.OpensTimeGift(Defeats, 0);
        var running = Shop.GetTimeGiftRecord(Defeats).curGiftId;

        ((IBuyer)Shop).Bought(ConfigAssetsMgr.Instance._payConfig[running + 1], new("late", []));
        // A payment for the neighbouring id must not end the offer that is running.
        Assert.Equal(running, Shop.GetTimeGiftRecord(Defeats).curGiftId);
        ((IBuyer)Shop).Bought(ConfigAssetsMgr.Instance._payConfig[running], new("own", []));
        Assert.Equal(0, Shop.GetTimeGiftRecord(Defeats).curGiftId);
    }

    [Fact]
    public void What_is_on_offer_outlasts_a_restart_and_unfolds_with_its_true_time()
    {
        // Storage and server are shared by both worlds: one keeps the offers, the other the time
        // that passes between them.
        var storage = new Tovik.Runtime.Device.Storage();
        using var server = Server.TestServer.InMemory(tables: ConfigAssetsMgr.BuiltIn);
        using (var game = GameWorld.Menu(5, server: server, storage: storage))
        {
            Follow(game);
            Assert.True(Shop.OpensTimeGift(Pieces, 1010104));
            Shop.OpensTimeGift(Defeats, 0);
            Assert.True(Shop.OpensTimeGift(Defeats, 0));
            // Writes the offers to the storage, from which the second world has to read them.
            AppData.OnQuitSave();
        }
        server.Clock.Move(TimeSpan.FromHours(1));

        using (var game = GameWorld.Menu(5, server: server, storage: storage))
        {
            Follow(game);
            EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
            game.Live(0.5f);
            game.Tap("TimeGift_TotalButton");
            game.Live(0.5f);
            // After an hour away, the gift of 24 hours has 23 left and the one of two hours has
            // one.
            Assert.Contains("23:00:00", game.Words);
            Assert.Contains("01:00:00", game.Words);
            server.Clock.Move(TimeSpan.FromHours(2));
            game.Live(0.5f);
            // Three hours in all end the two-hour gift of the defeats, while the one for pieces
            // goes on.
            Assert.Equal((false, true), (game.Sees("timeGift1"), game.Sees("timeGift2")));
            game.Tap("timeGift2");
            game.Live(0.5f);
            Assert.True(UIMgr.Instance.IsShowByDlg(UIDlgId.TimeGift));
        }
    }

    [Fact]
    public void A_hero_who_comes_while_another_gift_runs_is_never_offered()
    {
        using var game = GameWorld.Menu(3);
        Assert.Equal((true, false), (Shop.OpensTimeGift(Heroes, 402), Shop.OpensTimeGift(Heroes, 403)));
        Shop.FinishTimeGiftRecord(Heroes);
        // Hero 403 came while 402 was on offer and is refused even now that the place is free.
        // Hero 404 is new and opens a gift.
        Assert.Equal((false, true), (Shop.OpensTimeGift(Heroes, 403), Shop.OpensTimeGift(Heroes, 404)));
        Assert.Equal((false, true), (Shop.OpensTimeGift(Levels, 6), Shop.OpensTimeGift(Levels, 5)));
    }

    [Fact]
    public void A_gift_that_has_run_out_closes_at_once_and_lets_the_next_popup_come()
    {
        using var game = GameWorld.Menu(3);
        var next = 0;
        WindowNodeControl.Instance!.ActionEnqueue(() => next++);
        // No gift of this kind is open, so the dialog has nothing to offer and must let the queued
        // action run, exactly once.
        UIMgr.Instance.ShowDlg(UIDlgId.TimeGift, Levels);
        game.Live(0.5f);
        Assert.Equal((false, 1), (UIMgr.Instance.IsShowByDlg(UIDlgId.TimeGift), next));
    }

    [Fact]
    public void A_new_one_marks_its_button_until_somebody_looks()
    {
        using var game = GameWorld.Menu(5);
        Assert.True(Shop.OpensTimeGift(Levels, 10));
        game.Live(0.5f);
        Assert.True(Markers.Instance.IsLit(Marker.TimeGift));
        game.Tap("TimeGift_TotalButton");
        game.Live(0.5f);
        // Opening the list is enough to put the marker out; the gift itself need not be touched.
        Assert.Equal((true, false), (game.Sees("timeGift3"), Markers.Instance.IsLit(Marker.TimeGift)));
    }

    [Fact]
    public void What_flies_away_takes_its_dialog_and_its_button_with_it()
    {
        using var game = GameWorld.Menu(5);
        Follow(game);
        Assert.True(Shop.OpensTimeGift(Levels, 10));
        game.Until(() => game.Sees("TimeGift_TotalButton"));
        UIMgr.Instance.ShowDlg(UIDlgId.TimeGift, Levels);
        game.Live(0.5f);
        Assert.Contains("24:00:00", game.Words);
        // One hour beyond the 24 makes sure that the offer is over for both game and server.
        game.Server.Clock.Move(TimeSpan.FromHours(25));
        game.Live(1);
        Assert.Equal((false, false), (UIMgr.Instance.IsShowByDlg(UIDlgId.TimeGift), game.Sees("TimeGift_TotalButton")));
    }

    /// <summary>
    /// Without this, moving the server's clock would leave the game's own countdown where it was.
    /// </summary>
    private static void Follow(GameWorld game) => game.World.Clock.Utc = () => game.Server.Clock.GetUtcNow().UtcDateTime;
}
