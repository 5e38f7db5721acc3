/*
 * Plays runs against an in-memory server and checks what they cost, what they bring and which
 * chests they open. A RunInfo without a stageId announces a start, and one with a stageId reports
 * a result. The server has to match the two, also across logins, so that a run is paid once and
 * credited once. The numbers build on a fresh account with 150 gold (item 2), 100 diamonds (item
 * 1) and 30 stamina (item 6). A normal run costs 5 stamina after a free first one, a daily run 10,
 * and a challenge nothing.
 */
using Tovik.Server;
using static Tovik.Tables.Enums.TaskOverAllType;

namespace Tovik.Tests.Server;

public sealed class RunTests : IDisposable
{
    private readonly TestServer server = TestServer.InMemory();
    private readonly Visitor visitor;

    public RunTests() => visitor = server.Visit();

    /// <summary>
    /// Each read is a new request, so a test that moves the clock has to keep the earlier reply in
    /// a variable to compare with it.
    /// </summary>
    private DailyChallengeReply Daily => visitor.Ask<DailyChallengeReply>(Op.GetDailyChallengeData);

    public void Dispose() => server.Dispose();

    /// <summary>Nobody wins sooner.</summary>
    private int LengthOf(StageInfo stage) => (int)server.Tables._waveEnemyConfig.WavesOf(stage)[^1].startRunTime;

    /// <summary>
    /// Ends ten seconds after the last wave has begun, so the time fits a win. The 200 of item 2
    /// are what the tests look for in the gold.
    /// </summary>
    private RunInfo Won(int stage) => new() { stageId = stage, isPass = 1, fightSecond = LengthOf(server.Tables._stageConfig[stage]) + 10, killCount = 900, killBossCount = 1, maxWave = 9, items = [new(2, 200)] };

    [Fact]
    public void A_win_is_credited_once_and_opens_the_next_stage_and_its_chest()
    {
        // Until stage 1 is won, both stage 2 and the chest are closed.
        visitor.Refused(Code.ConditionNotMet, Won(2));
        visitor.Refused(Code.ConditionNotMet, Op.GetChapterReward, new { index = 1 });

        visitor.Accepted(Won(1));
        visitor.LogIn();
        // The same result comes again after a new login and is credited once: 150 + 200 gold and
        // 900 kills, not 1800. Stamina is still 30, as the first run is free.
        visitor.Accepted(Won(1));

        Assert.Equal((350, 30, 900, 1), (visitor.Held(2), visitor.Held(6), visitor.Total(EnemyKill), visitor.Total(LevelPass_Main)));
        var chest = visitor.Ask<ItemsReply>(Op.GetChapterReward, new { index = 1 }).items;
        Assert.Equal(100 + chest.Single(item => item.id == 1).num, visitor.Held(1));
        visitor.Refused(Code.AlreadyTaken, Op.GetChapterReward, new { index = 1 });
        // A second run with fewer kills and no waves leaves the 900 kills and wave 9 on record,
        // while the time becomes 200 seconds.
        visitor.Accepted(new RunInfo { stageId = 1, fightSecond = 200, killCount = 5 });
        Assert.Equal(
            """{"maxStage":2,"stageList":[{"stageId":1,"maxWave":9,"maxFightSecond":200,"killCount":900,"pickWaveRewardList":[1],"maxChallenge":0,"challengeReward":[],"isBuyStageGift":"FALSE","isPass":"FALSE"}]}""",
            Wire.Write(visitor.Ask(Op.RoleChapterData)));
    }

    [Fact]
    public void Every_run_but_the_first_is_paid_at_its_start_or_else_with_its_result()
    {
        // This result is the free first run. The start after it costs 5 and leaves 25.
        visitor.Accepted(new RunInfo { stageId = 1 });
        visitor.Accepted(new RunInfo());
        Assert.Equal(25, visitor.Held(6));
        visitor.LogIn();
        // Belongs to the start above, which has paid for it, although a login lies between them.
        visitor.Accepted(Won(1));
        Assert.Equal(25, visitor.Held(6));

        // After a start the same text is a run of its own.
        visitor.Accepted(new RunInfo());
        visitor.Accepted(Won(1));
        // No start was sent for this one, so the result itself is charged. Two more runs make 25 -
        // 5 - 5 = 15 stamina, and three wins make 150 + 3 * 200 = 750 gold.
        visitor.Accepted(Won(2));
        Assert.Equal((15, 750), (visitor.Held(6), visitor.Held(2)));

        // Leaves 1 stamina, too little for a run whether it is announced or only reported.
        visitor.Edit(turn => turn.Ledger.Pay(6, 14));
        visitor.Refused(Code.NotEnough, new RunInfo());
        visitor.Refused(Code.NotEnough, Won(3));
    }

