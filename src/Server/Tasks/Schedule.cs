namespace Tovik.Server;

/// <summary>What runs for an account now. Its calendar begins on the day on which it reached a row's stage.</summary>
public sealed class Schedule : IDaily
{
    /// <summary>No row has a higher number, so that number and round make an index that comes only once.</summary>
    private const int Rows = 1000;

    /// <summary>The first day of the calendar, by stage.</summary>
    public Dictionary<int, Day> firstDays = [];

    /// <summary>The runs that are on, as far as was told.</summary>
    public List<int> begun = [];

    public void NewDay(Turn turn, Day last)
    {
        Running(turn);
        // What ended while the clock was behind. What was over before that day is history.
        var since = turn.StartOf(new(last.Date.AddDays(1)));
        foreach (var section in turn.All<IScheduled>())
            turn.Of<Bygones>().Revisit(section, index =>
            {
                if (IsOver(turn, index, since))
                    section.SendUnclaimed(turn, index);
            });
    }

    public void SetBack(Turn turn, Day last)
    {
        // What comes with a stage that was reached on a date ahead would wait for that date.
        if (turn.Of<Calendar>().right == null && firstDays.Keys.Where(stage => firstDays[stage].Number > turn.Today.Number).ToList() is { Count: > 0 } stages)
        {
            foreach (var stage in stages)
                firstDays[stage] = turn.Today;
            foreach (var section in turn.All<IScheduled>())
            {
                section.Reschedule(turn);
                turn.Of<Bygones>().Revisit(section, _ => section.Reschedule(turn));
            }
        }
        Running(turn);
    }

    /// <summary>All that runs now, in the order of the table.</summary>
    public List<ActivityRun> Running(Turn turn)
    {
        var running = turn.Tables._ActivationConfig.Rows.Select(row => Now(turn, row)).OfType<ActivityRun>().ToList();
        var (before, now) = (begun, running.ConvertAll(run => run.Index));
        if (now.SequenceEqual(before))
            return running;
        // Noted first: whoever hears of it may ask here again.
        begun = now;
        foreach (var index in before.Except(now))
            End(turn, index);
        foreach (var run in running.Where(run => !before.Contains(run.Index)))
            Begin(turn, run);
        return running;
    }

    public List<ActivityRun> Running(Turn turn, ActivityKind kind) => Running(turn).FindAll(run => run.Row.Kind == kind);

    /// <summary>The one that runs now, of a kind that has one at a time.</summary>
    public ActivityRun? Current(Turn turn, ActivityKind kind) => Running(turn, kind).FirstOrDefault();

    /// <summary>A run of which an account has heard; null when its row is no longer in the table.</summary>
    public ActivityRun? Find(Turn turn, int index) => RowOf(turn, index) is { } row && firstDays.ContainsKey(row.askStage) ? RunOf(turn, row, index / Rows) : null;

    /// <summary>The next to begin; null when none is in sight for this account.</summary>
    public ActivityRun? Next(Turn turn, ActivityKind kind) => turn.Tables._ActivationConfig.Rows
        .Where(row => row.Kind == kind)
        .Select(row => DayOf(turn, row) is { } day && row.RoundAfter(day) is { } round ? RunOf(turn, row, round) : null)
        .OfType<ActivityRun>()
        .MinBy(run => run.Begins);

    [Operation(Op.GeneralRaffleActivityData)]
    public ActivitiesReply Tell(Turn turn) =>
        new(turn.Now.ToUnixTimeMilliseconds(), [.. Running(turn).Where(run => run.Row.Kind <= ActivityKind.Pass).Select(run => run.ToEntry())]);

    private void End(Turn turn, int index)
    {
        if (RowOf(turn, index) is not { } ended)
            return;
        foreach (var section in turn.All<IScheduled>().Where(section => section.Kind == ended.Kind))
        {
            section.End(turn, index);
            if (IsOver(turn, index, default))
                section.SendUnclaimed(turn, index);
            turn.Of<Bygones>().Keep(section, index);
            // It was on only for a wrong date, so the one before it is the last again.
            if (!HasBegun(turn, index) && !begun.Exists(other => RowOf(turn, other)?.Kind == ended.Kind))
                turn.Of<Bygones>().ReturnLast(section, run => HasBegun(turn, run));
        }
    }

    private bool IsOver(Turn turn, int index, DateTimeOffset since) => Find(turn, index) is { } run && run.Ends >= since && run.Ends <= turn.Now;

    private static void Begin(Turn turn, ActivityRun run)
    {
        foreach (var section in turn.All<IScheduled>().Where(section => section.Kind == run.Row.Kind))
            if (turn.Of<Bygones>().Return(section, run.Index))
                section.Resume(turn, run);
            else
                section.Begin(turn, run);
    }

    private static ActivationInfo? RowOf(Turn turn, int index) => turn.Tables._ActivationConfig.GetInfo(index % Rows);

    private bool HasBegun(Turn turn, int index) => RowOf(turn, index) is { } row && DayOf(turn, row) >= row.BeginOf(index / Rows);

    private ActivityRun? Now(Turn turn, ActivationInfo row) =>
        DayOf(turn, row) is { } day && row.RoundOn(day) is { } round && RunOf(turn, row, round) is var run && turn.Now < run.Ends ? run : null;

    /// <summary>Today in the calendar of a row; null below its stage.</summary>
    private int? DayOf(Turn turn, ActivationInfo row)
    {
        if (!turn.Of<Stages>().IsReached(row.askStage))
            return null;
        firstDays.TryAdd(row.askStage, turn.Today);
        return turn.Today.Number - firstDays[row.askStage].Number + 1;
    }

    private ActivityRun RunOf(Turn turn, ActivationInfo row, int round)
    {
        var first = new Day(firstDays[row.askStage].Date.AddDays(row.BeginOf(round) - 1));
        var (days, hours) = Math.DivRem(row.durationHour, 24);
        return new(row, round * Rows + row.index, turn.StartOf(first), turn.StartOf(new Day(first.Date.AddDays(days))).AddHours(hours));
    }
}
