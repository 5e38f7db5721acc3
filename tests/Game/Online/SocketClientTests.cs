/*
 * Checks the socket client over a real loopback connection, with the test itself as the peer. The
 * constructor starts the listener before it lets the control connect, so a test begins with
 * Accept, which takes the preamble and the log-in frame. Then it writes frames made by Say and
 * Paid, moves the world by ticks, and reads with Hear what the client sends. Both ends share the
 * random settings and the session S1.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Tovik.Tests.Game.Online;

/// <summary>The client against a peer that cuts its bytes as it likes, and that falls silent.</summary>
public sealed class SocketClientTests : IDisposable
{
    private readonly World world = new();
    private readonly TcpListener listener = new(IPAddress.Loopback, 0);
    private readonly ServerSettings settings = ServerSettings.Random();
    private readonly List<string> heard = [];

    public SocketClientTests()
    {
        Library.Open(typeof(Player).Assembly);
        listener.Start();
        ServerSystem.Instance.Use(settings);
        SocketClient.Instance.SetServerUrl("S1", $"{listener.LocalEndpoint}");
        Control.ConnectSocket();
    }

    private static SocketClientControl Control => SocketClientControl.Instance;

    public void Dispose()
    {
        world.Dispose();
        listener.Dispose();
    }

    [Fact]
    public void Frames_count_however_they_are_cut_and_an_order_counts_once()
    {
        using var peer = Accept();
        foreach (var order in new[] { "a", "b" })
            Control.CreateOrderClick(order, "Test", won => heard.Add($"{order} {won[0].number}"));
        // Order b comes twice, one push has no body, and nobody waits for the last order, which
        // still pays: 2 + 1 + 40 = 43 diamonds. The log-in answer goes last, so once it is taken
        // the orders before it have been read too.
        byte[] bytes = [.. Paid("b", 2), .. Paid("b", 2), .. Say(Frame.OrderPaid), .. Paid("a", 1), .. Paid("nobody's", 40), .. Say(Frame.LogIn)];

        foreach (var piece in new[] { bytes[..1], bytes[1..9], bytes[9..] })
        {
            peer.Write(piece);
            world.Tick(0);
        }
        Acknowledged();

        Assert.Equal(["b 2", "a 1"], heard);
        Assert.Equal(43, CurrencyMgr.Instance.GetCurrencyByType(Enums.CurrencyType.Diamond));
    }

    [Fact]
    public void An_unanswered_heartbeat_makes_a_new_connection_also_while_the_game_stands_still()
    {
        GameTime.Scale = 0;
        using var peer = Accept();
        peer.Write(Say(Frame.LogIn));
        Acknowledged();

        // Ticks count here although the scale is 0. The first heartbeat is answered and the second
        // is not, so 5.2 seconds later the client must connect again, with preamble and log-in.
        Play(30.2f);
        Assert.Equal(Frame.Heartbeat, Hear(peer));
        peer.Write(Say(Frame.Heartbeat));
        Acknowledged();
        Play(30);
        Assert.Equal(Frame.Heartbeat, Hear(peer));
        Play(5.2f);

        Accept().Dispose();
    }

    private NetworkStream Accept()
    {
        Assert.True(listener.Server.Poll(TimeSpan.FromSeconds(20), SelectMode.SelectRead));
        var peer = new NetworkStream(listener.AcceptSocket(), true) { ReadTimeout = 20_000 };
        var preamble = new byte[settings.preamble.Length];
        peer.ReadExactly(preamble);
        Assert.Equal(settings.preamble, Encoding.ASCII.GetString(preamble));
        Assert.Equal(Frame.LogIn, Hear(peer));
        return peer;
    }

    private int Hear(Stream peer)
    {
        using var patience = new CancellationTokenSource(20_000);
        var frame = Frame.ReadAsync(peer, patience.Token).GetAwaiter().GetResult();
        Assert.Equal($$"""{"session":"S1","opCode":{{frame.opCode}}}""", settings.Cipher.AesDecrypt(frame.payload));
        return frame.opCode;
    }

    /// <summary>
    /// Here just the body inside the answer is enciphered, while a frame from the client is
    /// enciphered whole, as Hear shows.
    /// </summary>
    private byte[] Paid(string orderId, int diamonds) => Say(Frame.OrderPaid, settings.Cipher.AesEncrypt(Wire.Write(new OrderPush(orderId, [new(1, diamonds)]))));

    private static byte[] Say(int opCode, string body = "") => new Frame(opCode, Wire.Write(new Answer(opCode, body))).ToBytes();

    /// <summary>
    /// The ticks have no length, so arrived bytes are handled without bringing the next heartbeat
    /// nearer.
    /// </summary>
    private void Acknowledged() => Assert.True(SpinWait.SpinUntil(() =>
    {
        world.Tick(0);
        return Control.isClientSocket;
    }, 20_000));

    private void Play(float seconds)
    {
        for (var time = 0f; time < seconds; time += 0.1f)
            world.Tick(0.1f);
    }
}
