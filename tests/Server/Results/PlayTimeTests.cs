/*
 * Checks that results are believed only as far as time has passed for them. Start opens a run in
 * one of the modes, the clock is moved, and Send reports a result whose refusal comes back as a
 * Verdict instead of failing the test. Forged claims must be refused or cut, while honest ones at
 * up to double speed, after a restart or after an interruption must count in full. Cuts are logged
 * as failures, which a test has to take out with ExpectFailure.
 */
using System.Diagnostics;
using Tovik.Server;

namespace Tovik.Tests.Server.Results;

/// <summary>What a run brings follows from the time that there was for it.</summary>
public sealed class PlayTimeTests : IDisposable
{
    /// <summary>
    /// As a number of seconds it also marks a forged report: Send then adds boss kills and the last
    /// form of the weapons.
    /// </summary>
    private const int Most = int.MaxValue;
    private const int Stage = 3;

    /// <summary>
    /// Real time that passes during the flood of requests is added to the bounds, so a slow machine
    /// does not break the test.
    /// </summary>
    private readonly Stopwatch real = Stopwatch.StartNew();
    /// <summary>
    /// Not readonly, because the developer case replaces it.
    /// </summary>
    private TestServer server = TestServer.Open();
    private Visitor me;

    public PlayTimeTests()
    {
        me = server.Visit();
        me.Reach(26);
    }

    private static Dictionary<int, int> LastForms => Enumerable.Range(1, 16).ToDictionary(weapon => weapon, _ => WeaponSkillInfo.RedLevel);

    /// <summary>
    /// The length of a run is taken as the second at which the last wave of the stage starts.
    /// </summary>
    private int Whole => (int)server.Tables._waveEnemyConfig.WavesOf(server.Tables._stageConfig[Stage])[^1].startRunTime;

    public void Dispose() => server.Dispose();

    /// <summary>
    /// Seasons have a request of their own, while box runs and all other modes share Op.Result and
    /// differ in the event number. Each report claims a victory where its type has isPass.
    /// </summary>
    private Verdict Send(int mode, int seconds = Most, int claim = Most, int stage = Stage) => mode switch
    {
        RunInfo.Season => me.Try(Op.SeasonResult, new SeasonRunInfo(claim, seconds, 1)),
        RunInfo.Box => Report(BoxRunInfo.Event, new BoxRunInfo { stageId = 1, isPass = 1, fightSecond = seconds, killCount = claim, killBossCount = claim, goldNum = claim, useSkill = LastForms }),
        _ => Report(RunInfo.Event, new RunInfo { fightType = mode, stageId = stage, isPass = 1, fightSecond = seconds, killCount = claim, killBossCount = seconds == Most ? claim : 0, useSkill = seconds == Most ? LastForms : [], maxChallenge = mode == RunInfo.Challenge ? 1 : 0, items = [new(2, claim)] }),
    };

    private Verdict TakeChests() => me.Try(Op.ResultBoxStageFight, new { pass = 1, cnt = TimeBoxEntry.Places, stageId = 1 });

    private Verdict Report(int kind, object info) => me.Try(Op.Result, new[] { new { @event = kind, info } });

    /// <summary>
    /// Box and season runs have their own requests to start; for the other modes a report that
    /// holds only the type begins the run.
    /// </summary>
    private void Start(int mode)
    {
        if (mode == RunInfo.Box)
            me.Try(Op.StartBoxStageFight, new { stageId = 1 });
        else if (mode == RunInfo.Season)
            me.Try(Op.SeasonStartGame, new { item = 0 });
        else
            me.Report(new RunInfo { fightType = mode });
    }

