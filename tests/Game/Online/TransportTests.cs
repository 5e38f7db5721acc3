/*
 * Checks how a call becomes an HTTP request and how its answer, refusal or failure comes back to
 * the game. Send hands a call to the scripted server and returns the request heard there; the test
 * then answers it, lets the game live a moment, and looks at what was told and shown. Both
 * callbacks write into the one list told, so its order is the order in which they ran.
 */
using System.Net;

namespace Tovik.Tests.Game.Online;

public sealed class TransportTests : IDisposable
{
    private readonly GameWorld game = GameWorld.Empty("Overlay", "Screens");
    /// <summary>
    /// Field initialisers run from top to bottom: the world must stand before this server takes the
    /// place of that world's server.
    /// </summary>
    private readonly ScriptedServer server = new();
    private readonly List<string> told = [];

    /// <summary>
    /// The test gives the answers itself, so the game must not wait for them while it lives.
    /// </summary>
    public TransportTests() => game.WaitsForAnswers = false;

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_request_is_exactly_what_the_server_expects()
    {
        Send(ServerSystem.AltarLevelUp());
        Send(ServerSystem.GetChapterReward(3));
        Assert.Equal(("http://127.0.0.1:10000/10161", "application/json"), (server.Requests[0].Url, server.Requests[0].ContentType));
        Assert.Equal("""{"opCode":10161,"session":"S1","body":"PEks7dlUzDg/PT7pPnKEhA=="}""", server.Requests[0].Text);
        Assert.Contains("\"U7CIO/uIjHgXBJcaH5UOSg==\"", server.Requests[1].Text);
    }

    /// <summary>
    /// With "0" the name set by SetUserName goes out, with "reviewer" that word replaces it. The
    /// session in the envelope is empty although the scripted server has set S1.
    /// </summary>
    [Theory]
    [InlineData("0", "anna")]
    [InlineData("reviewer", "reviewer")]
    public void The_login_goes_to_its_own_base_without_a_session(string reviewer, string name)
    {
        var system = ServerSystem.Instance;
        system.SetUserName("anna");
        (system.urlPort_Short_LogIn, system.UserName_Arraignment) = ("http://127.0.0.1:9", reviewer);
        Send(ServerSystem.Game_Register(""));
        var envelope = Wire.Read<Envelope>(server.Requests[0].Text);
        Assert.Equal(("http://127.0.0.1:9/10002", ""), (server.Requests[0].Url, envelope.session));
        Assert.StartsWith($$"""{"userName":"{{name}}","password":"123456","advId":"","extend":{"deviceOS":"Android","deviceVendor":""", ScriptedServer.Settings.Cipher.AesDecrypt(envelope.body));
    }

    /// <summary>
    /// The request's own code, 10161, means success. A body is told before the flag, as in "{} 1",
    /// even with refusal 20003; without a body the first callback is not run and just "0" is told.
    /// Codes 20014 and 20015 show no message.
    /// </summary>
    [Theory]
    [InlineData(10161, "{}", "{} 1", null)]
    [InlineData(10161, "", "0", null)]
    [InlineData(20015, "", "0", null)]
    [InlineData(20014, "", "0", null)]
    [InlineData(20003, "{}", "{} 1", "You already have that")]
    [InlineData(20013, "", "0", "Server error. Nothing has changed (20013)")]
    public void The_body_comes_first_and_a_refusal_is_shown_last(int code, string body, string calls, string? message)
    {
        Send(ServerSystem.AltarLevelUp()).Answer(code, body);
        game.Live(0.1f);
        Assert.Equal(calls, string.Join(' ', told));
        Assert.Equal(message, Messages().SingleOrDefault());
        if (message != null)
            game.Expect($"{code}");
    }

    /// <summary>
    /// An empty text with status 200 ends as Empty and shows nothing. A bad status, a text that is
    /// no JSON and a body that cannot be deciphered end as Failed with one message, so whoever
    /// waits is told in all four cases.
    /// </summary>
    [Theory]
    [InlineData("", 200, Outcome.Empty)]
    [InlineData("{}", 500, Outcome.Failed)]
    [InlineData("<html>", 200, Outcome.Failed)]
    [InlineData("""{"opCode":10161,"body":"AAAA"}""", 200, Outcome.Failed)]
    public void What_cannot_be_read_still_ends_the_request(string text, int status, int flag)
    {
        Send(ServerSystem.AltarLevelUp()).Say(text, (HttpStatusCode)status);
        game.Live(0.1f);
        Assert.Equal([$"{flag}"], told);
        Assert.Equal(flag == Outcome.Failed ? 1 : 0, Messages().Count);
        if (flag == Outcome.Failed)
            game.Expect("/10161");
    }

