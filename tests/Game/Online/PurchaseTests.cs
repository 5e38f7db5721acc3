/*
 * Drives purchases from price to goods in a game booted against a test server, then compares the
 * diamonds that game and server hold. The constructor enters the game and keeps the opening
 * balance in start; a test then typically opens an order with Buy, ends it with Pay, waits for
 * granted to fill and calls Holds. Buy has to come first, since Pay acts on the dialog it opens.
 * Several tests cut, mute or restart the connection on the way, to show that goods come once.
 */
using System.Numerics;
using Tovik.Runtime.Device;
using Tovik.Samples;
using Tovik.Tests.Server;

namespace Tovik.Tests.Game.Online;

/// <summary>Purchases over the real doors: operations, the store's notice and the payment socket.</summary>
public sealed class PurchaseTests : IDisposable
{
    private const int Diamond = 1;
    /// <summary>
    /// Pay ids: they key _payConfig, and stand in the shop button's name ("Buy101") and in the
    /// store's notice ("iap_101").
    /// </summary>
    private const int Small = 101, Large = 102;

    private readonly TestServer server = TestServer.Open();
    /// <summary>
    /// Pay ids in the order in which Buy's callbacks ran. Goods that come without that callback, as
    /// after a restart, leave no entry here.
    /// </summary>
    private readonly List<int> granted = [];
    private GameWorld game;
    private int start;

    public PurchaseTests() => game = Enter();

    private static int Diamonds => CurrencyMgr.Instance.GetTokensById(Diamond);

    public void Dispose()
    {
        game.Dispose();
        server.Dispose();
    }

    [Fact]
    public void Two_purchases_paid_in_reverse_order_each_bring_their_own_goods()
    {
        Buy(Small);
        Buy(Large);

        // The order opened last is paid first, so Large has to arrive before Small.
        Pay();
        game.Until(() => granted.Count == 1, 36);
        Pay();
        game.Until(() => granted.Count == 2, 36);

        Assert.Equal([Large, Small], granted);
        Holds(Large, Small);
        Assert.Equal(2, AppData.Instance.payNumber);
        Assert.False(UIMgr.Instance.IsShowByTip(UITipId.Waiting));
    }

    [Fact]
    public void Who_presses_pay_before_he_can_have_seen_it_pays_with_the_next_press()
    {
        // The Buy helper would let a full second pass. Here the first tap comes 0.3 seconds after
        // pay is seen and must leave the order open; the tap half a second later counts.
        WindowNodeControl.Instance!.Buy(Small, "Test", _ => granted.Add(Small));
        game.Until(() => game.Sees("pay"));
        game.Live(0.3f);
        game.Tap("pay");
        game.Live(0.5f);
        Assert.Single(OpenOrders());
        game.Tap("pay");
        game.Until(() => granted.Count == 1);
        Holds(Small);
    }

    [Fact]
    public void Who_goes_on_pressing_the_price_where_pay_would_come_to_lie_pays_nothing()
    {
        Vector2 price = new(205, -360);
        game.Tap(price);
        WindowNodeControl.Instance!.Buy(Small, "Test", _ => granted.Add(Small));
        game.Until(() => game.Sees("pay"));
        // Five taps 0.6 seconds apart, on the spot pressed before the dialog opened, must leave
        // the order open; the tap on pay itself then ends it.
        for (var taps = 0; taps < 5; taps++)
        {
            game.Live(0.6f);
            game.Tap(price);
        }
        Assert.Single(OpenOrders());
        game.Tap("pay");
        game.Until(() => granted.Count == 1);
    }