    [Theory]
    [InlineData(RunInfo.Normal)]
    [InlineData(RunInfo.Challenge)]
    [InlineData(RunInfo.Daily)]
    [InlineData(RunInfo.Box)]
    [InlineData(RunInfo.Season)]
    public void Ten_seconds_of_forged_results_bring_what_twenty_seconds_of_play_can(int mode)
    {
        // Plenty of stamina and tickets, so that time alone limits the number of runs.
        me.Grant(Stamina.Id, 10_000);
        me.Grant(SeasonPrice.Ticket, 10_000);
        var (gold, stage, boxStage) = (me.Held(Ledger.Gold), mode == RunInfo.Daily ? server.Look(me.Name, turn => DailyChallenge.StageOn(turn, turn.Today).stageId) : Stage, me.Of<BoxStages>().highest);
        real.Restart();
        var accepted = 0;
        for (var second = 0; second < 10; second++, server.Clock.Move(TimeSpan.FromSeconds(1)))
            for (var i = 0; i < 20; i++)
            {
                Start(mode);
                // The claim is lower in each of the 200 attempts, so none is an exact repetition
                // of an earlier result.
                accepted += Send(mode, claim: Most - 20 * second - i, stage: stage).Refused == null ? 1 : 0;
                TakeChests();
            }
        while (server.HasFailed)
            server.ExpectFailure("cut");

        // Ten seconds on the moved clock and the real ones, doubled for double speed, with six to
        // spare: 26 if less than a second really passed.
        var seconds = 2 * (10 + (int)real.Elapsed.TotalSeconds) + 6;
        // The lower bound matters too: a server that refused everything would otherwise pass.
        Assert.InRange(accepted, 1, seconds / PlayTime.Shortest);
        Assert.InRange(me.Total(Enums.TaskOverAllType.EnemyKill), 0, 60 * seconds);
        // The first boss comes after a minute, and with him the first chest.
        Assert.True(seconds > 60 || me.Total(Enums.TaskOverAllType.EnemyKill_Boss) + me.Of<BoxStages>().boxes.Count == 0);
        Assert.InRange(me.Of<Collection>().weapons.Count, 0, seconds / WeaponSkillInfo.RedLevel);
        // A defeat pays half the award, however early it comes, and each kill up to three.
        Assert.InRange(me.Held(Ledger.Gold) - gold, 0, accepted * 4 * server.Tables._dailyStageConfig.Rows.Max(row => row.VictoryGold) + 3 * 60 * seconds + 1000);
        // Victories were claimed throughout, yet none may count and no further box stage may open.
        Assert.Equal((0, boxStage), (me.Total(Enums.TaskOverAllType.Result_Success), me.Of<BoxStages>().highest));
        Assert.False(me.Of<Season>().isPassed);
    }

    [Theory]
    [InlineData("double speed")]
    [InlineData("a day later")]
    [InlineData("after a restart")]
    [InlineData("clock set back")]
    [InlineData("developer")]
    public void An_honest_run_counts_in_full(string way)
    {
        if (way == "developer")
        {
            server.Dispose();
            server = TestServer.Open(developer: true);
            me = server.Visit();
            me.Reach(26);
        }
        // Both runs are open over the same stretch of time, and the battle and the chests below
        // must both be granted from it.
        Start(RunInfo.Box);
        Start(RunInfo.Normal);
        // Half the length is enough at double speed. The other cases give no time at all, a clock
        // that runs backwards, or far more than is needed.
        server.Clock.Move(way switch
        {
            "developer" => TimeSpan.Zero,
            "clock set back" => TimeSpan.FromHours(-1),
            "a day later" => TimeSpan.FromDays(1),
            _ => TimeSpan.FromSeconds(Whole / 2.0),
        });
        if (way == "after a restart")
        {
            server.Restart();
            me = server.Visit();
        }

        Send(RunInfo.Normal, Whole, 2000);
        TakeChests();

        var record = me.Of<Tovik.Server.Stages>().records[Stage];
        Assert.Equal((Whole, 2000, 1), (record.maxSeconds, record.maxKills, me.Total(Enums.TaskOverAllType.Result_Success)));
        // The 150 gold of a new player and the 2,000 claimed, without a cut.
        Assert.Equal(150 + 2000, me.Held(Ledger.Gold));
        Assert.Equal(3, me.Of<BoxStages>().boxes.Count);
    }

