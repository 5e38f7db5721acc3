/*
 * Checks that tasks can be counted and finished, that their boxes can be reached, and that the
 * sign-in days and idle earnings have no holes. Look goes through the tables one after another.
 * Rows with a text and a target go through Goal, and task numbers go through Counted, which asks
 * TaskRoutes for the event behind them. The only value carried from one table to the next is the
 * sum of daily points, which limits the boxes.
 */
namespace Tovik.Bake.Check;

/// <summary>Daily tasks and their boxes, achievements, activity tasks and the days of the sign-in.</summary>
internal static class TaskRules
{
    public static void Look(Inspection c)
    {
        var t = c.Tables;
        c.Unbroken(t._dailyTaskConfig);
        c.Unbroken(t._dailyRewardConfig);
        c.Unbroken(t._activityTaskConfig);
        c.Unbroken(t._signInConfig);

        c.Each(t._dailyTaskConfig, (row, at) =>
        {
            Goal(at, row.desId, row.des, row.value);
            Counted(at, TaskList.Daily, row.id);
            at.Points(row.award);
        });
        // The points of a player without the pass who finishes every open task. If they come to
        // 100, a box at 120 could not be opened and is reported.
        var reachable = t._dailyTaskConfig.Rows.Where(task => task.IsOpen && !task.NeedsPass).Sum(task => task.award.number);
        c.Each(t._dailyRewardConfig, (box, at) =>
            at.Need(box.value <= reachable, $"needs {box.value} points, but the open tasks give only {reachable}"));

        c.Each(t._achievementConfig, (row, at) =>
        {
            Goal(at, row.desId, row.des, row.value);
            Counted(at, TaskList.Achievements, row.taskType);
            // The step before in the same line, or null for the first. Step 1 may lack one; a
            // later step without one is a gap.
            var before = t._achievementConfig.GetInfo(row.taskType, row.taskIndex - 1);
            at.Need(before != null || row.taskIndex == 1, $"line {row.taskType} has no step {row.taskIndex - 1}");
            // Targets have to rise strictly: with 10, 50 and 50, the third step is reported.
            // Without a step before there is nothing to compare.
            at.Need(before == null || before.value < row.value, $"its target {row.value} is not above the {before?.value} of the step before");
        });

        // An empty table means that there are no idle earnings at all, so no stage is asked for
        // them; once it has a row, every stage needs one.
        foreach (var stage in t._offlineConfig.IsEmpty ? [] : t._stageConfig.Keys)
            c.At(t._offlineConfig, stage).Need(t._offlineConfig.Rows.Any(row => row.level == stage), "this stage has no idle earnings");
        c.Each(t._offlineConfig, (row, at) =>
        {
            at.Item(row.itemId);
            at.Need(row is { maxTime: >= 3600, fastEarningTime: >= 3600, stepTime: > 0 }, "its times are whole hours");
        });

        c.Each(t._activityTaskConfig, (row, at) =>
        {
            Goal(at, row.desId, row.des, row.value);
            Counted(at, TaskList.Activity, row.taskType);
        });
        // Both tables have the same row type and count in the same list, so one loop serves them.
        foreach (var tasks in new[] { t._sevenTaskConfig, t._SevenNewTaskConfig })
            c.Each(tasks, (row, at) => Counted(at, TaskList.SevenDays, row.missionId));
        c.Each(t._NewRaffleTaskConfig, (row, at) => Counted(at, TaskList.TicketRaffle, row.taskId));
        c.Each(t._GeneralRaffleTaskConfig, (row, at) =>
        {
            // A raffle counts its own draws.
            if (row.missionId != GeneralRaffleTaskInfo.Draws)
                Counted(at, TaskList.EventRaffle, row.missionId);
        });
    }

    /// <summary>
    /// Without an event behind its number, a task's progress could not move. The same number can
    /// mean different things in different lists, so the list has to be the one that the table
    /// belongs to.
    /// </summary>
    private static void Counted(Place at, TaskList list, int number) =>
        at.Need(TaskRoutes.EventOf(list, number) != null, $"nothing is ever counted under {number}");

    /// <summary>
    /// Shared by the daily tasks, achievements and activity tasks: the number in the text stands
    /// for the target, which has to be above 0.
    /// </summary>
    private static void Goal(Place at, int textId, string text, int target)
    {
        at.TextWithNumber(textId);
        at.Reads(text, textId);
        at.Need(target > 0, "has no target");
    }
}
