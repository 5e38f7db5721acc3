/*
 * Tests runs on box stages, from their beginning to the result and the chests that they bring.
 * Begin writes the run straight into the player's state so that a test can name its chests, Play
 * lets the time for it pass, and Result builds the report to send. A result or a request for
 * chests has to fit the run that was begun.
 */
using Tovik.Server;

namespace Tovik.Tests.Server.Results;

public sealed class BoxRunTests : IDisposable
{
    /// <summary>
    /// Serves both as the time played and as the time claimed, so the claim is covered.
    /// </summary>
    private const int Whole = 180;

    private readonly TestServer server = TestServer.InMemory();
    private readonly Visitor me;

    public BoxRunTests()
    {
        me = server.Visit();
        me.Reach(13);
    }

    public void Dispose() => server.Dispose();

    [Fact]
    public void Its_gold_is_cut_to_the_limit_and_paid_once()
    {
        var (before, result) = (me.Held(Ledger.Gold), Result(1, gold: 1_000_000));
        var most = 5 * server.Tables._boxStageConfig[1].goldMax + 3200;
        Begin(1);
        me.Play(Whole);
        me.Ask(Op.Result, result);
        // Repeating the very same result is answered without an error but pays nothing more.
        me.Ask(Op.Result, result);
        server.ExpectFailure($"1000000 of item 2 to {most}");
        Assert.Equal(before + most, me.Held(Ledger.Gold));
        // A box run raises the highest box stage to 2 and leaves the highest normal stage at 13.
        Assert.Equal((2, Whole, 13), (me.Of<BoxStages>().highest, me.Of<BoxStages>().records[1].maxSeconds, me.Of<Tovik.Server.Stages>().highest));
    }

    [Fact]
    public void Only_the_run_that_was_begun_has_a_result_and_chests()
    {
        me.Refused(Code.ConditionNotMet, Op.Result, Result(1, 10));
        me.Refused(Code.ConditionNotMet, Op.ResultBoxStageFight, new { pass = 1, cnt = 1, stageId = 0 });
        Begin(1, 501);
        me.Play(Whole);
        me.Refused(Code.ConditionNotMet, Op.Result, Result(2, 10));
        me.Refused(Code.ConditionNotMet, Op.ResultBoxStageFight, new { pass = 1, cnt = 1, stageId = 2 });
        me.Refused(Code.NotUnderstood, Op.ResultBoxStageFight, new { pass = 1, cnt = -1, stageId = 1 });
        // Still accepted, so the refused requests above did not use up the run.
        me.Ask(Op.Result, Result(1, 10));
        // One gold more makes this a different result and not a repetition, and the run is already
        // settled.
        me.Refused(Code.ConditionNotMet, Op.Result, Result(1, 11));
    }

    [Fact]
    public void The_first_of_the_named_chests_fill_the_eight_places()
    {
        Begin(1, 501, 502, 503, 504, 505, 506);
        me.Play(Whole);
        var first = Chests(5);
        Assert.Equal([501, 502, 503, 504, 505], first.Select(box => box.boxId));
        // The run has six chests, but the first answer stands: asking for more later brings the
        // same five.
        Assert.Equal(first, Chests(6));
        Begin(1, 507, 508, 509, 510);
        me.Play(Whole);
        // Five of the eight places are taken, so only three of the four chests fit, however many
        // are asked for.
        Assert.Equal([507, 508, 509], Chests(99).Select(box => box.boxId));
        Assert.Equal(8, me.LogIn().boxStage.boxList.DistinctBy(box => box.boxInsId).Count());
    }

    private static object Result(int stageId, int gold) =>
        new[] { new { @event = BoxRunInfo.Event, info = new BoxRunInfo { stageId = stageId, isPass = 1, fightSecond = Whole, goldNum = gold } } };

    private void Begin(int stageId, params int[] chests) => me.Edit(turn => turn.Of<BoxStages>().BeginRun(turn, stageId, chests));

    private List<WonBox> Chests(int cnt) => me.Ask<WonBoxesReply>(Op.ResultBoxStageFight, new { pass = 1, cnt, stageId = 1 }).boxList;
}
