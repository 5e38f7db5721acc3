namespace Tovik.Server;

/// <summary>Today's challenge. Its stage, handicap and buff follow from the date, so they are the same for everybody.</summary>
public sealed class DailyChallenge : IDaily
{
    private const int FirstHandicap = 9001;
    private const int FirstBuff = 8001;

    /// <summary>So many handicaps, and as many buffs.</summary>
    public const int Effects = 6;

    public int tries;

    /// <summary>Tries that yesterday had left: of one begun then only the result may come.</summary>
    public int triesLeft;
    public int bestSeconds;
    public bool isPassed;
    public List<int> claimed = [];

    public static StageInfo StageOn(Turn turn, Day day)
    {
        var stages = turn.Tables._dailyStageConfig;
        return stages[day.Number % stages.MaxStageNum() + 1];
    }

    public void NewDay(Turn turn, Day last)
    {
        triesLeft = last == Yesterday(turn) ? turn.Constants.dailyFireTimes - tries : 0;
        (tries, bestSeconds, isPassed, claimed) = (0, 0, false, []);
    }

    public void Try(Turn turn)
    {
        turn.Need(tries < turn.Constants.dailyFireTimes, Code.UsedUpToday);
        turn.Ledger.Pay(Stamina.Id, turn.Constants.dailyFirePowNum);
        tries++;
    }

    /// <summary>Pays for a try of which only the result has come, and tells its day.</summary>
    public Day TryLate(Turn turn, int stage)
    {
        if (triesLeft == 0 || stage != StageOn(turn, Yesterday(turn)).stageId)
        {
            Try(turn);
            return turn.Today;
        }
        turn.Ledger.Pay(Stamina.Id, turn.Constants.dailyFirePowNum);
        triesLeft--;
        return Yesterday(turn);
    }

    public void Improve(RunInfo run) => (bestSeconds, isPassed) = (Math.Max(bestSeconds, run.fightSecond), isPassed || run.IsPassed);

    [Operation(Op.GetDailyChallengeData)]
    public DailyChallengeReply Tell(Turn turn)
    {
        var day = turn.Today.Number;
        var stage = new DailyStageEntry(StageOn(turn, turn.Today).stageId, bestSeconds, isPassed);
        // The buff skips one after each round, so that every handicap meets every buff.
        var (handicap, buff) = (FirstHandicap + day % Effects, FirstBuff + (day + day / Effects) % Effects);
        return new(tries, stage, turn.SecondsToMidnight, handicap, buff, Boxes(turn).ConvertAll(box => new DailyBoxEntry(box.indexId, StateOf(box))));
    }

    [Operation(Op.GetDailyChallengeAward)]
    public ItemsReply OpenBox(Turn turn, int id)
    {
        var box = Boxes(turn).Find(box => box.indexId == id) ?? throw new Refusal(Code.UnknownId);
        turn.Need(StateOf(box) != DailyBoxState.Claimed, Code.AlreadyTaken);
        turn.Need(StateOf(box) == DailyBoxState.Claimable, Code.ConditionNotMet);
        claimed.Add(id);
        return new(turn.Ledger.Grant(box.passAward));
    }

    private static Day Yesterday(Turn turn) => new(turn.Today.Date.AddDays(-1));

    private static List<StageRewardInfo> Boxes(Turn turn) => turn.Tables._dailyStageRewardConfig.GetInfoList(StageOn(turn, turn.Today).stageId);

    private int StateOf(StageRewardInfo box) =>
        claimed.Contains(box.indexId) ? DailyBoxState.Claimed
        : box.IsEarnedDaily(bestSeconds, isPassed) ? DailyBoxState.Claimable
        : DailyBoxState.NotReached;
}
