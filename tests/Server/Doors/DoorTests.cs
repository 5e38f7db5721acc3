/*
 * Sends a test server what it must refuse and checks the answer: a request that is no game call
 * gets a plain HTTP status, while a game call that makes no sense gets an answer with a code and
 * an empty body. The tests go from the outside in, from raw requests through the envelope and its
 * JSON arguments to extreme numbers for the whole Op enum. The last two turn to developer rights
 * and to servers that compete for one folder and port. Each test opens its own servers, so none
 * depends on what another left behind.
 */
using System.Net;
using System.Net.Sockets;
using System.Reflection;
using Tovik.Server;

namespace Tovik.Tests.Server;

public sealed class DoorTests
{
    [Theory]
    [InlineData("GET", "/10000", "application/json", 2, 405)]
    [InlineData("POST", "/10000", "text/plain", 2, 415)]
    [InlineData("POST", "/10000", "application/json", (1 << 20) + 1, 413)]
    [InlineData("POST", "/Tovik/Version/Bulletin", "application/json", 2, 405)]
    [InlineData("GET", "/Tovik/Android/tables", "application/json", 0, 404)]
    [InlineData("GET", "/Tovik/Android/..%2Fserver.json", "application/json", 0, 404)]
    [InlineData("GET", "/Tovik/Version/..%2F..%2Faccounts.db", "application/json", 0, 404)]
    public void What_is_no_request_of_the_game_gets_an_HTTP_error(string method, string path, string contentType, int length, int status)
    {
        // A client that is still sending may see the closed connection before the answer, so the long one goes without the network.
        using var server = length > 1000 ? TestServer.InMemory() : TestServer.Open();

        // The body is nothing but spaces. 1,048,577 of them are one byte more than 1 MiB and must
        // give 413; in the rows with 0 or 2 the method, content type or path decides the status.
        Assert.Equal(status, server.Send(new HttpMethod(method), path, new string(' ', length), contentType).Status);
    }

    [Fact]
    public void A_broken_envelope_is_not_understood()
    {
        using var server = TestServer.InMemory();
        // The server's own cipher makes this body, so the envelope that carries it is readable and
        // has to fail by its number: it says 10041 but goes to the path of 10000.
        var (session, nothing) = (server.Visit().Login.session, server.Settings.Cipher.AesEncrypt(""));
        // "AAAA" is proper base 64 but decodes to three bytes, less than one AES block of 16, so
        // it passes the decoding and must fail in the decryption.
        object[] envelopes = ["", "[]", new { opCode = 10000 }, new Envelope(10041, session, nothing), new Envelope(10000, session, "no base 64"), new Envelope(10000, session, "AAAA")];

        Assert.All(envelopes, envelope => Assert.Equal(new Answer(20001, ""), server.Post("/10000", envelope)));
        Assert.Equal(new Answer(20001, ""), server.Post((Op)12345, session));
        // The call is well formed and only its session was never given out, which has a code of
        // its own, 20007 instead of 20001.
        Assert.Equal(new Answer(20007, ""), server.Post(Op.UpdatePing, "guess"));
        Assert.Equal(new Answer(10001, ""), server.Post(Op.Game_Init, ""));
    }

    [Theory]
    [InlineData(Op.GetChapterReward, "")]
    [InlineData(Op.GetChapterReward, "[1]")]
    [InlineData(Op.GetChapterReward, """{"index":null}""")]
    [InlineData(Op.GetChapterReward, """{"index":"one"}""")]
    [InlineData(Op.GetChapterReward, """{"index":99999999999}""")]
    [InlineData(Op.CreatePayOrder, """{"index":101,"type":2}""")]
    [InlineData(Op.SendGuideData, """{"newUserGuide":"1;2"}""")]
    [InlineData(Op.SendGuideData, """{"newUserGuide":[]}""")]
    [InlineData(Op.Result, "{}")]
    [InlineData(Op.Result, "[null]")]
    [InlineData(Op.Result, """[{"event":13,"info":{"stageId":1}}]""")]
    public void A_missing_or_wrong_argument_is_not_understood(Op op, string json)
    {
        using var server = TestServer.InMemory();

        // The visitor has logged in, so session and envelope are good and only the JSON is at
        // fault: a field that is missing, null, of the wrong type, or too large, as 99999999999 is
        // for an int that ends at 2147483647.
        server.Visit().Refused(Code.NotUnderstood, op, json);
    }