    /// <summary>The first device was closed in its battle. On the second one is given up, and another goes on.</summary>
    [Theory]
    [InlineData(RunInfo.Normal)]
    [InlineData(RunInfo.Daily)]
    public void A_battle_goes_on_and_is_paid_however_many_were_begun_elsewhere(int fightType)
    {
        // Uses up the free first run, so that the starts below have a price.
        visitor.Accepted(new RunInfo { stageId = 1 });
        var stage = fightType == RunInfo.Daily ? Daily.stage.id : 1;
        visitor.Accepted(new RunInfo { fightType = fightType });
        visitor.LogIn();
        visitor.Accepted(new RunInfo());
        visitor.Accepted(new RunInfo());
        // With no stamina left, the two results can be accepted only because their starts were
        // paid before.
        visitor.Edit(turn => turn.Ledger.Pay(Stamina.Id, turn.Ledger.Held(Stamina.Id)));

        visitor.Accepted(new RunInfo { stageId = 1, fightSecond = 20 });
        visitor.Accepted(new RunInfo { fightType = fightType, stageId = stage, fightSecond = 130 });

        Assert.Equal((0, fightType == RunInfo.Daily ? 1 : 0), (visitor.Held(Stamina.Id), Daily.fightCnt));
    }

    /// <summary>The answer to the first one's result was lost, and it starts again only after the second has played.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    public void A_result_is_paid_once_also_when_another_device_has_played_meanwhile(int battles)
    {
        visitor.Accepted(new RunInfo());
        visitor.Accepted(Won(1));
        var gold = visitor.Held(2);
        visitor.LogIn();
        for (var battle = 0; battle < battles; battle++)
        {
            visitor.Accepted(new RunInfo());
            // These results bring no items, so the gold noted above would change only if the first
            // win were paid again.
            visitor.Accepted(new RunInfo { stageId = 1, fightSecond = 20 + battle });
        }
        visitor.Accepted(new RunInfo());
        visitor.LogIn();

        // Has to be recognised as the old result although a newer start is open, and must leave
        // that start to the run below.
        visitor.Accepted(Won(1));

        Assert.Equal(gold, visitor.Held(2));
        // The run that the second has begun is still paid.
        var stamina = visitor.Held(6);
        visitor.Accepted(Won(2));
        Assert.Equal((gold + 200, stamina), (visitor.Held(2), visitor.Held(6)));
    }

    [Fact]
    public void Loot_above_its_limits_is_cut()
    {
        var stage = server.Tables._stageConfig[1];
        // Single fails the test when the award names the item twice or not at all.
        int Award(int id) => stage.passAward.Single(item => item.itemId == id).number;
        // Item 2 is named twice with int.MaxValue, so a limit on single entries would not be
        // enough, and adding the two in an int would overflow.
        int[] ids = [2, 2, 7, 1, 101, 4, 402, 1010101];

        visitor.Accepted(Won(1) with { killCount = 2999, items = [.. ids.Select(id => new Item(id, int.MaxValue)), new(3, -1)] });

        server.ExpectFailure("3 items that no run brings");
        var login = visitor.LogIn();
        // Heroes, VIP and cards raise the gold by 245 percent and the experience by 35.
        Assert.Equal(150 + Award(2) * 345 / 100 + 200 + 3 * 2999 + 5 * stage.goldMax + 3200, login.gold);
        // Experience is rounded up, whereas the integer division by 100 above rounds the gold
        // down.
        Assert.Equal((int)Math.Ceiling(1.35 * Award(7)) + 200, login.expr);
        Assert.Equal((100 + 20 * 20, 20 * 3, 1, 0), (login.diamonds, login.cntWuQiQuan, login.silverKeyCnt, login.goldKeyCnt));
        // No equipment has come and 401 is still the only hero, so 1010101 and 402 were dropped
        // and not just cut to a smaller number.
        Assert.Empty(login.equipment);
        Assert.Equal([401], visitor.Of<Heroes>().owned.Keys);
    }

