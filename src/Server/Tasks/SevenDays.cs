/*
 * Serves two sorts of seven-day event with the same SevenDayRun logic: the account's first week,
 * kept in week, and festivals, kept in runs. The Schedule begins, ends and resumes festivals,
 * whereas First starts the week when something first asks for it, and NewDay closes it. Requests
 * pick a run, through First or by its index through Find, and hand it a row from the table of that
 * sort; the run then does the checks and the claiming. Allow and GiveOut work on whichever run
 * Current finds.
 */
using System.Text.Json;

namespace Tovik.Server;

/// <summary>The events that last seven days: the first week of an account, and the festivals after it.</summary>
public sealed class SevenDays : IScheduled, IDaily, IInLogin, ISeller, IDated
{
    private const int FirstWeek = 0;
    /// <summary>
    /// One more than the days that DayOf counts: a week begun on the 1st ends as the 9th starts,
    /// leaving the 8th for claims.
    /// </summary>
    private const int Length = 8;
    private static readonly int[] Products = [621, 622, 623, 624, 625, 626];

    /// <summary>The first week. No date of the calendar begins or ends it.</summary>
    public SevenDayRun? week;

    /// <summary>The last run of each festival, so that one just ended can still be looked at.</summary>
    [Passing]
    public List<SevenDayRun> runs = [];

    public ActivityKind Kind => ActivityKind.Festival;

    public void Begin(Turn turn, ActivityRun run)
    {
        // One run per festival is kept, so a new round drops the counts and claims of the last.
        runs.RemoveAll(last => last.activityId == run.ActivityId);
        runs.Add(SevenDayRun.Begin(turn, run.ActivityId, run.Index, Day.Of(run.Begins), run.Ends));
    }

    public void End(Turn turn, int index) => runs.Find(run => run.index == index)?.End(turn);

    public void SendUnclaimed(Turn turn, int index) => runs.Find(run => run.index == index)?.SendUnclaimed(turn);

    public void Resume(Turn turn, ActivityRun run) => runs.Find(own => own.index == run.Index)?.Resume(turn);

    public void Reschedule(Turn turn)
    {
        foreach (var run in runs)
            if (turn.Of<Schedule>().Find(turn, run.index) is { } again)
                (run.first, run.ends) = (Day.Of(again.Begins), again.Ends);
    }

    /// <summary>
    /// Only the week is shifted here; festival dates are taken from the Schedule, in Reschedule.
    /// </summary>
    public void Move(int days)
    {
        if (week != null)
            (week.first, week.ends) = (new(week.first.Date.AddDays(days)), week.ends.AddDays(days));
    }

    /// <summary>
    /// A day with a visit adds one to daysPlayed, however many were missed between: a run begun on
    /// the 1st, with visits on the 2nd and 5th, stands at 3.
    /// </summary>
    public void NewDay(Turn turn, Day last)
    {
        // No calendar tells of its end. One that was over at the last visit has sent its letter, or is older than these letters.
        if (First(turn) is var week && week.IsOver(turn) && week.ends > turn.StartOf(last))
        {
            // Fixes the payment total, so that what is paid after this no longer adds to the week.
            week.End(turn);
            week.SendUnclaimed(turn);
        }
        // Those that begin today have counted it.
        foreach (var run in runs.Prepend(First(turn)).Where(run => run.lastPlayed != turn.Today && !run.IsOver(turn)))
            (run.lastPlayed, run.daysPlayed) = (turn.Today, run.daysPlayed + 1);
    }

    public void SetBack(Turn turn, Day last)
    {
        // A week that was closed counts on, without the payments made since: with 10 paid before
        // it, 40 at its close and 55 now, Resume moves the start to 25, so the week still shows
        // 30.
        if (!First(turn).IsOver(turn))
            First(turn).Resume(turn);
    }

    public void Fill(Turn turn, LoginReply login) => login.day7TaskRemainTime = First(turn).SecondsLeft(turn);

    [Operation(Op.SevenDayData)]
    public SevenDaysReply TellWeek(Turn turn)
    {
        var week = First(turn);
        return new(week.score, week.DayOf(turn), week.SecondsLeft(turn), week.boxes,
            [.. turn.Tables._sevenTaskConfig.Rows.Select(goal => new SevenGoalEntry(goal.day, goal.missionId, week.DoneOf(turn, goal), StateOf(turn, week, goal)))]);
    }

    [Operation(Op.GetSevenDayAward)]
    public ItemsReply ClaimOfWeek(Turn turn, int index) => new(First(turn).ClaimGoal(turn, turn.Tables._sevenTaskConfig.GetInfo(index)));

    [Operation(Op.GetScoreAward)]
    public ItemsReply OpenBoxOfWeek(Turn turn, int index) => new(First(turn).OpenBox(turn, turn.Tables._sevenRewardConfig.GetInfo(index, FirstWeek)));

