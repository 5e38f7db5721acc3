/*
 * Takes orders from creation through payment to delivery, against a server with an open socket.
 * Order creates one and Pay sends the store's signed notice; store credit goes through FinishOrder
 * instead. Goods paid by notice reach the game in one of two ways: as a push on a socket that
 * Connect has opened and Heard reads, or in the answer to RepairOrder. The tests watch that goods
 * are granted once, however often they are announced. Operation numbers and JSON are compared as
 * literal text, so a change to the wire format fails here.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;
using Tovik.Server;

namespace Tovik.Tests.Server;

public sealed class OrderTests : IDisposable
{
    private readonly TestServer server = TestServer.Open();
    /// <summary>
    /// Ends a read that would wait forever. The cancellation is no IOException, so a socket wrongly
    /// left open fails the tests that expect it to be closed.
    /// </summary>
    private readonly CancellationTokenSource patience = new(TimeSpan.FromMinutes(2));
    private readonly Visitor visitor;

    public OrderTests() => visitor = server.Visit();

    public void Dispose()
    {
        patience.Dispose();
        server.Dispose();
    }

    private string Order(int payId, PayWith type = PayWith.Money) => visitor.Ask<OrderReply>(Op.CreatePayOrder, new { index = payId, type }).orderId;

    /// <summary>
    /// Without the optional arguments the notice is a valid one for the visitor; tests replace one
    /// part at a time to see which code refuses it.
    /// </summary>
    private int Pay(string orderId, int payId, string? roleId = null, string? key = null) =>
        server.Post(Addresses.PayFinish, PayNotice.Signed(orderId, $"iap_{payId}", roleId ?? visitor.Login.id, key ?? server.Settings.paymentKey)).opCode;

    private byte[] Greeting(int op, string session) => new Frame(op, server.Settings.Cipher.AesEncrypt(Wire.Write(new Greeting(session, op)))).ToBytes();

    /// <summary>
    /// The preamble goes out once, ahead of the first frame and in the same write. The stream owns
    /// the socket, so disposing of the stream closes it.
    /// </summary>
    private async Task<NetworkStream> Connect(byte[] first, string? preamble = null)
    {
        var socket = new Socket(SocketType.Stream, ProtocolType.Tcp);
        await socket.ConnectAsync(IPEndPoint.Parse(server.Settings.socketServer));
        var stream = new NetworkStream(socket, ownsSocket: true);
        await stream.WriteAsync((byte[])[.. Encoding.UTF8.GetBytes(preamble ?? server.Settings.preamble), .. first]);
        return stream;
    }

    /// <summary>
    /// Gives the operation number alone for an empty body, else the number, a space and the
    /// decrypted JSON. It reads one frame per call, so pushes must be read in the order they come.
    /// </summary>
    private async Task<string> Heard(Stream stream)
    {
        var answer = Wire.Read<Answer>((await Frame.ReadAsync(stream, patience.Token)).payload);
        return answer.body == "" ? $"{answer.opCode}" : $"{answer.opCode} {server.Settings.Cipher.AesDecrypt(answer.body)}";
    }

    [Fact]
    public async Task A_paid_order_waits_for_the_socket_and_is_pushed_once()
    {
        var (early, late) = (Order(101), Order(102));
        Assert.Equal(10028, Pay(late, 102));
        // The payment is accepted, but with no socket open the 900 are not granted yet.
        Assert.Equal(100, visitor.Held(1));

        await using var line = await Connect(Greeting(Frame.LogIn, visitor.Login.session));
        Assert.Equal("12001", await Heard(line));
        Assert.Equal($$"""10028 {"orderId":"{{late}}","items":[{"id":1,"num":900}],"payId":102}""", await Heard(line));
        Assert.Equal((10028, 20003), (Pay(early, 101), Pay(early, 101)));
        Assert.Equal($$"""10028 {"orderId":"{{early}}","items":[{"id":1,"num":160}],"payId":101}""", await Heard(line));
        await line.WriteAsync(Greeting(Frame.Heartbeat, visitor.Login.session));
        // The heartbeat's answer comes next on the line, which proves that the repeated notice,
        // answered with 20003, pushed nothing.
        Assert.Equal("12002", await Heard(line));

        Assert.Empty(visitor.Ask<RepairReply>(Op.RepairOrder).result);
        // 100 at the start, 900 and 160 make 1160; the repeated notice adds neither goods nor a
        // payment.
        Assert.Equal((1160, 2, 6), (visitor.Held(1), visitor.Total(Enums.TaskOverAllType.PayTimes), visitor.Total(Enums.TaskOverAllType.PayAmount)));
    }

    [Fact]
    public async Task What_was_pushed_into_a_dead_line_is_told_again_until_the_game_is_heard_or_logs_in()
    {
        var order = Order(101);
        async Task<Stream> NewLine()
        {
            var line = await Connect(Greeting(Frame.LogIn, visitor.Login.session));
            Assert.Equal("12001", await Heard(line));
            return line;
        }

        await using var dead = await NewLine();
        // The push goes into a line on which the game sends nothing more, so the server can't take
        // it as received.
        Pay(order, 101);
        await using var second = await NewLine();
        Assert.Contains(order, await Heard(second));
        Assert.Equal(order, visitor.Ask<RepairReply>(Op.RepairOrder).result.Single().orderId);
        // The first request was told of the order, so the next one finds nothing left.
        Assert.Empty(visitor.Ask<RepairReply>(Op.RepairOrder).result);

        Pay(Order(101), 101);
        visitor.LogIn();
        Assert.Empty(visitor.Ask<RepairReply>(Op.RepairOrder).result);
        // The order was announced three times but granted once: 100 + 160, and 80 for the second
        // purchase of the same product.
        Assert.Equal(100 + 160 + 80, visitor.Held(1));
    }

    [Fact]
    public async Task The_socket_of_a_replaced_session_gets_nothing_and_the_order_is_repaired_after_a_restart()
    {
        var (order, old) = (Order(101), visitor.Login.session);
        await using var line = await Connect(Greeting(Frame.LogIn, old));
        await Heard(line);
        visitor.LogIn();

        Pay(order, 101);
        await line.WriteAsync(Greeting(Frame.Heartbeat, old));
        // Reading fails at once instead of returning a push, so the old line was closed without
        // having been told of the order.
        await Assert.ThrowsAnyAsync<IOException>(() => Heard(line));
        server.Restart();

        var again = server.Visit();
        // The login after the restart still shows 100; the paid order was kept and its 160 arrive
        // only with the repair request.
        Assert.Equal(100, again.Login.diamonds);
        Assert.Equal([new(1, 160)], again.Ask<RepairReply>(Op.RepairOrder).result.Single().items);
        Assert.Equal(260, again.Held(1));
    }

    [Fact]
    public async Task A_wrong_preamble_session_or_length_closes_the_socket()
    {
        // Each opening spoils one thing: the preamble, the session, the first operation, which
        // must be a login, or the frame itself.
        var session = visitor.Login.session;
        (byte[], string?)[] openings =
            [(Greeting(Frame.LogIn, session), new string('x', 23)), (Greeting(Frame.LogIn, "guess"), null), (Greeting(Frame.Heartbeat, session), null), ([0, 3, 0, 0, 0], null)];

        foreach (var (first, preamble) in openings)
        {
            await using var line = await Connect(first, preamble);
            await Assert.ThrowsAnyAsync<IOException>(() => Heard(line));
        }
    }

    [Fact]
    public void Only_the_stores_word_on_that_role_and_product_pays_an_order()
    {
        var (order, other) = (Order(106), server.Visit("other").Login.id);

        Assert.Equal(20008, Pay(order, 106, key: "guess"));
        Assert.Equal(20004, Pay(order, 101));
        // In order: another player's role, role 1, an order that doesn't exist, and an order meant
        // for store credit. All get the same code.
        Assert.All([Pay(order, 106, other), Pay(order, 106, "1"), Pay("guess", 106), Pay(Order(106, PayWith.Tokens), 106)], code => Assert.Equal(20005, code));
        Assert.Equal(20001, server.Post(Addresses.PayFinish, "{}").opCode);
        Assert.Empty(visitor.Ask<RepairReply>(Op.RepairOrder).result);
    }

    [Fact]
    public void Store_credit_pays_ones_own_order_once()
    {
        var order = new { orderId = Order(102, PayWith.Tokens) };
        // The price is 499, so 498 is one short; with 1000 more he holds 1498 and keeps 999.
        visitor.Grant(99, 498);
        visitor.Refused(Code.NotEnough, Op.FinishOrder, order);
        visitor.Grant(99, 1000);
        // An order made for money can't be finished with credit, even when there is enough of it.
        visitor.Refused(Code.UnknownId, Op.FinishOrder, new { orderId = Order(102) });
        server.Visit("other").Refused(Code.UnknownId, Op.FinishOrder, order);

        Assert.Equal([new(1, 900)], visitor.Ask<OrderPush>(Op.FinishOrder, order).items);

        visitor.Refused(Code.UnknownId, Op.FinishOrder, order);
        Assert.Equal((999, 1000), (visitor.Held(99), visitor.Held(1)));
    }

    [Fact]
    public void Money_for_what_he_has_comes_back_as_credit_and_counts_once()
    {
        const int card = 203;
        // Both orders are made before either is paid, so the second payment arrives for a card he
        // already has by then.
        var (first, second) = (Order(card), Order(card));
        Assert.Equal((10028, 10028), (Pay(first, card), Pay(second, card)));
        var delivered = visitor.Ask<RepairReply>(Op.RepairOrder).result;
        Assert.Equal([null, true], delivered.Select(order => order.isReturned));
        Assert.Equal(1, visitor.Total(Enums.TaskOverAllType.PayTimes));

        // He was granted no credit in this test, so what pays here is the credit returned for the
        // second card. Spending it counts as a payment, which the return itself did not.
        visitor.Ask(Op.FinishOrder, new { orderId = Order(102, PayWith.Tokens) });

        Assert.Equal(2, visitor.Total(Enums.TaskOverAllType.PayTimes));
    }

    [Fact]
    public void A_feature_has_its_say_in_its_products()
    {
        visitor.Grant(99, 5000);
        visitor.Refused(Code.ConditionNotMet, Op.CreatePayOrder, new { index = 5011, type = 1 });
        visitor.Edit(turn => turn.Of<Trial>().weapon = 1010604);
        // Both orders are opened while neither is delivered, so the second must be refused when it
        // is finished, although the credit would cover it.
        var (first, second) = (Order(5011, PayWith.Tokens), Order(5001, PayWith.Tokens));

        visitor.Ask(Op.FinishOrder, new { orderId = first });

        visitor.Refused(Code.AlreadyTaken, Op.FinishOrder, new { orderId = second });
        Assert.Equal([1010604], visitor.LogIn().tryEqt.eqtList);
        Assert.Equal(1010604, visitor.Login.equipment.Single().equipmentId);
    }
}