    [Fact]
    public void A_forged_result_counts_no_more_than_a_very_good_run()
    {
        const int Most = int.MaxValue;
        // The 5000 seconds go on record as 240 and the kills as 14400. The totals take the cut
        // numbers too, so that a forged report cannot fill a task counter beyond what the record
        // allows.
        visitor.Accepted(new RunInfo { stageId = 1, fightSecond = 5000, killCount = Most, killBossCount = Most, maxWave = Most, qiDaoCnt = Most, items = [new(2, Most)] });

        server.ExpectFailure($"{Most} kills to 14400");
        var record = visitor.Of<Tovik.Server.Stages>().records[1];
        Assert.Equal((240, 14400, 109), (record.maxSeconds, record.maxKills, record.maxWave));
        Assert.Equal((14400, 50, 6), (visitor.Total(EnemyKill), visitor.Total(EnemyKill_Boss), visitor.Total(TovikSkill_Region)));
        // A range is enough here: it shows that a run of this kind still earns gold, but nowhere
        // near the int.MaxValue it claims.
        Assert.InRange(visitor.Held(2), 1000, 60_000);
    }

    [Fact]
    public void A_run_of_seconds_opens_one_last_form_whatever_levels_it_names()
    {
        // Three skills claim level 6, yet five seconds open a single entry. The int.MinValue is
        // the lowest level that an int can name.
        visitor.Accepted(new RunInfo { stageId = 1, fightSecond = 5, useSkill = new() { [5] = int.MinValue, [6] = 6, [7] = 6, [8] = 6 } });

        server.ExpectFailure("2 options");
        Assert.Single(visitor.LogIn().tujian);

        // Some days begin with two of them.
        var daily = new RunInfo { fightType = RunInfo.Daily, stageId = Daily.stage.id, fightSecond = 5, useSkill = new() { [6] = 6, [7] = 6, [8] = 1 } };
        visitor.Accepted(daily);
        // The daily run adds two entries to the one from before, where a normal run of the same
        // five seconds opened one.
        Assert.Equal(3, visitor.LogIn().tujian.Count);
    }

    [Fact]
    public void The_last_stage_is_marked_so_that_its_chest_opens()
    {
        var last = server.Tables._stageConfig.MaxStageNum();
        var chest = new { index = server.Tables._stageRewardConfig.GetInfoList(last)[0].indexId };
        // Going past the last stage in this way does not count as winning it, so the chest stays
        // closed until the result below.
        visitor.Reach(last + 5);
        visitor.Refused(Code.ConditionNotMet, Op.GetChapterReward, chest);

        visitor.Accepted(Won(last));

        var stages = visitor.LogIn().stage;
        // No stage follows, so maxStage cannot rise to show the win and isPass has to. After a win
        // of stage 1 it is the other way round: maxStage is 2 and isPass stays false.
        Assert.Equal((last, true), (stages.maxStage, stages.stageList.Single().isPass));
        visitor.Ask(Op.GetChapterReward, chest);
    }

