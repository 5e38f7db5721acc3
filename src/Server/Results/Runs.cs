using static Tovik.Tables.Enums.TaskOverAllType;

namespace Tovik.Server;

/// <summary>The reports of a run: its start is paid, its result is credited once.</summary>
public sealed class Runs : IInLogin
{
    /// <summary>So many are remembered besides the last ones, for devices that were closed in a battle or before its answer.</summary>
    private const int MostEarlier = 5;

    public OpenRun? open;

    /// <summary>Another without a result: it may go on yet, on another device.</summary>
    public OpenRun? interrupted;

    /// <summary>Those before it.</summary>
    public List<OpenRun> earlier = [];

    /// <summary>The fingerprint of the last result: the same again is a repeat after a lost answer.</summary>
    public string lastResult = "";

    /// <summary>Those before it: the device that has sent one may ask again after battles on another.</summary>
    public List<string> earlierResults = [];

    /// <summary>Since the last login or result. Then the same again is a run of its own.</summary>
    public bool hasBegun;

    /// <summary>The first run of an account is the guided one, which has no start.</summary>
    public bool hasPlayed;

    public PlayTime time = new();

    /// <summary>All that are paid and have no result, the last one first.</summary>
    private IEnumerable<OpenRun> Unfinished
    {
        get => new[] { open, interrupted }.OfType<OpenRun>().Concat(earlier);
        set => (open, interrupted, earlier) = (value.FirstOrDefault(), value.ElementAtOrDefault(1), [.. value.Skip(2).Take(MostEarlier)]);
    }

    /// <summary>The guided run begins with the account.</summary>
    public void Begin(Turn turn) => time.Begin(turn);

    /// <summary>Whoever comes back sends what he has kept before he begins anything.</summary>
    public void Fill(Turn turn, LoginReply login) => hasBegun = false;

    [Operation(Op.Result, Event = RunInfo.Event)]
    public Reply Report(Turn turn, [AllArguments] RunInfo run)
    {
        turn.Need(run.fightType is RunInfo.Normal or RunInfo.Challenge or RunInfo.Daily, Code.NotUnderstood);
        if (run.stageId == 0)
            Open(turn, run.fightType);
        else
            End(turn, run);
        return Reply.None;
    }

    [Operation(Op.Result, Event = BoxRunInfo.Event)]
    public Reply ReportBoxStage(Turn turn, [AllArguments] BoxRunInfo run)
    {
        End(turn, run.ToRun(Ledger.Gold));
        return Reply.None;
    }

    public void Open(Turn turn, int fightType)
    {
        // A challenge is free, so it gives way to any run that was paid.
        Unfinished = [.. Unfinished.Prepend(Start(turn, fightType)).OrderBy(run => run.FightType == RunInfo.Challenge)];
        hasBegun = true;
        turn.Of<Revives>().paid.Clear();
        turn.Of<RunOffers>().BeginRun();
    }

    /// <summary>Ends the season's run that a result belongs to, and tells when it began and how long it can have lasted; null for a repeat after a lost answer.</summary>
    public (Day Began, int Seconds)? EndSeason(Turn turn, SeasonRunInfo run)
    {
        var fingerprint = FingerprintOf(run);
        if (IsRepeat(fingerprint))
            return null;
        var begun = Find(run => run.FightType == RunInfo.Season) ?? throw new Refusal(Code.ConditionNotMet);
        var seconds = Math.Min(run.time, NeedTime(turn));
        Close(turn, begun, fingerprint, seconds);
        return (begun.Began, seconds);
    }

    private static string FingerprintOf(object result) => Secrets.Fingerprint(Wire.Write(result))[..32];

    private bool IsRepeat(string fingerprint) => !hasBegun && (fingerprint == lastResult || earlierResults.Contains(fingerprint));

    private static OpenRun Start(Turn turn, int fightType)
    {
        if (fightType == RunInfo.Normal)
        {
            turn.Ledger.Pay(Stamina.Id, turn.Constants.playGamePowPay);
            turn.Count(MainLevel_Start);
        }
        else if (fightType == RunInfo.Daily)
        {
            turn.Of<DailyChallenge>().Try(turn);
        }
        return new OpenRun(fightType, turn.Today);
    }

    private static void EndChallenge(Turn turn, RunInfo run, OpenRun? begun)
    {
        var stages = turn.Of<Stages>();
        turn.Need(stages.IsPassed(run.stageId) && turn.Tables._stageConfig[run.stageId].isHaveChallenge, Code.ConditionNotMet);
        var record = stages.RecordOf(run.stageId);
        turn.Need(run.maxChallenge is >= 1 and <= StageInfo.ChallengeLevels && run.maxChallenge <= record.challenge + 1, Code.ConditionNotMet);
        if (run.IsPassed)
            record.challenge = Math.Max(record.challenge, run.maxChallenge);
        turn.Count(Result_Challenge);
    }