    [Fact]
    public void No_operation_fails_or_gives_anything_for_nonsense_and_no_load_is_closed()
    {
        using var server = TestServer.InMemory();
        var visitor = server.Visit();
        // One request carries all these names with the same number, so an operation finds nonsense
        // wherever it looks. A new numeric argument has to be added here, or its rule never meets
        // the extreme values.
        string[] keys = ["id", "index", "type", "num", "stageId", "challenge", "heroId", "skinId", "moduleId", "f_index", "avatar", "avatarFrame", "nickName", "orderId", "page", "taskClass"];

        // Where a rule reads no arguments there is no nonsense, and what it gives is right.
        var reading = typeof(OperationAttribute).Assembly.GetTypes().SelectMany(type => type.GetMethods())
            .Where(rule => rule.GetParameters().Length > 1).SelectMany(rule => rule.GetCustomAttributes<OperationAttribute>()).Select(mark => mark.Op).ToHashSet();

        foreach (var op in Enum.GetValues<Op>())
            foreach (var value in (int[])[-1, int.MaxValue, int.MinValue])
            {
                // Read anew before each call, because one visitor serves the whole loop and an
                // operation without arguments may rightly have paid something out in the meantime.
                var had = Wealth();
                var refused = visitor.Try(op, keys.ToDictionary(key => key, _ => value)).Refused;
                // An enum value carries no attributes itself, so its name leads to the field that
                // may bear the LoadAttribute. For a marked operation NotOpenYet is a failure, for
                // the others it is an acceptable refusal.
                var isLoad = typeof(Op).GetField($"{op}")!.IsDefined(typeof(LoadAttribute), false);
                Assert.False(refused == Code.ServerFault || isLoad && refused == Code.NotOpenYet, $"{op}: {refused}");
                Assert.True(!reading.Contains(op) || Wealth() == had, $"{op} with {value} turns {had} into {Wealth()}");
            }

        Assert.Equal(Code.NotOpenYet, visitor.Try(Op.GetGooglePayFinish).Refused);

        // Written out as text, so that two readings compare by content and a failed check can
        // print both.
        string Wealth() => Wire.Write(visitor.Of<Wallet>().balances.List());
    }

    [Fact]
    public void Only_a_developer_adds_items_wipes_an_account_or_moves_the_clock()
    {
        const string Tomorrow = "/setTime?dateString=2026-03-05%2008:00:00";
        using var plain = TestServer.InMemory();
        plain.Visit().Refused(Code.NotOpenYet, Op.GetPropTest, new { id = 1, num = 5 });
        plain.Visit().Refused(Code.NotOpenYet, Op.GameData, new { command = 1 });
        Assert.Equal(403, plain.Send(HttpMethod.Get, Tomorrow).Status);
        Assert.Empty(plain.Notes);

        using var server = TestServer.Open(developer: true);
        var (visitor, began) = (server.Visit("hidden"), server.Clock.GetUtcNow());
        Assert.Equal(new Answer(10141, "{}"), server.Post(Op.GetPropTest, visitor.Login.session, new { id = 1, num = 5 }));
        visitor.Ask(Op.GameData, new { command = 2, data = new Item(1, 7) });
        visitor.Refused(Code.NoRoom, Op.GetPropTest, new { id = 1010101, num = int.MaxValue });
        // The 100 of a new account, 5 from GetPropTest and 7 from command 2; the refused grant
        // added nothing.
        Assert.Equal(112, visitor.Held(1));
        // Command 1 wipes the account but not its session: the ping that follows still goes
        // through, and the balance is back at 100.
        visitor.Ask(Op.GameData, new { command = 1 });
        visitor.Ask(Op.UpdatePing);
        Assert.Equal(100, visitor.Held(1));

        Assert.Equal(200, server.Send(HttpMethod.Get, Tomorrow).Status);
        // The clock was set to 08:00, which leaves 16 hours, or 57,600 seconds, until midnight.
        Assert.Equal(16 * 3600, visitor.Ask<DailyChallengeReply>(Op.GetDailyChallengeData).continueSeconds);
        Assert.Equal(400, server.Send(HttpMethod.Get, "/setTime?dateString=soon").Status);
        server.Send(HttpMethod.Get, "/setTime");
        Assert.Equal(began, server.Clock.GetUtcNow());
        // The grant refused for lack of room is logged with operation, account id and code,
        // whereas name and session must not appear in the notes.
        Assert.Contains(server.Notes, line => line.StartsWith($"10141 account {visitor.Login.id}: 20011 in "));
        Assert.DoesNotContain(server.Notes, line => line.Contains("hidden") || line.Contains(visitor.Login.session));
    }

    [Fact]
    public void A_server_whose_folder_or_port_is_taken_says_so_unless_it_may_move()
    {
        using var server = TestServer.Open();
        var options = new ServerOptions(server.Tables, Project.Content, server.Home);
        Assert.Contains("Another server", Assert.Throws<ServerException>(() => GameServer.Open(options)).Message);

        // Stopping frees the folder as well as the port, and the listener then takes only the
        // port, so the second refusal can have no other cause.
        server.Stop();
        var port = new Uri(server.Settings.httpServer).Port;
        using var other = new TcpListener(IPAddress.Loopback, port);
        other.Start();

        Assert.Contains($"Port {port}", Assert.Throws<ServerException>(() => GameServer.Open(options)).Message);
        using var moved = GameServer.Open(options with { MayChangePorts = true });
        Assert.NotEqual(server.Settings.httpServer, moved.Settings.httpServer);
        // The new ports must also be written to the settings in the folder, where a later start
        // reads them.
        Assert.Equal(moved.Settings, ServerSettings.Load(ServerFolder.SettingsIn(server.Home)));
    }
}