    [Fact]
    public void Bought_while_the_socket_is_down_it_is_one_order_whose_goods_come_at_once_and_only_once()
    {
        SocketClient.Instance.SetServerUrl(ServerSystem.Instance.m_Session, "127.0.0.1:1");
        TestBench.Open();
        game.Tap($"Buy{Small}");
        game.Tap($"Buy{Small}");
        game.Live(1);
        Pay();
        game.Live(1);
        Holds(Small);
        Assert.False(UIMgr.Instance.IsShowByTip(UITipId.Waiting));

        SocketClient.Instance.SetServerUrl(ServerSystem.Instance.m_Session, server.Settings.socketServer);
        // With the real address back, a late notice has 65 seconds to arrive, and must not grant
        // the pack again.
        game.Live(65);

        Holds(Small);
        Assert.Empty(OpenOrders());
        Assert.Equal(1, AppData.Instance.payNumber);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Paid_while_the_line_is_dead_without_a_word_the_goods_are_there_within_ten_seconds_and_once(bool comesBack)
    {
        using var relay = new Relay(server.Settings.socketServer);
        SocketClient.Instance.SetServerUrl(ServerSystem.Instance.m_Session, relay.Address);
        SocketClientControl.Instance.ReConnectSocket();
        // The socket has to be up through the relay before the relay goes mute, or this would test
        // a failed connection instead of a silent one.
        game.Until(() => SocketClientControl.Instance.isClientSocket);
        relay.swallows = true;

        Buy(Small);
        Pay();
        game.Until(() => granted.Count == 1, 10);

        Holds(Small);
        Assert.False(UIMgr.Instance.IsShowByTip(UITipId.Waiting));
        // With comesBack the relay passes bytes again, otherwise it stays mute; either way 70 more
        // seconds must add nothing.
        relay.swallows = !comesBack;
        game.Live(70);
        Holds(Small);
        Assert.Equal((1, 1), (granted.Count, AppData.Instance.payNumber));
    }

    [Fact]
    public void The_dialog_outlasts_a_dead_server_and_the_socket_is_back_within_35_seconds()
    {
        Buy(Small);
        server.Stop();
        Pay();
        Assert.Contains(LanguageMgr.GetMessageByTextId(9010046), game.Words);
        // SpinUntil waits on the wall clock, for at most 20 seconds, and runs no game.Live
        // meanwhile.
        Assert.True(SpinWait.SpinUntil(() => !SocketClient.Instance.IsOpen, 20_000));

        server.Start();
        Pay();
        game.Until(() => SocketClient.Instance.IsOpen && SocketClientControl.Instance.isClientSocket, 35);
        game.Until(() => granted.Count == 1, 36);

        Holds(Small);
    }

    [Fact]
    public void What_was_paid_but_never_delivered_comes_once_at_the_next_start()
    {
        SocketClient.Instance.SetServerUrl(ServerSystem.Instance.m_Session, "127.0.0.1:1");
        Buy(Small);
        server.Post(Addresses.PayFinish, PayNotice.Signed(OpenOrders()[0].id, $"iap_{Small}", PlayerDataMgr.Instance.roleId, server.Settings.paymentKey));
        game.Dispose();

        // Enter overwrites start, and the new balance may already include the goods, so the old
        // value is put back before Holds measures.
        var before = start;
        game = Enter();
        game.Live(36);

        start = before;
        Holds(Small);
        Assert.Equal((1, true), (AppData.Instance.payNumber, UIMgr.Instance.IsShowByTip(UITipId.Award)));
    }

    [Fact]
    public void When_the_stores_answer_was_lost_the_next_press_ends_the_purchase_well()
    {
        Buy(Small);
        server.Post(Addresses.PayFinish, PayNotice.Signed(OpenOrders()[0].id, $"iap_{Small}", PlayerDataMgr.Instance.roleId, server.Settings.paymentKey));
        game.Until(() => granted.Count == 1, 36);

        // The notice alone has brought the goods while the dialog stayed open; this press must
        // close it and grant nothing more.
        Pay();

        Assert.False(game.Sees("pay"));
        Holds(Small);
        Assert.Equal(1, AppData.Instance.payNumber);
    }

    [Fact]
    public void Without_a_socket_the_goods_are_fetched_right_after_the_payment()
    {
        game.Dispose();
        game = GameWorld.Open();
        Buy(Small);
        Pay();

        Assert.Equal([Small], granted);
    }

    [Fact]
    public void Cancelling_grants_and_books_nothing_and_lifts_the_veil()
    {
        Buy(Small);
        game.Tap("cancel");
        game.Live(0.5f);

        Assert.False(UIMgr.Instance.IsShowByTip(UITipId.Waiting));
        Holds();
        Assert.Equal(0, AppData.Instance.payNumber);
    }

    [Fact]
    public void No_frame_flashes_on_the_store_that_Escape_leaves()
    {
        Buy(Small);
        game.World.Input.Command = Command.Back;
        game.Until(() => !game.Sees("cancel"), 1, () => Assert.DoesNotContain(game.World.Lasting.Find("Highlight")?.Children ?? [], frame => frame.On));
    }

    /// <summary>
    /// The game believes in 499 tokens in both cases. If the server has 499 too, they drop to 0 and
    /// payNumber becomes 1; if it has 0, the 499 stay, nothing is booked and error 20002 is
    /// expected.
    /// </summary>
    [Theory]
    [InlineData(499, true)]
    [InlineData(0, false)]
    public void Tokens_are_booked_granted_and_debited_only_when_the_server_has_taken_them(int onServer, bool isBought)
    {
        server.Edit(SampleAccount.Name, turn => turn.Ledger.Grant(PayInfo.Token, onServer));
        CurrencyMgr.Instance.SetTokensById(PayInfo.Token, 499);
        Buy(Large);
        game.Tap("tokens");
        // A money order asked for right after the tokens tap must not leave a pay dialog behind.
        WindowNodeControl.Instance!.NewCreateOrder(PayWith.Money);
        game.Live(1);

        Assert.False(game.Sees("pay") || UIMgr.Instance.IsShowByTip(UITipId.Waiting));
        Assert.Equal(isBought ? (0, 1) : (499, 0), (CurrencyMgr.Instance.GetTokensById(PayInfo.Token), AppData.Instance.payNumber));
        Holds(isBought ? [Large] : []);
        if (!isBought)
            game.Expect("20002");
    }

    private GameWorld Enter()
    {
        var entered = GameWorld.Boot(server);
        entered.Until(() => entered.World.Scene.Name == "Game" && RunGate.Instance is { IsBusy: false }, 20);
        start = Diamonds;
        entered.Until(() => SocketClientControl.Instance.isClientSocket);
        GameTime.Scale = 0;
        return entered;
    }

    /// <summary>
    /// The callback checks the amount before it notes the id, so an entry in granted means the
    /// right number came. The closing second matters because a press made too soon after the dialog
    /// appears does not count.
    /// </summary>
    private void Buy(int payId)
    {
        WindowNodeControl.Instance!.Buy(payId, "Test", won =>
        {
            Assert.Equal(Gives(payId), won.Single().number);
            granted.Add(payId);
        });
        game.Live(1);
    }

    private void Pay()
    {
        game.Pay();
        game.Live(0.5f);
    }

    /// <summary>Each test buys a pack once, and the first time counts double.</summary>
    private static int Gives(int payId) => 2 * ConfigAssetsMgr.Instance._payConfig[payId].awardList.Single().number;

    private List<Tovik.Server.Order> OpenOrders() => server.Look(SampleAccount.Name, turn => turn.Of<Tovik.Server.Orders>().open);

    /// <summary>Game and server both hold what these products give, and nothing more.</summary>
    private void Holds(params int[] products)
    {
        // If start is 5 and a pack's award is 10, Gives makes it 20 and both sides must hold 25.
        // Without products both must still hold start.
        var expected = start + products.Sum(Gives);
        Assert.Equal((expected, expected), (Diamonds, server.Look(SampleAccount.Name, turn => turn.Ledger.Held(Diamond))));
    }
}
