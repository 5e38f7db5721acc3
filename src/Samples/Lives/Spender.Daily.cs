/*
 * Claims sign-in, offline earnings, tasks, achievements and gift letters. Collect leads the way
 * and stops at once on the first day; ClaimTasks joins in when HasPassed(3) holds. Tasks,
 * achievements and letters are first asked for as lists, then claimed one by one.
 */
using Tovik.Server;

namespace Tovik.Samples;

// What is there for the taking: he claims it whenever he passes by, as anybody does.
public sealed partial class Spender
{
    /// <summary>
    /// Read once, as the spender is made, so it stays the day on which this life began.
    /// </summary>
    private readonly Day firstDay = me.Of<Calendar>().today;

    private void Collect()
    {
        // On his first day he only follows the guide.
        if (me.Of<Calendar>().today == firstDay)
            return;
        if (HasPassed(2))
        {
            Do(Op.SignInGetReward);
            Do(Op.OffLineGet);
        }
        if (HasPassed(3))
            ClaimTasks();
        foreach (var letter in me.Ask<MailsReply>(Op.GetRoleMailList).mails.Where(letter => letter.mailsType == LetterKind.Gift))
            Do(Op.ReadRoleMail, new { letter.id });
    }

    private void ClaimTasks()
    {
        foreach (var task in me.Ask<DailyTasksReply>(Op.DailyTaskData).tasks.Where(task => task.state == TaskState.Done))
            Do(Op.GetDailyTaskAward, new { task.taskId });
        // Asked again, since the awards just claimed may have raised the activity rate that opens
        // the boxes.
        var today = me.Ask<DailyTasksReply>(Op.DailyTaskData);
        foreach (var box in tables._dailyRewardConfig.Rows.Where(box => box.value <= today.activeRate && !today.activeRateRewards.Contains(box.id)))
            Do(Op.GetDailyTaskRecordAward, new { fIndex = box.id });
        // One line can pay several steps: at 30, with steps of 10, 20 and 50 and the first already
        // picked, just 20 is claimed.
        foreach (var line in me.Ask<AchievementsReply>(Op.AchievementData).achieves)
            foreach (var step in tables._achievementConfig.GetInfoList(line.taskType).Where(step => step.value <= line.currentValue && !line.pickedList.Contains(step.id)))
                Do(Op.GetAchievemeAward, new { taskId = step.id });
    }
}