    [Fact]
    public void A_run_that_was_interrupted_is_still_won_after_one_on_another_device_and_no_time_counts_twice()
    {
        Start(RunInfo.Normal);
        server.Clock.Move(TimeSpan.FromSeconds(Whole / 2.0));
        Start(RunInfo.Normal);
        var stamina = me.Held(Stamina.Id);
        server.Clock.Move(TimeSpan.FromSeconds(20));
        // 20 seconds at double speed cover these 40. The result after it needs the half length
        // that passed before the second start, so that time must not be lost.
        Send(RunInfo.Normal, 40, 1, stage: 2);
        Send(RunInfo.Normal, Whole, 2);
        // Both were paid when they began.
        Assert.Equal((1, stamina), (me.Total(Enums.TaskOverAllType.Result_Success), me.Held(Stamina.Id)));

        // However long he was away, no more than one run is in stock.
        server.Clock.Move(TimeSpan.FromDays(30));
        for (var i = 0; i < 5; i++)
            Send(RunInfo.Normal, Whole, 3 + i);
        while (server.HasFailed)
            server.ExpectFailure("cut");
        // The first victory and two of the five later ones, although a month has passed.
        Assert.Equal(3, me.Total(Enums.TaskOverAllType.Result_Success));
    }

    [Fact]
    public void Of_many_battles_that_were_begun_at_once_one_is_won_in_the_time_of_one()
    {
        for (var i = 0; i < 5; i++)
            Start(RunInfo.Normal);
        server.Clock.Move(TimeSpan.FromSeconds(Whole / 2.0));
        // The kills and gold differ from one report to the next, so these are five separate claims
        // and not one repeated.
        for (var i = 0; i < 5; i++)
            Send(RunInfo.Normal, Whole, 1 + i);
        while (server.HasFailed)
            server.ExpectFailure("cut");
        Assert.Equal(1, me.Total(Enums.TaskOverAllType.Result_Success));
    }

    [Theory]
    [InlineData(RunInfo.Normal)]
    [InlineData(RunInfo.Challenge)]
    public void A_victory_on_a_long_stage_that_was_interrupted_in_its_last_moment_counts_after_a_whole_battle_elsewhere(int mode)
    {
        // The stage with a challenge whose last wave starts latest, the hardest case for keeping
        // the time of an interrupted run.
        var stage = server.Tables._stageConfig.Rows.Where(stage => stage.isHaveChallenge).MaxBy(stage => server.Tables._waveEnemyConfig.WavesOf(stage)[^1].startRunTime)!.stageId;
        var whole = (int)server.Tables._waveEnemyConfig.WavesOf(server.Tables._stageConfig[stage])[^1].startRunTime;
        me.Reach(stage + 1);
        foreach (var device in (int[])[mode, RunInfo.Normal])
        {
            Start(device);
            server.Clock.Move(TimeSpan.FromSeconds(whole));
        }
        // The battle begun last is reported first, and the time of the earlier one must outlast
        // it.
        Send(RunInfo.Normal, whole, 1, stage);
        Send(mode, whole, 2, stage);
        Assert.Equal(2, me.Total(Enums.TaskOverAllType.Result_Success));
    }

    [Fact]
    public void Loot_that_no_run_can_bring_is_one_word_in_the_log()
    {
        server.Clock.Move(TimeSpan.FromHours(1));
        // 28,000 ids that no run brings and, last, 100 gold that one can.
        var items = Enumerable.Range(100_000, 28_000).Select(id => new Item(id, 1)).Append(new(2, 100)).ToList();

        Report(RunInfo.Event, new RunInfo { stageId = Stage, fightSecond = 100, killCount = 100, items = items });

        server.ExpectFailure("cut: 28000 items that no run brings.");
        // 150 + 100: the gold is still paid although the rest of the list is dropped.
        Assert.Equal(250, me.Held(Ledger.Gold));
    }
}
