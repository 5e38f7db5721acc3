using Tovik.Server;

namespace Tovik.Samples;

/// <summary>
/// The way of a player who pays nothing and spends what he earns, by the server's own operations. He plays once a day, until his
/// stamina is gone or the evening is over; what his runs bring is told to him.
/// </summary>
public sealed class Life : IDisposable
{
    public static readonly DateTimeOffset Begins = new(2025, 1, 6, 18, 0, 0, TimeSpan.Zero);

    /// <summary>He comes back for each difficulty of a challenge when he is this many stages further, and wins at the second try.</summary>
    public static readonly IReadOnlyList<int> ChallengesAfter = [2, 5, 7];

    /// <summary>Of a dozen lives this one is nearest to their average.</summary>
    public const int OrdinaryLuck = 9;

    /// <summary>Two hours, challenges and daily stages included.</summary>
    private const int BattlesADay = 16;
    private const int MostLevels = 5;
    private const int LooksADay = 4;
    private const int BoxRunsADay = 3;

    private readonly ServerClock clock = new(Begins);
    private DateTimeOffset looked = Begins;
    private readonly List<bool> fortunes = [];
    private readonly ConfigTables tables;
    private readonly GameServer server;
    private readonly Visitor me;
    private readonly Spender spender;

    private float defeatsDue;
    private float dailyDefeatsDue;
    private float boxDefeatsDue;
    private int battles;
    private int battlesToday;

    /// <summary>What the server complains of.</summary>
    private string? complaint;

    /// <param name="tables">Other rules than the game's own.</param>
    /// <param name="luck">With another number the same life has other draws.</param>
    public Life(ConfigTables? tables = null, int luck = OrdinaryLuck)
    {
        this.tables = tables ?? ConfigAssetsMgr.BuiltIn;
        server = new(new(this.tables, Library.Folder) { Clock = clock, Chance = new(luck), Log = (failed, line) => complaint ??= failed ? line : null });
        me = server.Realm.Visit(SampleAccount.Name);
        spender = new(me, this.tables);
    }

    /// <summary>The highest that he has reached.</summary>
    public int Stage => me.Of<Stages>().highest;

    /// <summary>His first is 1.</summary>
    public int Day => (looked - Begins).Days + 1;

    public Purse Purse => new(
        me.Of<Role>().level, spender.GoldSpent, me.Held(Ledger.Gold), me.Held(PetShards.Id),
        me.Held((int)Enums.CurrencyType.Arcana_Small), me.Held((int)Enums.CurrencyType.Arcana_Big));

    public Arrival Now => new(Stage, battles, server.Realm.Edit(me.Name, turn => turn.Snapshot()), [.. fortunes]);

    private IEnumerable<TalentInfo> Learned => me.Of<Talents>().learned.Select(id => tables._talentConfig[id]);

    /// <summary>He who has come to a stage at the wanted pace.</summary>
    public static Arrival At(int stage)
    {
        using var life = new Life();
        life.Reach(stage);
        return life.Now;
    }

    /// <summary>The same for each stage in turn.</summary>
    public static IEnumerable<Arrival> Arrivals(ConfigTables? tables = null, int luck = OrdinaryLuck)
    {
        using var life = new Life(tables, luck);
        foreach (var stage in life.tables._stageConfig.Keys)
        {
            life.Reach(stage);
            yield return life.Now;
        }
    }

    /// <summary>Lives on at the wanted pace, without playing a run.</summary>
    public void Reach(int stage)
    {
        while (Stage < Math.Min(stage, tables._stageConfig.MaxStageNum()))
            Pass(Odds.Expected(tables._stageConfig[Stage], Pace.Share(Stage)).WithBounties(Learned));
    }

    /// <summary>Lives through his highest stage: as many defeats as it takes on average, the win, and all that it opens.</summary>
    public void Pass(Odds odds)
    {
        var stage = Stage;
        for (defeatsDue += 1 / odds.Share - 1; defeatsDue >= 0.5f && odds.Defeats.Count > 0; defeatsDue--)
            FightWhenRested(odds.Defeats[battles % odds.Defeats.Count]);
        FightWhenRested(odds.Wins[battles % odds.Wins.Count]);
        fortunes.Add(true);
        foreach (var chest in tables._stageRewardConfig.GetInfoList(stage))
            me.Ask(Op.GetChapterReward, new { index = chest.indexId });
        if (stage >= GameParam.UnLockChapter_Challenge)
            TakeChallenges(stage);
        spender.Spend();
    }

    /// <summary>Lives on at the wanted pace until such a day. The last stage he plays again and again.</summary>
    public void LiveTo(int day)
    {
        while (Day < day)
        {
            var odds = Odds.Expected(tables._stageConfig[Stage], Pace.Share(Stage)).WithBounties(Learned);
            if (!me.Of<Stages>().IsPassed(Stage))
                Pass(odds);
            else
                FightWhenRested((IsLost(ref defeatsDue, odds) ? odds.Defeats : odds.Wins)[0]);
        }
    }

