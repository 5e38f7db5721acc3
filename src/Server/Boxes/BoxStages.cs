namespace Tovik.Server;

/// <summary>How far a player has come in the box stages, and the boxes that he holds.</summary>
public sealed class BoxStages : IInLogin
{
    public int highest = 1;
    public SortedDictionary<int, StageRecord> records = [];
    public List<TimeBoxEntry> boxes = [];
    public int lastBoxId;

    /// <summary>The stage of the last run, and the chests that were named for it.</summary>
    public int begun;
    public List<int> named = [];

    /// <summary>What that run has got of them, once it has asked.</summary>
    public List<WonBox>? won;

    public void Fill(Turn turn, LoginReply login) => login.boxStage = login.boxStage with { boxList = [.. boxes] };

    /// <summary>Opens a run that can win these chests, in this order.</summary>
    public void BeginRun(Turn turn, int stageId, IEnumerable<int> chests)
    {
        turn.Need(stageId >= 1 && stageId <= Math.Min(highest, turn.Tables._boxStageConfig.MaxStageNum()), Code.ConditionNotMet);
        (begun, named, won) = (stageId, [.. chests], null);
        turn.Of<Runs>().Open(turn, RunInfo.Box);
    }

    public void Record(RunInfo run)
    {
        records.TryAdd(run.stageId, new());
        records[run.stageId].Improve(run);
        if (run.IsPassed && run.stageId == highest)
            highest++;
    }

    /// <summary>It may come before the run's result or after it.</summary>
    [Operation(Op.ResultBoxStageFight)]
    public WonBoxesReply TakeChests(Turn turn, int cnt, int stageId)
    {
        turn.Need(cnt >= 0, Code.NotUnderstood);
        turn.Need(begun > 0 && stageId == begun, Code.ConditionNotMet);
        if (won == null)
        {
            won = [.. named.Take(Math.Min(cnt, TimeBoxEntry.Places - boxes.Count)).Select(boxId => new WonBox($"{++lastBoxId}", boxId))];
            boxes.AddRange(won.Select(box => TimeBoxEntry.Locked(box.boxId, box.boxInsId)));
        }
        return new([.. won]);
    }
}
