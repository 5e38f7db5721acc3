/*
 * Claims the goals of the seven-day event, the festivals and the activities, then exchanges what
 * they have brought. TakePart runs the whole round and hands each running festival to Celebrate.
 * The exchange stands last, so that items from the claims before it can be spent at once.
 */
using Tovik.Server;

namespace Tovik.Samples;

// What comes and goes: he claims his goals each day, and spends what an event has brought him while it is open.
public sealed partial class Spender
{
    private void TakePart()
    {
        PlaySeason();
        // A goal asks for quick earnings; one video a day is enough for him.
        if (HasPassed(2) && me.Of<Earnings>().videosUsed == 0)
            Do(Op.OffLineFast, new { isFree = true });
        var week = me.Ask<SevenDaysReply>(Op.SevenDayData);
        if (week.remainTime > 0)
        {
            // A goal done ahead of its day waits: on day 3 one of day 5 is left alone. The reply
            // names goals by day and mission while the claim wants an index, so the row is looked
            // up, and each goal must have one.
            foreach (var goal in week.taskList.Where(goal => goal.state == TaskState.Done && goal.dayNum <= week.dayNum))
                Do(Op.GetSevenDayAward, new { tables._sevenTaskConfig.GetInfo(goal.dayNum, goal.mission, 0)!.index });
            // Boxes and targets are asked for without a look at the score; the server decides
            // which are due.
            foreach (var box in tables._sevenRewardConfig.Rows)
                Do(Op.GetScoreAward, new { index = box.level });
            foreach (var target in tables._SevenTargetConfig.GetInfoList(SevenTargetInfo.Days))
                Do(Op.GetSevenDayTargetReward, new { type = target.taskType, item = target.unit });
        }
        // A run is a festival if the festival's task table has rows for it.
        foreach (var run in me.Ask<ActivitiesReply>(Op.GeneralRaffleActivityData).activeList.Where(run => tables._SevenNewTaskConfig.GetInfoList(1, run.activeId).Count > 0))
            Celebrate(run);
        foreach (var task in me.Ask<EventTasksReply>(Op.ActivityTaskData).tasks.Where(task => task.state == TaskState.Done))
            Do(Op.GetActivityTaskAward, new { task.taskId });
        // The dearest first: he saves up for nothing.
        foreach (var goods in tables._activityExchangeConfig.Rows.OrderByDescending(row => row.payItemNum))
            Repeat(() => me.Held(goods.payItemId) >= goods.payItemNum && Do(Op.BuyActivityExchangeAward, new { index = goods.id }));
    }

    /// <summary>
    /// The run's index tells the server which festival is meant, while its activeId picks the rows
    /// of the tables; the two are not interchangeable.
    /// </summary>
    private void Celebrate(ActivityEntry run)
    {
        var festival = me.Ask<FestivalReply>(Op.NewSevenNormalData, new { stage = run.index });
        // Here a goal is asked for when it is unpicked and its day has come, whether or not it is
        // done.
        foreach (var day in festival.dayList.Where(day => day.day <= festival.dayNum))
            foreach (var goal in day.taskList.Where(goal => goal.picked == 0))
                Do(Op.NewSevenTaskReward, new { stage = run.index, goal.mission, day.day });
        foreach (var box in tables._SevenNewRewardConfig.GetInfoList(run.activeId))
            Do(Op.NewSevenScoreReward, new { stage = run.index, box.level });
        foreach (var target in tables._SevenNewTargetConfig.GetInfoList(SevenTargetInfo.Days, run.activeId))
            Do(Op.NewSevenOtherTaskReward, new { stage = run.index, item = target.unit, type = target.taskType });
    }
}
