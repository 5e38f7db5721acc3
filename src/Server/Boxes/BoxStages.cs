namespace Tovik.Server;

/// <summary>How far a player has come in the box stages, and the boxes that he holds.</summary>
[Keeps(ItemKind.TimeBox)]
public sealed partial class BoxStages : IInLogin, IDaily, IKeeper
{
    public int highest = 1;
    public SortedDictionary<int, StageRecord> records = [];

    /// <summary>Those of all runs, by stage.</summary>
    public Dictionary<int, int> kills = [];

    /// <summary>The stars whose reward was taken.</summary>
    public List<int> stars = [];

    /// <summary>Today's, by kind.</summary>
    public Dictionary<MopUp, int> mopUps = [];

    /// <summary>The stage of the last run, and the chests that were named for it.</summary>
    public int begun;
    public List<int> named = [];

    /// <summary>The time that there was for it. The result that has used it up may come first.</summary>
    public PlayTime time = new();

    /// <summary>What that run has got of them, once it has asked.</summary>
    public List<WonBox>? won;

    public bool hasResult;

    /// <summary>The result of a run before it has come again, from another device: so will the question for the chests of that one.</summary>
    public bool isEarlierAsked;

    public void NewDay(Turn turn, Day last)
    {
        mopUps.Clear();
        (raised, hastened) = (0, 0);
    }

    [Operation(Op.GetBoxStageListData)]
    public BoxStagesReply List(Turn turn) => new(
        highest, [.. records.Select(record => new BoxStageEntry(record.Key, record.Value.maxWave, record.Value.maxSeconds, record.Value.maxKills))],
        Used(MopUp.Free), Used(MopUp.Video), Used(MopUp.Diamond));

    [Operation(Op.StartBoxStageFight)]
    public BoxRunReply Begin(Turn turn, int stageId)
    {
        turn.Need(turn.Of<Stages>().IsPassed(GameParam.UnLockChapter_Pet), Code.NotOpenYet);
        turn.Need(stageId >= 1 && stageId <= Math.Min(highest, turn.Tables._boxStageConfig.MaxStageNum()), Code.ConditionNotMet);
        var chests = Roll(turn, stageId);
        BeginRun(turn, stageId, chests);
        return new([.. chests.Select(id => new BoxId(id))]);
    }

    /// <summary>Opens a run that can win these chests, in this order.</summary>
    public void BeginRun(Turn turn, int stageId, IEnumerable<int> chests)
    {
        (begun, named, won, hasResult, isEarlierAsked) = (stageId, [.. chests], null, false, false);
        time.Begin(turn);
        turn.Of<Runs>().Open(turn, RunInfo.Box);
    }

    public void Record(RunInfo run)
    {
        hasResult = true;
        records.TryAdd(run.stageId, new());
        records[run.stageId].Improve(run);
        kills[run.stageId] = Balances.Add(kills.GetValueOrDefault(run.stageId), run.killCount);
        if (run.IsPassed && run.stageId == highest)
            highest++;
    }

    public void NoteRepeat() => isEarlierAsked = !hasResult;

    /// <summary>It may come before the run's result or after it.</summary>
    [Operation(Op.ResultBoxStageFight)]
    public WonBoxesReply TakeChests(Turn turn, int cnt, int stageId)
    {
        turn.Need(cnt >= 0, Code.NotUnderstood);
        if (isEarlierAsked)
            return new([]);
        turn.Need(begun > 0 && stageId == begun, Code.ConditionNotMet);
        turn.Need(won != null || time.Left(turn) >= turn.Tables.SecondsTo(turn.Tables._boxStageConfig[stageId], cnt), Code.ConditionNotMet);
        won ??= Store(turn, named.Take(cnt));
        return new([.. won]);
    }

    [Operation(Op.BoxStageMopUp)]
    public MopUpReply WinWithoutFight(Turn turn, int stageId, MopUp type)
    {
        turn.Need(Enum.IsDefined(type), Code.NotUnderstood);
        turn.Need(stageId >= 1 && stageId < highest, Code.ConditionNotMet);
        turn.Need(Used(type) < turn.Tables.MopUpsOf(type, BoxPrivilege.Of(turn)), Code.UsedUpToday);
        var chests = Roll(turn, stageId);
        List<Item> paid = type == MopUp.Diamond ? [turn.Ledger.Pay(Ledger.Diamond, turn.Tables.MopUpPrice(Used(type)))] : [];
        mopUps[type] = Used(type) + 1;
        if (type == MopUp.Video)
            turn.Count(Enums.TaskOverAllType.Video);
        return new(Store(turn, chests), paid);
    }

    [Operation(Op.GetBoxStageStarData)]
    public StarsReply Stars(Turn turn) => new([.. turn.Tables._boxStageRewardConfig.Rows.Select(star => new StarEntry(star.indexId, StateOf(star), ValueOf(star)))]);

    [Operation(Op.GetBoxStageStarReaward)]
    public ItemsReply ClaimStar(Turn turn, int fIndex)
    {
        var star = turn.Tables._boxStageRewardConfig.GetInfo(fIndex) ?? throw new Refusal(Code.UnknownId);
        turn.Need(StateOf(star) != TaskState.Claimed, Code.AlreadyTaken);
        turn.Need(StateOf(star) == TaskState.Done, Code.ConditionNotMet);
        stars.Add(fIndex);
        return new(turn.Ledger.Grant(star.passAward));
    }

    private int Used(MopUp kind) => mopUps.GetValueOrDefault(kind);

    private int ValueOf(BoxStageRewardInfo star) => star.AsksForKills ? kills.GetValueOrDefault(star.chapterId) : star.chapterId < highest ? 1 : 0;

    private int StateOf(BoxStageRewardInfo star) => stars.Contains(star.indexId) ? TaskState.Claimed : star.IsReached(ValueOf(star)) ? TaskState.Done : TaskState.Running;
}