    [Operation(Op.GetSevenDayTargetData)]
    public SevenTargetsReply TargetsOfWeek(Turn turn, int type) => Targets(turn, First(turn), type);

    [Operation(Op.GetSevenDayTargetReward)]
    public ItemsReply ClaimTargetOfWeek(Turn turn, int type, int item) => new(First(turn).ClaimTarget(turn, turn.Tables._SevenTargetConfig.GetInfo(type, item, FirstWeek)));

    [Operation(Op.NewSevenNormalData)]
    public FestivalReply TellFestival(Turn turn, int stage)
    {
        // In the festival requests stage carries the index of a run; it is compared with
        // run.index, not with an activityId.
        var run = Find(stage);
        var days = turn.Tables._SevenNewTaskConfig.Rows.Where(goal => goal.activityId == run.activityId).GroupBy(goal => goal.day);
        return new(run.score, run.DayOf(turn), run.boxes,
            [.. days.Select(day => new FestivalDayEntry(day.Key, [.. day.Select(goal => new FestivalGoalEntry(goal.missionId, run.DoneOf(turn, goal), run.goals.Contains(goal.index) ? 1 : 0))]))]);
    }

    [Operation(Op.NewSevenTaskReward)]
    public ItemsReply Claim(Turn turn, int stage, int mission, int day)
    {
        var run = Find(stage);
        return new(run.ClaimGoal(turn, turn.Tables._SevenNewTaskConfig.GetInfo(day, mission, run.activityId)));
    }

    [Operation(Op.NewSevenScoreReward)]
    public ItemsReply OpenBox(Turn turn, int stage, int level)
    {
        var run = Find(stage);
        return new(run.OpenBox(turn, turn.Tables._SevenNewRewardConfig.GetInfo(level, run.activityId)));
    }

    [Operation(Op.NewSevenOtherTaskData)]
    public SevenTargetsReply TargetsOfFestival(Turn turn, int stage, int type) => Targets(turn, Find(stage), type);

    [Operation(Op.NewSevenOtherTaskReward)]
    public ItemsReply ClaimTarget(Turn turn, int stage, int item, int type)
    {
        var run = Find(stage);
        // The table is asked by type and then item, the reverse of the request's order.
        return new(run.ClaimTarget(turn, turn.Tables._SevenNewTargetConfig.GetInfo(type, item, run.activityId)));
    }

    public void Allow(Turn turn, PayInfo product)
    {
        if (!Products.Contains(product.id))
            return;
        var run = Current(turn) ?? throw new Refusal(Code.Over);
        turn.Need(run.gifts.GetValueOrDefault(product.id) < turn.Constants.SevenGiftNum, Code.AlreadyTaken);
    }

    /// <summary>
    /// Adds nothing to items; it only raises the count that Allow compares and that Targets sends
    /// for gifts.
    /// </summary>
    public void GiveOut(Turn turn, PayInfo product, List<Item> items)
    {
        if (Products.Contains(product.id) && Current(turn) is { } run)
            run.gifts[product.id] = run.gifts.GetValueOrDefault(product.id) + 1;
    }

    private static int StateOf(Turn turn, SevenDayRun run, SevenTaskInfo goal) =>
        run.goals.Contains(goal.index) ? TaskState.Claimed : run.DoneOf(turn, goal) >= goal.targetNumber ? TaskState.Done : TaskState.Running;

    /// <summary>
    /// Days and payments send the claimed units with the progress towards them; gifts send the
    /// times bought by product.
    /// </summary>
    private static SevenTargetsReply Targets(Turn turn, SevenDayRun run, int type) => type switch
    {
        SevenTargetInfo.Days => new(JsonSerializer.SerializeToNode(run.ClaimedTargets(type))!, maxDay: run.daysPlayed),
        SevenTargetInfo.Payments => new(JsonSerializer.SerializeToNode(run.ClaimedTargets(type))!, chargeCount: run.Paid(turn)),
        SevenTargetInfo.Gifts => new(JsonSerializer.SerializeToNode(run.gifts)!),
        _ => throw new Refusal(Code.NotUnderstood),
    };

    /// <summary>It begins with the account; one from before begins it when it next comes.</summary>
    private SevenDayRun First(Turn turn) => week ??= runs.Find(run => run.activityId == FirstWeek)
        ?? SevenDayRun.Begin(turn, FirstWeek, 0, turn.Today, turn.StartOf(new Day(turn.Today.Date.AddDays(Length))));

    /// <summary>
    /// The first week is excluded even when it stands in runs, so festival requests cannot reach
    /// it.
    /// </summary>
    private SevenDayRun Find(int index) => runs.Find(run => run.index == index && run.activityId != FirstWeek) ?? throw new Refusal(Code.UnknownId);

    /// <summary>
    /// The week goes before festivals, so while both are on, a gift counts for the week alone.
    /// </summary>
    private SevenDayRun? Current(Turn turn) => runs.Prepend(First(turn)).FirstOrDefault(run => !run.IsOver(turn));
}
