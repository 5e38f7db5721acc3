namespace Tovik.Server;

/// <summary>A seven-day event of an account, the first week or a festival: what it counts from, and what was claimed and bought in it.</summary>
public sealed class SevenDayRun
{
    private const int Days = 7;
    private const int LetterTitle = 1014004;
    private const int LetterWords = 9645029;

    /// <summary>0 for the first week.</summary>
    public int activityId;

    /// <summary>By which requests name it.</summary>
    public int index;
    public Day first;
    public DateTimeOffset ends;
    public Tally tally = new();

    /// <summary>What had been paid in all before.</summary>
    public long paidBefore;

    /// <summary>The same at its end; null while it counts.</summary>
    public long? paidAfter;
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
        paidBefore = PaidInAll(turn),
    };

    public bool IsOver(Turn turn) => turn.Now >= ends;

    public int SecondsLeft(Turn turn) => Math.Max(0, (int)Math.Ceiling((ends - turn.Now).TotalSeconds));

    /// <summary>The eighth day is left for what was not claimed yet.</summary>
    public int DayOf(Turn turn) => Math.Clamp(turn.Today.Number - first.Number + 1, 1, Days);

    /// <summary>In whole dollars.</summary>
    public int Paid(Turn turn) => (int)Math.Min((paidAfter ?? PaidInAll(turn)) - paidBefore, int.MaxValue);

    /// <summary>What is done and paid from now on counts for others.</summary>
    public void End(Turn turn)
    {
        tally.End(turn, TaskList.SevenDays);
        paidAfter ??= PaidInAll(turn);
    }

    /// <summary>Goes on from where it has ended, since the date was wrong.</summary>
    public void Resume(Turn turn)
    {
        tally.Resume(turn, TaskList.SevenDays);
        paidBefore += PaidInAll(turn) - (paidAfter ?? PaidInAll(turn));
        paidAfter = null;
    }

    public int DoneOf(Turn turn, SevenTaskInfo goal) => tally.Since(turn, TaskList.SevenDays, goal.missionId);

    public List<int> ClaimedTargets(int type) => targets.GetValueOrDefault(type) ?? [];

    public List<Item> ClaimGoal(Turn turn, SevenTaskInfo? goal)
    {
        Open(turn, goal);
        turn.Need(!goals.Contains(goal.index), Code.AlreadyTaken);
        turn.Need(goal.day <= DayOf(turn) && DoneOf(turn, goal) >= goal.targetNumber, Code.ConditionNotMet);
        Take(goal);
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
        turn.Need(IsReached(turn, target), Code.ConditionNotMet);
        Take(target);
        return turn.Ledger.Grant(target.awardList);
    }

    /// <summary>Whoever has earned something and not taken it finds it in a letter.</summary>
    public void SendUnclaimed(Turn turn)
    {
        var (goalTable, boxTable, targetTable) = activityId == 0
            ? (turn.Tables._sevenTaskConfig, turn.Tables._sevenRewardConfig, turn.Tables._SevenTargetConfig)
            : (turn.Tables._SevenNewTaskConfig, turn.Tables._SevenNewRewardConfig, turn.Tables._SevenNewTargetConfig);
        var items = new List<AwardClassInfo>();
        foreach (var goal in goalTable.Rows.Where(goal => goal.activityId == activityId && !goals.Contains(goal.index) && DoneOf(turn, goal) >= goal.targetNumber))
        {
            Take(goal);
            items.Add(new() { itemId = goal.itemId, number = goal.itemNum });
        }
        foreach (var box in boxTable.GetInfoList(activityId).Where(box => !boxes.Contains(box.level) && score >= box.scoreNum))
        {
            boxes.Add(box.level);
            items.AddRange(box.awardList);
        }
        foreach (var target in targetTable.Rows.Where(target => target.activityId == activityId && !ClaimedTargets(target.taskType).Contains(target.unit) && IsReached(turn, target)))
        {
            Take(target);
            items.AddRange(target.awardList);
        }
        turn.Of<Mailbox>().SendUnclaimed(turn, LetterTitle, LetterWords, items);
    }

    private void Take(SevenTaskInfo goal)
    {
        goals.Add(goal.index);
        score += goal.scoreNum;
    }

    private void Take(SevenTargetInfo target) => targets[target.taskType] = [.. ClaimedTargets(target.taskType), target.unit];

    private bool IsReached(Turn turn, SevenTargetInfo target) => (target.taskType == SevenTargetInfo.Days ? daysPlayed : Paid(turn)) >= target.value;

    private static long PaidInAll(Turn turn) => turn.Of<Counts>().Total(Enums.TaskOverAllType.PayAmount);

    private void Open<T>(Turn turn, [System.Diagnostics.CodeAnalysis.NotNull] T? row) where T : class
    {
        if (row == null)
            throw new Refusal(Code.UnknownId);
        turn.Need(!IsOver(turn), Code.Over);
    }
}
