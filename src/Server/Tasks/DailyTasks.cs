/*
 * Runs a day's task list in two stages: claiming a finished task adds to points, and points that
 * reach a box's value let it be opened for items. Progress is measured from the tally that Begin
 * and NewDay start, and StateOf combines it with the claimed list for both Tell and Claim.
 * IsListed decides what is shown and also what may be claimed.
 */
namespace Tovik.Server;

/// <summary>Today's tasks, the points that they bring, and the boxes that these open.</summary>
public sealed class DailyTasks : IDaily
{
    private const int FightChallenge = 2;
    private const int LearnTalent = 8;
    /// <summary>
    /// Unlike the two above, a lower bound: ids from 14 up wait for the pet chapter.
    /// </summary>
    private const int FirstOfPets = 14;

    public Tally tally = new();
    public int points;
    public List<int> claimed = [];
    public List<int> boxes = [];

    public void Begin(Turn turn) => tally = Tally.Begin(turn, TaskList.Daily);

    public void NewDay(Turn turn, Day last) => (tally, points, claimed, boxes) = (Tally.Begin(turn, TaskList.Daily), 0, [], []);

    [Operation(Op.DailyTaskData)]
    public DailyTasksReply Tell(Turn turn) => new(
        [.. turn.Tables._dailyTaskConfig.Rows.Where(task => IsListed(turn, task)).Select(task => new TaskEntry(task.id, StateOf(turn, task), DoneOf(turn, task)))],
        turn.SecondsToMidnight, points, boxes);

    [Operation(Op.GetDailyTaskAward)]
    public ItemsReply Claim(Turn turn, int taskId)
    {
        // A task hidden from the list is refused like an unknown id, so it cannot be claimed by
        // number.
        var task = turn.Tables._dailyTaskConfig.GetInfo(taskId) is { } row && IsListed(turn, row) ? row : throw new Refusal(Code.UnknownId);
        turn.Need(!claimed.Contains(taskId), Code.AlreadyTaken);
        turn.Need(StateOf(turn, task) == TaskState.Done && (!task.NeedsPass || turn.All<IStanding>().Any(standing => standing.HasGoldPass(turn))), Code.ConditionNotMet);
        claimed.Add(taskId);
        points += task.award.number;
        turn.Count(Enums.TaskOverAllType.DailyTaskScore, task.award.number);
        // The award went to points above, so no items are listed.
        return new([]);
    }

    [Operation(Op.GetDailyTaskRecordAward)]
    public ItemsReply OpenBox(Turn turn, int fIndex)
    {
        var box = turn.Tables._dailyRewardConfig.GetInfo(fIndex) ?? throw new Refusal(Code.UnknownId);
        turn.Need(!boxes.Contains(fIndex), Code.AlreadyTaken);
        // Points are compared, not spent: 60 points open boxes at 20 and at 60.
        turn.Need(points >= box.value, Code.ConditionNotMet);
        boxes.Add(fIndex);
        return new(turn.Ledger.Grant(box.awardList));
    }

    /// <summary>It is open, and the player has what it asks for.</summary>
    private bool IsListed(Turn turn, DailyTaskInfo task) => task.IsOpen && task.id switch
    {
        FightChallenge => turn.Of<Stages>().highest > GameParam.UnLockChapter_Challenge,
        LearnTalent => turn.Of<Talents>().learned.Count < turn.Tables._talentConfig.KeyCount || DoneOf(turn, task) >= task.value,
        >= FirstOfPets => turn.Of<Stages>().highest > GameParam.UnLockChapter_Pet,
        _ => true,
    };

    private int DoneOf(Turn turn, DailyTaskInfo task) => tally.Since(turn, TaskList.Daily, task.id);

    /// <summary>
    /// Claimed is tested first, since a claimed task still has its full count and would otherwise
    /// show as Done.
    /// </summary>
    private int StateOf(Turn turn, DailyTaskInfo task) =>
        claimed.Contains(task.id) ? TaskState.Claimed : DoneOf(turn, task) >= task.value ? TaskState.Done : TaskState.Running;
}
