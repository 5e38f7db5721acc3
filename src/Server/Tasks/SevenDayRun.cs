namespace Tovik.Server;

/// <summary>A seven-day event of an account, the first week or a festival: what it counts from, and what was claimed and bought in it.</summary>
public sealed class SevenDayRun
{
    private const int Days = 7;

    /// <summary>0 for the first week.</summary>
    public int activityId;

    /// <summary>By which requests name it.</summary>
    public int index;
    public Day first;
    public DateTimeOffset ends;
    public Tally tally = new();

    /// <summary>What had been paid in all before.</summary>
    public long paidBefore;
    public int daysPlayed = 1;
    public Day lastPlayed;

    public int score;
    public List<int> goals = []; // rows of the claimed ones
    public List<int> boxes = []; // levels of the opened ones
    public Dictionary<int, List<int>> targets = []; // claimed units by kind
    public Dictionary<int, int> gifts = []; // times bought by product

    public static SevenDayRun Begin(Turn turn, int activityId, int index, Day first, DateTimeOffset ends) => new()
    {
        activityId = activityId,
        index = index,
        first = first,
        lastPlayed = turn.Today,
        ends = ends,
        tally = Tally.Begin(turn, TaskList.SevenDays),
        paidBefore = turn.Of<Counts>().Total(Enums.TaskOverAllType.PayAmount),
    };

    public bool IsOver(Turn turn) => turn.Now >= ends;

    public int SecondsLeft(Turn turn) => Math.Max(0, (int)Math.Ceiling((ends - turn.Now).TotalSeconds));

    /// <summary>The eighth day is left for what was not claimed yet.</summary>
    public int DayOf(Turn turn) => Math.Clamp(turn.Today.Number - first.Number + 1, 1, Days);

    /// <summary>In whole dollars.</summary>
    public int Paid(Turn turn) => (int)Math.Min(turn.Of<Counts>().Total(Enums.TaskOverAllType.PayAmount) - paidBefore, int.MaxValue);

    public int DoneOf(Turn turn, SevenTaskInfo goal) => tally.Since(turn, TaskList.SevenDays, goal.missionId);

    public List<int> ClaimedTargets(int type) => targets.GetValueOrDefault(type) ?? [];

    public List<Item> ClaimGoal(Turn turn, SevenTaskInfo? goal)
    {
        Open(turn, goal);
        turn.Need(!goals.Contains(goal.index), Code.AlreadyTaken);
        turn.Need(goal.day <= DayOf(turn) && DoneOf(turn, goal) >= goal.targetNumber, Code.ConditionNotMet);
        goals.Add(goal.index);
        score += goal.scoreNum;
        return [turn.Ledger.Grant(goal.itemId, goal.itemNum)];
    }

    public List<Item> OpenBox(Turn turn, SevenRewardInfo? box)
    {
        Open(turn, box);
        turn.Need(!boxes.Contains(box.level), Code.AlreadyTaken);
        turn.Need(score >= box.scoreNum, Code.ConditionNotMet);
        boxes.Add(box.level);
        return turn.Ledger.Grant(box.awardList);
    }

    public List<Item> ClaimTarget(Turn turn, SevenTargetInfo? target)
    {
        Open(turn, target);
        turn.Need(!ClaimedTargets(target.taskType).Contains(target.unit), Code.AlreadyTaken);
        turn.Need((target.taskType == SevenTargetInfo.Days ? daysPlayed : Paid(turn)) >= target.value, Code.ConditionNotMet);
        targets[target.taskType] = [.. ClaimedTargets(target.taskType), target.unit];
        return turn.Ledger.Grant(target.awardList);
    }

    private void Open<T>(Turn turn, [System.Diagnostics.CodeAnalysis.NotNull] T? row) where T : class
    {
        if (row == null)
            throw new Refusal(Code.UnknownId);
        turn.Need(!IsOver(turn), Code.Over);
    }
}
