/*
 * Checks the calendar of activities, each row alone and then all together over two years. Look
 * applies the row rules first, among them HasContents, which asks the table that belongs to the
 * kind. Then it plays through the days for each group in Alone and reports the first day on which
 * two of its rows run, as found by RoundOn.
 */
namespace Tovik.Bake.Check;

/// <summary>What comes and goes has contents of its own, and leaves room for what else does.</summary>
internal static class CalendarRules
{
    /// <summary>
    /// Overlaps that first occur after day 730 are not found.
    /// </summary>
    private const int Days = 2 * 365;

    /// <summary>At most one of each group runs at a time.</summary>
    private static readonly ActivityKind[][] Alone = [[ActivityKind.EventRaffle], [ActivityKind.Festival, ActivityKind.Event]];

    /// <summary>
    /// The rows are copied into a list once, because they are searched again for each row and for
    /// each day.
    /// </summary>
    public static void Look(Inspection c)
    {
        var t = c.Tables;
        var rows = t._ActivationConfig.Rows.ToList();
        c.Each(t._ActivationConfig, (row, at) =>
        {
            at.Need(Enum.IsDefined(row.Kind), $"there is no kind {row.activityType}");
            at.Need(row is { askDay: > 0, askStage: > 0, durationHour: > 0 }, "day, stage and hours are above 0");
            // A repeat of 0 days is let through. With 7 days, 168 hours may pass before the next
            // round, so a duration of 168 is allowed and 169 is not.
            at.Need(row.repeatDay == 0 || row.repeatDay * 24 >= row.durationHour, "comes again before it has ended");
            // The ids must be unique among the kinds up to Pass, across these kinds and not only
            // within one. This rests on the numeric order of ActivityKind, so a new kind must be
            // placed with care.
            at.Need(row.Kind > ActivityKind.Pass || rows.Count(other => other.Kind <= ActivityKind.Pass && other.activityId == row.activityId) == 1, $"activity {row.activityId} stands here twice");
            // Kinds without a case of their own pass. A chest is looked up even if its table is
            // empty, while the other three wait until their table has rows.
            at.Need(HasContents(t, row), $"activity {row.activityId} has no rows of its own");
        });
        // Days count from 1, so the default pair with day 0 means that no clash was found.
        // Festival and Event form one group and may not run side by side, while EventRaffle is
        // compared only with itself. The search stops at the first clash, so mending one may bring
        // up a later one.
        foreach (var kinds in Alone)
            if (Enumerable.Range(1, Days).Select(day => (Day: day, Running: rows.FindAll(row => kinds.Contains(row.Kind) && row.RoundOn(day) != null))).FirstOrDefault(on => on.Running.Count > 1) is { Day: > 0 } clash)
                c.At(t._ActivationConfig, clash.Running[1].Key).Need(false, $"runs on day {clash.Day} together with row {clash.Running[0].Key}");
    }

    /// <summary>A table without any rows still waits for its feature.</summary>
    private static bool HasContents(ConfigTables t, ActivationInfo row) => row.Kind switch
    {
        ActivityKind.EventRaffle => t._GeneralRaffleConfig.IsEmpty || t._GeneralRaffleConfig.GetInfo(row.activityId) != null,
        ActivityKind.FairChest => t._boxConfig.GetInfo(row.activityId) != null,
        ActivityKind.Festival => t._SevenNewTaskConfig.IsEmpty || t._SevenNewTaskConfig.GetInfoList(1, row.activityId).Count > 0,
        ActivityKind.Pass => t._PassConfig.IsEmpty || t._PassConfig.Rows.Any(level => level.activityId == row.activityId),
        _ => true,
    };
}
