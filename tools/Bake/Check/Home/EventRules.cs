/*
 * Checks that what the seven-day events, the gift and exchange activities and the wheel offer can
 * be reached and is worth its price. Look(Inspection) goes through the tables it is given, hands
 * both pairs of seven-day tables to Week and the wheel to Wheel, and leaves the comparing of
 * values to WorthRules. Look(Node) is separate: it compares the rows of the built-in tables with
 * the places in a dialog's model and returns its complaints as texts.
 */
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
        // An id without a product is skipped here, as there is no price to compare with.
        c.Each(t._activityGiftConfig, (row, at) =>
        {
            if (t._payConfig.GetInfo(row.id) is { } product)
                WorthRules.Money(at, product, WorthRules.Of(c, row.awardList));
        });
        c.Each(t._activityExchangeConfig, (row, at) => WorthRules.Ticket(at, WorthRules.Of(c, row.payItemId, row.payItemNum), WorthRules.Of(c, row.targetItemId, row.targetItemNum)));
        Wheel(c, t._turntableConfig);
    }

    /// <summary>What a dialog lacks for its rows.</summary>
    public static IEnumerable<string> Look(Node model)
    {
        var t = ConfigAssetsMgr.BuiltIn;
        if (model.Get<SevenDayDlg>() is { } week)
            foreach (var (activity, boxes) in t._sevenRewardConfig.Rows.Concat(t._SevenNewRewardConfig.Rows).CountBy(row => row.activityId))
                if (boxes != week.milestones.chestList.Count)
                    yield return $"activity {activity} has {boxes} boxes for {week.milestones.chestList.Count} places";
        // Except compares sets, so a multiple that several rows share is reported once.
        if (model.Get<LuckyTurntableDlg>() is { } wheel)
            foreach (var multiple in t._turntableConfig.Rows.Select(row => row.f_multiple).Except(wheel.turntableItemList.Select(slot => slot.multiple)))
                yield return $"no slot carries x{multiple}";
    }

    private static void Wheel(Inspection c, TurntableConfig wheel)
    {
        if (wheel.IsEmpty)
            return;
        var at = c.At(wheel, "all");
        at.Need(wheel.Rows.Sum(row => row.f_probability) == 100, "the chances are not 100 in sum");
        // A prize is multiplied by the average multiple: x2 at 60 and x5 at 40 give (120 + 200) /
        // 100 = 3.2 times its worth.
        foreach (var prize in wheel.Rows.SelectMany(row => row.prizes))
            if (c.Tables._payConfig.GetInfo(LuckyTurntableDataMgr.Product) is { } product)
                WorthRules.Money(at, product, WorthRules.Of(c, prize.itemId, prize.number) * wheel.Rows.Sum(row => row.f_multiple * row.f_probability) / 100);
    }

    private static void Week(Inspection c, SevenTaskConfig goals, SevenRewardConfig boxes)
    {
        c.Each(goals, (row, at) =>
        {
            at.Need(row.day is >= 1 and <= Days, $"there is no day {row.day}");
            at.Need(row.targetNumber > 0, "has no target");
            // The list holds the row itself, so a count of 1 means that no other goal of that day
            // and activity has the mission.
            at.Need(goals.GetInfoList(row.day, row.activityId).Count(other => other.missionId == row.missionId) == 1, $"day {row.day} has two goals of mission {row.missionId}");
            // A mission without an event passes; otherwise recordType must be non-zero exactly
            // when the event is a record.
            at.Need(TaskRoutes.EventOf(TaskList.SevenDays, row.missionId) is not { } what || TaskRoutes.IsRecord(what) == (row.recordType != 0), "adds up what is a record, or the other way round");
        });
        c.Each(boxes, (row, at) =>
        {
            // Points count per activity: goals of 10, 20 and 30 allow a box at 60, but not one at
            // 61.
            var points = goals.Rows.Where(goal => goal.activityId == row.activityId).Sum(goal => goal.scoreNum);
            at.Need(row.scoreNum <= points, $"needs {row.scoreNum} points, but all goals give only {points}");
        });
    }
}
