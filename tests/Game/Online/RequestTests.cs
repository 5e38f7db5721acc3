/*
 * Checks what becomes of a request between the press of a button and its answer, with a scripted
 * server whose replies the test gives by hand. ClaimButton and LoadStages send requests whose
 * callbacks write words into told, so its content and order show which callbacks ran. Requests are
 * answered by their index in server.Requests, so the order of sending matters in each test.
 */
using System.Net;

namespace Tovik.Tests.Game.Online;

public sealed class RequestTests : IDisposable
{
    private const string Gift = """{"items":[{"id":2,"num":50}]}""";

    private readonly GameWorld game = GameWorld.Empty();
    private readonly ScriptedServer server = new();
    private readonly List<string> told = [];

    public RequestTests() => game.WaitsForAnswers = false;

    public void Dispose() => game.Dispose();

    /// <summary>
    /// A refusal such as 20003 fails even with a good body, and an accepted code fails with the
    /// body "{}". Code 0 stands for a bare HTTP 503.
    /// </summary>
    [Theory]
    [InlineData(10018, Gift, "apply 50, draw, end", null)]
    [InlineData(20003, "", "fail, end", "20003")]
    [InlineData(20003, Gift, "fail, end", "20003")]
    [InlineData(20014, "", "fail, end", null)]
    [InlineData(10018, "{}", "fail, end", "The answer to GetChapterReward")]
    [InlineData(0, "", "fail, end", "HTTP 503")]
    public void A_button_is_locked_until_any_end_and_only_an_accepted_answer_counts(int code, string body, string steps, string? complaint)
    {
        var button = ClaimButton();
        button.Click();
        game.Live(5);
        button.Click();
        if (code == 0)
            Assert.Single(server.Requests).Say("", HttpStatusCode.ServiceUnavailable);
        else
            Assert.Single(server.Requests).Answer(code, body);
        game.Live(0.1f);
        // In these two cases the outcome is in doubt: told stays empty until request 1, a ping, is
        // answered.
        var isUnknown = code == 0 || body == "{}";
        if (isUnknown)
        {
            // Until the account has been taken anew, no press counts.
            button.Click();
            Assert.Empty(told);
            server.Requests[1].Answer((int)Code.SessionUnknown);
            game.Live(0.1f);
            game.Expect($"/{(int)Op.UpdatePing}");
        }
        Assert.Equal(steps, string.Join(", ", told));
        button.Click();
        // The claim and the press after its end make 2; the ping makes it 3. The presses made
        // while locked sent nothing.
        Assert.Equal(isUnknown ? 3 : 2, server.Requests.Count);
        if (complaint != null)
            game.Expect(complaint);
    }

    [Fact]
    public void The_answer_outlives_its_screen_and_the_next_screen_does_not_ask_again()
    {
        var first = ClaimButton();
        first.Click();
        first.Node.Destroy();
        ClaimButton().Click();
        Assert.Single(server.Requests).Answer(10018, Gift);
        game.Live(0.1f);
        // One request served both buttons: the gift is applied once, draw runs for neither, and
        // end runs for each.
        Assert.Equal(["apply 50", "end", "end"], told);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_list_that_crosses_a_change_is_fetched_again(bool listFirst)
    {
        LoadStages();
        ClaimButton().Click();
        Action[] answers = [() => AnswerStages(0, 1), () => server.Requests[1].Answer(10018, Gift)];
        foreach (var answer in listFirst ? answers : answers.Reverse())
        {
            answer();
            game.Live(0.1f);
        }
        // In either order the first list, stage 1, is dropped, and request 2 fetches the one that
        // is told.
        AnswerStages(2, 2);
        game.Live(0.1f);
        Assert.Equal(["apply 50", "draw", "end", "stage 2"], told);
    }

    [Fact]
    public void A_refused_change_costs_no_second_list_and_a_list_without_a_body_fills_nothing()
    {
        LoadStages();
        LoadStages();
        ServerSystem.AltarLevelUp().Ask();
        AnswerStages(0, 4);
        // Requests 0 and 1 are the lists, 2 is the change. The list without a body runs neither
        // callback, and the refusal triggers no fourth request.
        server.Requests[1].Answer(10041);
        server.Requests[2].Answer(20014);
        game.Live(0.2f);
        Assert.Equal(["stage 4"], told);
        Assert.Equal(3, server.Requests.Count);
    }

    [Fact]
    public void Where_the_server_fails_the_account_is_taken_anew_at_the_next_try()
    {
        ClaimButton().Click();
        server.Requests[0].Say("", HttpStatusCode.ServiceUnavailable);
        game.Live(0.1f);
        // Here the ping is accepted, but the request after it meets a server fault; within 2.5
        // seconds a registration follows, and the claim still has no outcome.
        server.Requests[1].Answer((int)Op.UpdatePing);
        game.Live(0.1f);
        server.Requests[2].Answer((int)Code.ServerFault);
        game.Live(2.5f);
        Assert.Empty(told);
        Assert.EndsWith($"/{(int)Op.Game_Register}", server.Requests[3].Url);
        game.Expect("HTTP 503", $"{(int)Code.ServerFault}");
    }

    private void LoadStages() => ServerSystem.RoleChapterData().Load(reply => told.Add($"stage {reply.maxStage}")).Else(_ => told.Add("no stages"));

    private void AnswerStages(int request, int stage) => server.Requests[request].Answer(10041, Wire.Write(new StagesReply(stage, [])));

    private Button ClaimButton()
    {
        var button = game.World.Scene.Add(new Node("Claim")).Add<Button>();
        // Then is tied to the button, so draw is left out once its node is destroyed, while apply
        // and end still run.
        button.Clicked += () => ServerSystem.GetChapterReward(3)
            .Ask(reply => told.Add($"apply {reply.items[0].num}"))
            .Then(button, () => told.Add("draw")).Else(_ => told.Add("fail")).Finally(() => told.Add("end"));
        return button;
    }
}