    private static void Collect(Turn turn, RunInfo run)
    {
        turn.Ledger.Grant(run.items);
        foreach (var (option, level) in run.useSkill)
            if (level > 0 && turn.Tables._weaponSkillConfig.IsCollected(option))
                turn.Of<Collection>().Meet(option, WeaponSkillInfo.IsLastFormAt(level));
    }

    private void End(Turn turn, RunInfo claimed)
    {
        turn.Need(claimed is { stageId: > 0, fightSecond: >= 0, killCount: >= 0, maxWave: >= 0 } && !claimed.items.Contains(null!), Code.NotUnderstood);
        var fingerprint = FingerprintOf(claimed);
        if (IsRepeat(fingerprint))
        {
            if (claimed.fightType == RunInfo.Box)
                turn.Of<BoxStages>().NoteRepeat();
            return;
        }
        var limits = new RunLimits(turn.Tables, claimed, NeedTime(turn));
        var (run, seconds) = limits.Cut();
        var begun = Find(begun => begun.FightType == run.fightType && (run.fightType != RunInfo.Daily || run.stageId == DailyChallenge.StageOn(turn, begun.Began).stageId));
        Action<Turn, RunInfo, OpenRun?> end = run.fightType switch { RunInfo.Normal => EndNormal, RunInfo.Daily => EndDaily, RunInfo.Box => EndBoxStage, _ => EndChallenge };
        end(turn, run, begun);
        new RunDeeds(run.IsPassed, run.killCount, run.killBossCount, run.qiDaoCnt, run.fuShiCnt, run.yinBiShouCnt).Tell(turn.Count);
        Close(turn, begun, fingerprint, seconds);
        if (limits.Cuts != "")
            turn.Complain($"The result of stage {run.stageId} was cut: {limits.Cuts}.");
    }

    /// <summary>Sent again a little later, a result that comes too soon is taken.</summary>
    private int NeedTime(Turn turn)
    {
        var left = time.Left(turn);
        turn.Need(left >= PlayTime.Shortest, Code.ConditionNotMet);
        return left;
    }

    private void Close(Turn turn, OpenRun? begun, string fingerprint, int seconds)
    {
        turn.Of<Trial>().Use(turn, begun?.Began ?? turn.Today);
        turn.Of<SecretShop>().isOver = true;
        // The next start may be lost, and its run pays for its own revives.
        turn.Of<Revives>().paid.Clear();
        turn.Of<RunOffers>().BeginRun();
        Unfinished = [.. Unfinished.Where(run => !ReferenceEquals(run, begun))];
        time.Use(turn, Math.Max(seconds, PlayTime.Shortest), leavesAnother: open != null);
        earlierResults = [.. earlierResults.Append(lastResult).TakeLast(MostEarlier)];
        (lastResult, hasBegun, hasPlayed) = (fingerprint, false, true);
    }

    /// <summary>The run that a result belongs to; null when the report of its start was lost, and so it is paid only now.</summary>
    private OpenRun? Find(Func<OpenRun, bool> isIt) => Unfinished.FirstOrDefault(isIt);

    private void EndNormal(Turn turn, RunInfo run, OpenRun? begun)
    {
        var stages = turn.Of<Stages>();
        turn.Need(stages.IsReached(run.stageId), Code.ConditionNotMet);
        if (!hasPlayed && open == null)
            turn.Count(MainLevel_Start);
        else if (hasPlayed && begun == null)
            Start(turn, RunInfo.Normal);
        Collect(turn, run);
        stages.RecordOf(run.stageId).Improve(run);
        if (run.IsPassed)
            stages.Pass(turn, run.stageId);
        turn.Count(Result_Main);
    }

    private void EndDaily(Turn turn, RunInfo run, OpenRun? begun)
    {
        var began = begun?.Began ?? turn.Of<DailyChallenge>().TryLate(turn, run.stageId);
        turn.Need(run.stageId == DailyChallenge.StageOn(turn, began).stageId, Code.ConditionNotMet);
        Collect(turn, run);
        if (began == turn.Today)
            turn.Of<DailyChallenge>().Improve(run);
    }

    /// <summary>The game begins such a run only on the answer to its start, so that can't have been lost.</summary>
    private void EndBoxStage(Turn turn, RunInfo run, OpenRun? begun)
    {
        var stages = turn.Of<BoxStages>();
        turn.Need(begun != null && run.stageId == stages.begun, Code.ConditionNotMet);
        Collect(turn, run);
        stages.Record(run);
    }
}
