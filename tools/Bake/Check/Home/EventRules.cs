using Tovik.Runtime.Objects;

namespace Tovik.Bake.Check;

/// <summary>The first week, the festivals and the lucky wheel: all that they promise can be reached, and their dialogs have room for it.</summary>
public static class EventRules
{
    private const int Days = 7;

    internal static void Look(Inspection c)
    {
        var t = c.Tables;
        Week(c, t._sevenTaskConfig, t._sevenRewardConfig);
        Week(c, t._SevenNewTaskConfig, t._SevenNewRewardConfig);
        c.Each(t._SevenNewPayConfig, (row, at) => at.Need(SevenDayDataMgr.IsGift(row.payId), $"{row.payId} is none of the gifts 621 to 626"));
        if (!t._turntableConfig.IsEmpty)
            c.At(t._turntableConfig, "all").Need(t._turntableConfig.Rows.Sum(row => row.f_probability) == 100, "the chances are not 100 in sum");
    }

    /// <summary>What a dialog lacks for its rows.</summary>
    public static IEnumerable<string> Look(Node model)
    {
        var t = ConfigAssetsMgr.BuiltIn;
        if (model.Get<SevenDayDlg>() is { } week)
            foreach (var (activity, boxes) in t._sevenRewardConfig.Rows.Concat(t._SevenNewRewardConfig.Rows).CountBy(row => row.activityId))
                if (boxes != week.milestones.chestList.Count)
                    yield return $"activity {activity} has {boxes} boxes for {week.milestones.chestList.Count} places";
        if (model.Get<LuckyTurntableDlg>() is { } wheel)
            foreach (var multiple in t._turntableConfig.Rows.Select(row => row.f_multiple).Except(wheel.turntableItemList.Select(slot => slot.multiple)))
                yield return $"no slot carries x{multiple}";
    }

    private static void Week(Inspection c, SevenTaskConfig goals, SevenRewardConfig boxes)
    {
        c.Each(goals, (row, at) =>
        {
            at.Need(row.day is >= 1 and <= Days, $"there is no day {row.day}");
            at.Need(row.targetNumber > 0, "has no target");
            at.Need(goals.GetInfoList(row.day, row.activityId).Count(other => other.missionId == row.missionId) == 1, $"day {row.day} has two goals of mission {row.missionId}");
            at.Need(TaskRoutes.EventOf(TaskList.SevenDays, row.missionId) is not { } what || TaskRoutes.IsRecord(what) == (row.recordType != 0), "adds up what is a record, or the other way round");
        });
        c.Each(boxes, (row, at) =>
        {
            var points = goals.Rows.Where(goal => goal.activityId == row.activityId).Sum(goal => goal.scoreNum);
            at.Need(row.scoreNum <= points, $"needs {row.scoreNum} points, but all goals give only {points}");
        });
    }
}