    [Fact]
    public void A_challenge_is_free_goes_step_by_step_and_brings_only_its_chests()
    {
        // The win carries 200 gold and a skill at level 6, so that the test can show that neither
        // arrives in a challenge.
        RunInfo Step(int stage, int step) => Won(stage) with { fightType = RunInfo.Challenge, maxChallenge = step, useSkill = new() { [6] = 6 } };
        visitor.Reach(3);
        // Having reached stage 3 is not enough, it must be behind the player, hence the 4 below.
        // Stage 2 is refused even then, and step 2 cannot come before step 1.
        visitor.Refused(Code.ConditionNotMet, Step(3, 1));
        visitor.Reach(4);
        visitor.Refused(Code.ConditionNotMet, Step(2, 1));
        visitor.Refused(Code.ConditionNotMet, Step(3, 2));
        // A try without a pass is accepted but does not open the chest of its step.
        visitor.Accepted(Step(3, 1) with { isPass = 0 });
        visitor.Refused(Code.ConditionNotMet, Op.GetChapterChallengeAward, new { stageId = 3, challenge = 1 });

        // The last 1 plays a passed step again, which is allowed, while a fourth step is refused
        // below.
        foreach (var step in (int[])[1, 2, 3, 1])
            visitor.Accepted(Step(3, step));

        visitor.Refused(Code.ConditionNotMet, Step(3, 4));
        // Gold and stamina are those of a fresh account, so five accepted tries have cost and
        // brought nothing.
        Assert.Equal((150, 30, 0), (visitor.Held(2), visitor.Held(6), visitor.LogIn().tujian.Count));
        Assert.Equal(
            server.Tables._stageConfig[3].difficulityAward_3.Select(item => new Item(item.itemId, item.number)),
            visitor.Ask<ItemsReply>(Op.GetChapterChallengeAward, new { stageId = 3, challenge = 3 }).items);
        visitor.Refused(Code.AlreadyTaken, Op.GetChapterChallengeAward, new { stageId = 3, challenge = 3 });
    }