    [Fact]
    public void A_request_without_an_answer_ends_after_30_seconds_on_the_wall()
    {
        var wall = new HandClock();
        Http.Use(server, wall);
        Send(ServerSystem.AltarLevelUp());
        // Sixty seconds of game time do not count towards the limit. On the wall clock 29.9 s are
        // too few, and 29.9 + 0.2 = 30.1 s end the request.
        game.Live(60);
        Assert.Equal((0, 0), (wall.Move(29.9), told.Count));

        Assert.Equal(1, wall.Move(0.2));
        game.WaitsForAnswers = true;
        game.Live(0.1f);

        Assert.Equal([$"{Outcome.Failed}"], told);
        Assert.Single(Messages());
        game.Expect("No answer within 30 s");
    }

    /// <summary>
    /// Status 201 counts as success as well. For 404 the callback gets null, so both halves of the
    /// interpolated text are empty and just the blank between them is left.
    /// </summary>
    [Fact]
    public void A_form_is_posted_with_its_fields_and_a_failure_is_told_as_null()
    {
        foreach (var status in (HttpStatusCode[])[HttpStatusCode.Created, HttpStatusCode.NotFound])
        {
            Http.Post("http://127.0.0.1/form", new MultipartFormDataContent { { new StringContent("anna"), "player" } }, request => told.Add($"{request?.Status} {request?.Text}"));
            server.Requests[^1].Say("thanks", status);
            game.Live(0.1f);
        }

        Assert.StartsWith("multipart/form-data", server.Requests[0].ContentType);
        Assert.Contains("name=player\r\n\r\nanna", server.Requests[0].Text);
        Assert.Equal(["201 thanks", " "], told);
    }

    [Fact]
    public void A_failed_ping_shows_nothing_and_many_failures_show_one_line()
    {
        Send(ServerSystem.UpdatePing()).Say("", HttpStatusCode.BadGateway);
        game.Live(0.1f);
        Assert.Empty(Messages());
        for (var i = 0; i < 20; i++)
            Send(ServerSystem.GetPetData()).Say("", HttpStatusCode.BadGateway);
        game.Live(0.1f);
        Assert.Single(Messages());
        game.Expect("HTTP 502");
    }

    /// <summary>
    /// The flag still arrives and the refusal's code is still listed after the first callback has
    /// thrown.
    /// </summary>
    [Fact]
    public void A_body_callback_that_throws_stops_nothing()
    {
        ServerSystem.AltarLevelUp().Send(RoutineHost.Instance, _ => throw new InvalidOperationException("broken"), (_, flag) => told.Add($"{flag}"));
        server.Requests[0].Answer(20003, "{}");
        game.Live(0.1f);
        Assert.Equal(["1"], told);
        Assert.Equal([20003], AppData.Instance.errorCodeList);
        game.Expect("broken", "20003");
    }

    [Fact]
    public void What_he_has_not_asked_for_is_refused_without_a_word()
    {
        Send(ServerSystem.GetPassData(1).Quietly()).Answer((int)Code.UnknownId);
        game.Live(0.1f);
        Assert.Empty(Messages());
        game.Expect($"{(int)Code.UnknownId}");
    }

    /// <summary>
    /// The request went out under S1. If that is still the session when 20007 is handled, the
    /// player is asked to log in again and nothing more is sent. If it has become S2, the call goes
    /// out a second time under S2 and nobody is asked.
    /// </summary>
    [Theory]
    [InlineData("S1", true)]
    [InlineData("S2", false)]
    public void Only_the_present_session_asks_for_a_new_login_and_the_repair_says_nothing_else(string sessionByThen, bool asks)
    {
        Send(ServerSystem.RepairOrder()).Answer(20007);
        // The session changes after the answer is given but before the game lives on and handles
        // it.
        ServerSystem.Instance.m_Session = sessionByThen;
        game.Live(0.1f);
        Assert.Equal((asks, asks ? 1 : 2), (UIMgr.Instance.IsShowByTip(UITipId.ReLogIn), server.Requests.Count));
        Assert.Contains($"\"session\":\"{sessionByThen}\"", server.Requests[^1].Text);
        Assert.Empty(Messages());
        Assert.Empty(AppData.Instance.errorCodeList);
    }

    private static List<string?> Messages() =>
        [.. UIDynamicEffectMgr.Instance.Node.FindAll<ShowTitleText>().Where(line => line.Running).Select(line => line.Node.Find<Text>()!.text)];

    /// <summary>
    /// This relies on the call reaching the server before it returns; otherwise the last request
    /// would be an older one.
    /// </summary>
    private ScriptedServer.Heard Send(Call call)
    {
        call.Send(RoutineHost.Instance, told.Add, (_, flag) => told.Add($"{flag}"));
        return server.Requests[^1];
    }
}
