/*
 * Tests the lucky wheel from the payment to the prize, including a spin that was paid for but
 * never answered. Open puts the account on a day when the wheel runs and shows the dialog; Buy
 * pays for one spin with tokens. Prizes are read from the server's ledger and compared with the
 * client's counter. Where a test edits the account directly, it must fetch the list again before
 * the client knows.
 */
using Tovik.Samples;
using Tovik.Server;
using Tovik.Tests.Game.Online;

namespace Tovik.Tests.Game.Draws;

public sealed class LuckyWheelScreenTests
{
    private static int Diamonds => SampleAccount.Look(turn => turn.Ledger.Held(1));

    /// <summary>The wheel is open by the server's date, which is not that of the game, and there is credit for it.</summary>
    private static GameWorld Open()
    {
        var game = GameWorld.Menu(8, has: turn =>
        {
            turn.Of<Schedule>().firstDays[7] = new(turn.Today.Date.AddDays(-8));
            turn.Ledger.Grant(PayInfo.Token, 99);
        });
        // Fetched once more before the dialog is shown, so that it opens on the wheel's current
        // state.
        Loads.Instance.Fetch(Op.GetLuckyTurntableData);
        game.Live(0.2f);
        Show(game);
        return game;
    }

    private static void Show(GameWorld game)
    {
        UIMgr.Instance.ShowDlg(UIDlgId.LuckyTurntableDlg);
        game.Live(0.3f);
    }

    private static void Buy(GameWorld game)
    {
        game.Tap("btn3");
        game.Until(() => UIMgr.Instance.IsShowByTip(UITipId.TokensBuy));
        WindowNodeControl.Instance!.NewCreateOrder(PayWith.Tokens);
        // The count of 1 means that the spin is paid for, not that it has run: it is also reached
        // when the answer to the spin is blocked.
        game.Until(() => LuckyTurntableDataMgr.Instance.turntableData.currentPickedTimes == 1);
        UIMgr.Instance.HideTip(UITipId.TokensBuy);
        game.Live(0.3f);
    }

    /// <summary>The one that stands highest.</summary>
    private static TurntableItem UnderPointer() => UIMgr.Instance.Node.FindAll<TurntableItem>().MaxBy(slot => slot.iconImage.Node.Area!.Place.Y)!;

    [Fact]
    public void A_bought_spin_stops_at_what_it_pays_and_cannot_be_left_before()
    {
        using var game = Open();
        var before = Diamonds;
        Buy(game);

        // Closing has no effect while the wheel turns. It is tried first, and the dialog must
        // still be there a second later.
        game.Tap("close");
        game.Live(1);
        Assert.True(UIMgr.Instance.IsShowByDlg(UIDlgId.LuckyTurntableDlg));
        game.Until(() => game.Sees("tabAwardTip"), 15);

        var multiple = LuckyTurntableDataMgr.Instance.turntableData.multiple;
        // The slot that came to rest on top must carry the multiple that the server drew.
        Assert.Equal(multiple, UnderPointer().multiple);
        // The spin was paid with tokens, so diamonds only rise, by 60 times the multiple: a
        // multiple of 5 would add 300.
        Assert.Equal((before + 60 * multiple, before + 60 * multiple), (Diamonds, CurrencyMgr.Instance.GetTokensById(1)));
    }

    [Fact]
    public void The_spin_that_VIP_adds_calls_as_soon_as_the_level_is_reached()
    {
        using var game = Open();
        // The day's purchase is used up, so nothing calls the player until the VIP level adds a
        // spin.
        game.Server.Edit(SampleAccount.Name, turn => turn.Of<LuckyWheel>().bought = 1);
        Loads.Instance.Fetch(Op.GetLuckyTurntableData);
        game.Live(0.2f);
        Assert.False(LuckyTurntableDataMgr.Instance.IsCheckRedPoint());

        game.Server.Edit(SampleAccount.Name, turn => turn.Of<Tovik.Server.Vip>().points = turn.Tables.vipLevelConfig[3].f_exp);
        // Only the VIP data is fetched, not the wheel's, so the red point has to follow from the
        // level alone.
        Loads.Instance.Fetch(Op.GetVipData);
        game.Live(0.2f);
        Assert.True(LuckyTurntableDataMgr.Instance.IsCheckRedPoint());
    }

    [Fact]
    public void A_spin_whose_answer_never_came_is_still_there()
    {
        using var game = Open();
        // Payment still goes through; only the request for the spin is blocked. The account is
        // left with one paid spin and no prize.
        var line = new FlakyLine { Blocks = Op.BuyLuckyTurntable };
        var before = Diamonds;
        Buy(game);
        Assert.Equal((before, 1), (Diamonds, SampleAccount.Look(turn => turn.Of<LuckyWheel>().paidTimes)));
        game.Tap("close");
        game.Live(0.5f);
        line.Blocks = null;

        Show(game);
        // The same button now starts the spin already paid for, without a new order, and paidTimes
        // falls back to 0.
        game.Tap("btn3");
        game.Until(() => game.Sees("tabAwardTip"), 15);

        Assert.True(Diamonds > before);
        Assert.Equal(0, SampleAccount.Look(turn => turn.Of<LuckyWheel>().paidTimes));
        game.Expect(FlakyLine.Down);
    }
}