    [Fact]
    public void The_daily_challenge_counts_tries_and_opens_boxes_by_time_and_by_a_pass()
    {
        var (today, start) = (Daily, new RunInfo { fightType = RunInfo.Daily });
        var whole = LengthOf(server.Tables._dailyStageConfig[today.stage.id]);
        var boxes = today.rewards.ConvertAll(box => new { box.id });
        // The clock starts at noon, so twelve hours are left until the challenge changes. The
        // tests around midnight depend on this too.
        Assert.Equal(12 * 3600, today.continueSeconds);
        // Another account gets the same text, so the challenge follows from the date and not from
        // the player.
        Assert.Equal(Wire.Write(today), Wire.Write(server.Visit("other").Ask(Op.GetDailyChallengeData)));

        visitor.Accepted(start);
        // A result for a stage that is not today's is refused and uses up no try: the count below
        // is 2.
        visitor.Refused(Code.ConditionNotMet, start with { stageId = today.stage.id + 1 });
        // 130 seconds open the first box but not yet the second.
        visitor.Accepted(start with { stageId = today.stage.id, fightSecond = 130 });
        visitor.Ask(Op.GetDailyChallengeAward, boxes[0]);
        visitor.Refused(Code.AlreadyTaken, Op.GetDailyChallengeAward, boxes[0]);
        visitor.Refused(Code.ConditionNotMet, Op.GetDailyChallengeAward, boxes[1]);
        // This result had no start and pays its own 10 stamina, which makes 20 with the start
        // above.
        visitor.Accepted(start with { stageId = today.stage.id, fightSecond = whole, isPass = 1 });

        Assert.Equal((2, new DailyStageEntry(today.stage.id, whole, true), 20), (Daily.fightCnt, Daily.stage, visitor.Total(PowCut)));
        // State 1 is the box that was taken and 2 one that can be opened. On a new day they show
        // 0.
        Assert.Equal([1, 2, 2], Daily.rewards.Select(box => box.state));
        visitor.Refused(Code.UsedUpToday, start);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_daily_run_over_midnight_brings_its_loot_and_leaves_the_new_day_alone(bool isReported)
    {
        var yesterday = Daily;
        if (isReported)
            visitor.Accepted(new RunInfo { fightType = RunInfo.Daily });
        // Noon and 13 hours make one o'clock on the next day.
        server.Clock.Move(TimeSpan.FromHours(13));

        // The stage tells that the run belongs to yesterday, so its 200 gold is paid while today's
        // tries, time and pass stay untouched.
        visitor.Accepted(Won(yesterday.stage.id) with { fightType = RunInfo.Daily });

        Assert.Equal((350, 0, 0, false), (visitor.Held(2), Daily.fightCnt, Daily.stage.useTime, Daily.stage.isPass));
        Assert.True(Daily.stage.id != yesterday.stage.id && Daily.deBuffer != yesterday.deBuffer && Daily.buffer != yesterday.buffer);
        Assert.All(Daily.rewards, box => Assert.Equal(0, box.state));
        // That day had no more than two, and a day later it is too late.
        var other = new RunInfo { fightType = RunInfo.Daily, stageId = yesterday.stage.id, fightSecond = 20 };
        visitor.Accepted(other);
        visitor.Refused(Code.ConditionNotMet, other with { fightSecond = 30 });
        // Yesterday's two runs cost 10 each, at the start or with the result, so both cases of the
        // theory come to 20.
        Assert.Equal((0, 20), (Daily.fightCnt, visitor.Total(PowCut)));
        var today = Daily.stage.id;
        // A result is still taken on the day after its challenge, but not two days later.
        server.Clock.Move(TimeSpan.FromDays(2));
        visitor.Refused(Code.ConditionNotMet, other with { stageId = today });
    }

    [Fact]
    public void What_is_bought_in_a_challenge_is_paid_also_after_a_run_that_was_given_up()
    {
        visitor.Accepted(new RunInfo { stageId = 1 });
        visitor.Accepted(new RunInfo());
        visitor.Ask(Op.InsideGradeUp, new { num = 50, times = 0 });
        visitor.Accepted(new RunInfo { fightType = RunInfo.Challenge });
        // The same request as in the normal run, but the new start makes it a purchase of its own:
        // 50 + 50 = 100.
        visitor.Ask(Op.InsideGradeUp, new { num = 50, times = 0 });
        Assert.Equal(100, visitor.Total(DiamondCut));

        // It costs nothing, and two runs beside it stay paid.
        visitor.Accepted(new RunInfo());
        visitor.Accepted(new RunInfo { fightType = RunInfo.Challenge });
        // The two results use up the two normal starts, at 5 stamina each. The challenge starts
        // among them neither cover a normal result nor cancel a paid start.
        visitor.Accepted(new RunInfo { stageId = 1, fightSecond = 60 });
        visitor.Accepted(new RunInfo { stageId = 1, fightSecond = 70 });
        Assert.Equal(10, visitor.Total(PowCut));
    }

    /// <summary>Of the later one only the result arrives.</summary>
    [Fact]
    public void A_daily_run_that_was_given_up_does_not_stand_in_for_a_later_one()
    {
        var start = new RunInfo { fightType = RunInfo.Daily };
        visitor.Accepted(start);
        server.Clock.Move(TimeSpan.FromDays(1));
        var result = start with { stageId = Daily.stage.id, fightSecond = 130 };

        // Yesterday's start does not cover today's stage, so this result pays another 10 and the
        // stamina spent is 20. Its repeat below adds neither a try nor a price.
        visitor.Accepted(result);
        visitor.Accepted(result);

        Assert.Equal((1, 130, 20), (Daily.fightCnt, Daily.stage.useTime, visitor.Total(PowCut)));
        // The first one may go on yet, and is paid.
        var yesterday = server.Look(visitor.Name, turn => DailyChallenge.StageOn(turn, new(turn.Today.Date.AddDays(-1))).stageId);
        // Covered by the start of that day, so nothing is charged, and today's count stays at 1.
        visitor.Accepted(result with { stageId = yesterday });
        Assert.Equal((1, 20), (Daily.fightCnt, visitor.Total(PowCut)));
    }

    [Fact]
    public void A_result_opens_the_forms_of_its_weapons_and_uses_up_a_trial()
    {
        // Put straight into the account, so that the run has a trial to use up.
        visitor.Edit(turn => turn.Of<Trial>().weapon = 1010604);

        visitor.Accepted(Won(1) with { useSkill = new() { [6] = 6, [5] = 5, [18] = 6, [19] = 6, [101] = 5 } });

        // Of the five skills named, 6 and 5 get an entry. The fourth value is 1 for the one at
        // level 6 and 0 for the one at level 5, and type 1 is refused for the latter below.
        Assert.Equal([new(6, 1, 0, 1, 0), new(5, 1, 0, 0, 0)], visitor.LogIn().tujian);
        Assert.Equal(1, visitor.Login.tryEqt.isUse);
        visitor.Refused(Code.ConditionNotMet, Op.GetSkillCollectRewarrd, new { id = 5, type = 1 });
        visitor.Refused(Code.ConditionNotMet, Op.GetSkillCollectRewarrd, new { id = 6, type = 2 });
        int[] types = [0, 1, 2];
        // ToList sends each request once and in this order. Type 2 was refused above and is given
        // now that types 0 and 1 have been taken.
        Assert.Equal([15, 15, 30], types.Select(type => visitor.Ask<ItemsReply>(Op.GetSkillCollectRewarrd, new { id = 6, type }).items.Single().num).ToList());
        // Bringing the skill to level 6 again does not renew its rewards.
        visitor.Accepted(Won(2) with { useSkill = new() { [6] = 6 } });
        Assert.All(types, type => visitor.Refused(Code.AlreadyTaken, Op.GetSkillCollectRewarrd, new { id = 6, type }));
    }

    [Fact]
    public void The_last_line_of_a_dialogue_on_a_reached_stage_is_kept_and_reveals_its_weapon()
    {
        visitor.Refused(Code.ConditionNotMet, Op.SubmitStoryRecord, new { id = 122 });
        visitor.Refused(Code.ConditionNotMet, Op.SubmitStoryRecord, new { id = 221 });

        visitor.Reach(3);
        Assert.Same(Reply.None, visitor.Ask(Op.SubmitStoryRecord, new { id = 333 }));
        // A lower id that comes later is accepted, but storyId stays at 333.
        visitor.Ask(Op.SubmitStoryRecord, new { id = 123 });

        Assert.Equal(333, visitor.LogIn().storyId);
        Assert.Equal([new(6, 1, 0, 0, 0)], visitor.Login.tujian);
    }

    [Fact]
    public void Power_ups_open_at_stage_4_and_a_grade_up_costs_the_servers_own_price()
    {
        visitor.Reach(3);
        visitor.Refused(Code.NotOpenYet, Op.InsidePowerUp, new { times = 0 });
        visitor.Reach(4);
        visitor.Ask(Op.InsidePowerUp, new { times = 0 });
        // The count belongs to the run and not to the day: after two days the next power-up is
        // still the second.
        server.Clock.Move(TimeSpan.FromDays(2));
        Assert.Equal((2, 2), (visitor.Ask<PowerUpReply>(Op.InsidePowerUp, new { times = 1 }).times, visitor.LogIn().temporaryEnhance.times));

        // An offer of 1 is refused and not charged. At 50 each, two purchases use up the 100
        // diamonds, so the third fails for want of them.
        visitor.Refused(Code.ConditionNotMet, Op.InsideGradeUp, new { num = 1, times = 0 });
        visitor.Ask(Op.InsideGradeUp, new { num = 50, times = 0 });
        Assert.Equal(new PaidItemReply(new(1, 50)), visitor.Ask(Op.InsideGradeUp, new { num = 50, times = 1 }));
        visitor.Refused(Code.NotEnough, Op.InsideGradeUp, new { num = 50, times = 2 });
        Assert.Equal(100, visitor.Total(DiamondCut));
    }

    [Fact]
    public void What_a_run_has_taken_is_paid_once_also_when_its_answer_was_lost()
    {
        visitor.Reach(4);
        // The second round sends the same requests with the same times, as a client does that got
        // no answer, and must neither count nor charge again.
        for (var ask = 0; ask < 2; ask++)
        {
            Assert.Equal(1, visitor.Ask<PowerUpReply>(Op.InsidePowerUp, new { times = 0 }).times);
            // The game has not heard of the price yet, so it is told again.
            Assert.Equal(new PaidItemReply(new(1, 50)), visitor.Ask(Op.InsideGradeUp, new { num = 50, times = 0 }));
        }
        Assert.Equal((50, 50), (visitor.Total(DiamondCut), visitor.LogIn().diamonds));
        // The login above has already told the balance of 50, so the same request now names a
        // price of 0 where it named 50 before.
        Assert.Equal(new PaidItemReply(new(1, 0)), visitor.Ask(Op.InsideGradeUp, new { num = 50, times = 0 }));
    }
}
