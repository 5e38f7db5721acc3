namespace Tovik.Bake.Check;

/// <summary>Daily tasks and their boxes, achievements, activity tasks and the days of the sign-in.</summary>
internal static class TaskRules
{
    /// <summary>Stamina, kills and chests: nothing else is counted for an activity.</summary>
    private static readonly int[] ActivityTypes = [2, 3, 4];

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
            at.Points(row.award);
        });
        var reachable = t._dailyTaskConfig.Rows.Where(task => task.IsOpen && !task.NeedsPass).Sum(task => task.award.number);
        c.Each(t._dailyRewardConfig, (box, at) =>
            at.Need(box.value <= reachable, $"needs {box.value} points, but the open tasks give only {reachable}"));

        c.Each(t._achievementConfig, (row, at) =>
        {
            Goal(at, row.desId, row.des, row.value);
            var before = t._achievementConfig.GetInfo(row.taskType, row.taskIndex - 1);
            at.Need(before != null || row.taskIndex == 1, $"line {row.taskType} has no step {row.taskIndex - 1}");
            at.Need(before == null || before.value < row.value, $"its target {row.value} is not above the {before?.value} of the step before");
        });

        c.Each(t._activityTaskConfig, (row, at) =>
        {
            Goal(at, row.desId, row.des, row.value);
            at.Need(ActivityTypes.Contains(row.taskType), $"nothing is ever counted for type {row.taskType}");
        });
    }

    private static void Goal(Place at, int textId, string text, int target)
    {
        at.TextWithNumber(textId);
        at.Reads(text, textId);
        at.Need(target > 0, "has no target");
    }
}