    public void Dispose() => server.Dispose();

    /// <summary>Defeats come whole: what is left over of an average is carried on.</summary>
    private static bool IsLost(ref float due, Odds odds)
    {
        var isLost = (due += 1 - odds.Share) >= 1;
        due %= 1;
        return isLost;
    }

    private void FightWhenRested(RunInfo result)
    {
        while (battlesToday >= BattlesADay || me.Held(Stamina.Id) < tables.GetCommonParam().playGamePowPay)
        {
            battlesToday = 0;
            // His boxes and the pets' tree get a look between the battles, too.
            for (var look = 0; look < LooksADay; look++)
            {
                // What he has played is a part of the day.
                looked += TimeSpan.FromDays(1) / LooksADay;
                clock.Move(looked - clock.GetUtcNow());
                spender.TendBoxes();
                spender.PickFruit();
            }
            for (var run = 0; run < BoxRunsADay; run++)
                PlayBoxes();
            if (Stage > GameParam.UnLockChapter_DailyStage)
                PlayDaily();
        }
        Fight(result);
    }

    private void Fight(RunInfo result)
    {
        Report(new() { fightType = result.fightType });
        Report(Favour(result));
        battles++;
        battlesToday++;
        if (!result.IsPassed && result.fightType != RunInfo.Challenge)
            fortunes.Add(false);
        while (me.Ask<LevelUpReply>(Op.RoleLevelUp).addLv > 0)
            spender.Spend();
        spender.Spend();
    }

    /// <summary>Goals ask for three weapons at their highest level: he takes them by turns.</summary>
    private RunInfo Favour(RunInfo result) => (battles % 3) switch
    {
        0 => result with { qiDaoCnt = MostLevels },
        1 => result with { fuShiCnt = MostLevels },
        _ => result with { yinBiShouCnt = MostLevels },
    };

    private void Report(RunInfo report)
    {
        if (me.Report(report).Refused is { } code)
            throw new Refusal(code);
        // He plays honestly, so the server has nothing to cut.
        if (complaint != null)
            throw new InvalidOperationException(complaint);
    }

    private void PlayDaily()
    {
        var (stage, constants) = (server.Realm.Edit(me.Name, turn => DailyChallenge.StageOn(turn, turn.Today)), tables.GetCommonParam());
        var odds = Odds.Expected(stage, Pace.DailyShare, tables.AwardTimes(Enums.StageType.DailyChallenge)).WithBounties(Learned);
        for (var tries = 0; tries < constants.dailyFireTimes && !me.Of<DailyChallenge>().isPassed; tries++)
            Fight((IsLost(ref dailyDefeatsDue, odds) ? odds.Defeats : odds.Wins)[0] with { fightType = RunInfo.Daily });
        foreach (var box in tables._dailyStageRewardConfig.GetInfoList(stage.stageId))
            me.Try(Op.GetDailyChallengeAward, new { id = box.indexId });
        spender.Spend();
    }

    /// <summary>A run on the highest box stage that is not too hard for him, while a box finds its place.</summary>
    private void PlayBoxes()
    {
        var stageId = Math.Min(me.Of<BoxStages>().highest, tables._boxStageConfig.MaxStageNum());
        while (stageId > 0 && Pace.StageForBoxes(stageId) > Stage)
            stageId--;
        if (stageId == 0 || me.Try(Op.StartBoxStageFight, new { stageId }).Reply is not BoxRunReply chests)
            return;
        var odds = Odds.Expected(tables._boxStageConfig[stageId], Pace.BoxShare, tables.AwardTimes(Enums.StageType.BoxStage));
        var isWon = !IsLost(ref boxDefeatsDue, odds);
        var run = (isWon ? odds.Wins : odds.Defeats)[0];
        me.Play(run.fightSecond);
        me.Ask(Op.ResultBoxStageFight, new { pass = run.isPass, cnt = isWon ? chests.boxList.Count : 1, stageId });
        me.Ask(Op.Result, new[] { new { @event = BoxRunInfo.Event, info = new BoxRunInfo { stageId = stageId, isPass = run.isPass, fightSecond = run.fightSecond, killCount = run.killCount, goldNum = run.items[^1].num } } });
    }

    private void TakeChallenges(int passed)
    {
        foreach (var (stageId, record) in me.Of<Stages>().records)
            if (tables._stageConfig[stageId].isHaveChallenge && record.challenge < StageInfo.ChallengeLevels && stageId + ChallengesAfter[record.challenge] <= passed)
            {
                var seconds = (int)tables._waveEnemyConfig.WavesOf(tables._stageConfig[stageId])[^1].startRunTime;
                var run = new RunInfo { fightType = RunInfo.Challenge, stageId = stageId, maxChallenge = record.challenge + 1, fightSecond = seconds };
                Fight(run);
                Fight(run with { isPass = 1 });
                me.Ask(Op.GetChapterChallengeAward, new { stageId, challenge = run.maxChallenge });
            }
    }
}
