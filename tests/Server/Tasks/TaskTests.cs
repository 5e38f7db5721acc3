/*
 * Tests the daily tasks with their points and boxes, the achievements and the sign-in. Do counts
 * an action directly on the server, and the requests then show what the player can see and claim.
 * The daily tasks start again at midnight, which is 12 hours away when a test begins, whereas
 * achievements count from the first day of the account.
 */
using Tovik.Server;
using static Tovik.Tables.Enums.TaskOverAllType;

namespace Tovik.Tests.Server;

public sealed class TaskTests : IDisposable
{
    private const int Kills = 13;

    private readonly TestServer server = TestServer.InMemory();
    private readonly Visitor visitor;

    public TaskTests() => visitor = server.Visit();

    public void Dispose() => server.Dispose();

    private DailyTasksReply Today() => visitor.Ask<DailyTasksReply>(Op.DailyTaskData);

    /// <summary>
    /// Gives null when the task is not on today's list.
    /// </summary>
    private TaskEntry? Of(int task) => Today().tasks.Find(entry => entry.taskId == task);

    private void Do(Enums.TaskOverAllType what, int number) => visitor.Edit(turn => turn.Count(what, number));

    [Fact]
    public void A_task_is_claimed_once_when_it_is_done_and_its_points_open_boxes()
    {
        visitor.Refused(Code.ConditionNotMet, Op.GetDailyTaskAward, new { taskId = Kills });
        Do(EnemyKill, 3000);
        Assert.Equal(new TaskEntry(Kills, TaskState.Done, 3000), Of(Kills));
        // A finished task gives no points until it is claimed, so the box is still closed here.
        visitor.Refused(Code.ConditionNotMet, Op.GetDailyTaskRecordAward, new { fIndex = 1 });

        visitor.Ask(Op.GetDailyTaskAward, new { taskId = Kills });
        // Read after the task is claimed, so that the difference below is the gold of the box
        // alone.
        var gold = visitor.Held(2);
        visitor.Ask(Op.GetDailyTaskRecordAward, new { fIndex = 1 });

        Assert.Equal(gold + 500, visitor.Held(2));
        Assert.Equal((20, 1), (Today().activeRate, Today().activeRateRewards.Single()));
        Assert.Equal(20, visitor.Total(DailyTaskScore));
        visitor.Refused(Code.AlreadyTaken, Op.GetDailyTaskAward, new { taskId = Kills });
        visitor.Refused(Code.AlreadyTaken, Op.GetDailyTaskRecordAward, new { fIndex = 1 });
    }

    [Fact]
    public void Midnight_begins_a_new_day_from_nothing()
    {
        Do(EnemyKill, 3000);
        visitor.Ask(Op.GetDailyTaskAward, new { taskId = Kills });
        Assert.Equal(12 * 3600, Today().offsetSecond);

        server.Clock.Move(TimeSpan.FromHours(12));

        Assert.Equal(new TaskEntry(Kills, TaskState.Running, 0), Of(Kills));
        // The points fall back to 0 with the tasks, and a full day is left because the clock
        // stands exactly at midnight.
        Assert.Equal((0, 24 * 3600), (Today().activeRate, Today().offsetSecond));
    }

    [Fact]
    public void Only_tasks_that_can_be_done_are_listed_and_golden_ones_need_the_pass()
    {
        Assert.Null(Of(2));
        visitor.Reach(7);
        Assert.NotNull(Of(2));
        // With every talent learned, task 8 can no longer be done and leaves the list.
        visitor.Edit(turn => turn.Of<Talents>().learned.AddRange(turn.Tables._talentConfig.Keys));
        Assert.Null(Of(8));
        // Once it is done the task is listed again, even though no talent is left to learn.
        Do(Talent_LvUp, 1);
        Assert.Equal(TaskState.Done, Of(8)!.state);
        Do(OffLine_Fast, 1);
        // The action was counted just before, so what is missing is the pass and not the progress.
        visitor.Refused(Code.ConditionNotMet, Op.GetDailyTaskAward, new { taskId = 7 });
    }

    [Fact]
    public void Achievements_know_what_was_done_before_they_existed()
    {
        Do(EnemyKill, 20_000);

        var line = visitor.Ask<AchievementsReply>(Op.AchievementData).achieves;

        Assert.Equal(16, line.Count);
        // The kills were made before the achievements were first asked for and still count in
        // full.
        Assert.Equal(20_000, line.Find(entry => entry.taskType == 15)!.currentValue);
        Assert.Equal(1, line.Find(entry => entry.taskType == 1)!.currentValue);
        var diamonds = visitor.Held(1);
        visitor.Ask(Op.GetAchievemeAward, new { taskId = 1502 });
        Assert.Equal(diamonds + 20, visitor.Held(1));
        visitor.Refused(Code.AlreadyTaken, Op.GetAchievemeAward, new { taskId = 1502 });
        // 20,000 kills are enough for 1502 but not for the step after it.
        visitor.Refused(Code.ConditionNotMet, Op.GetAchievemeAward, new { taskId = 1503 });
    }

    [Fact]
    public void The_sign_in_waits_for_who_misses_a_day_and_begins_anew_after_the_seventh()
    {
        for (var day = 1; day <= 7; day++)
        {
            // The state is 0 before the reward is taken. Records compare by value, so this checks
            // the day and the state together.
            Assert.Equal(new SignInReply(day, 0), visitor.Ask(Op.SignInData));
            visitor.Ask(Op.SignInGetReward);
            visitor.Refused(Code.AlreadyTaken, Op.SignInGetReward);
            // After the third reward he stays away for four days, and the next round still expects
            // day 4: missed days are neither skipped nor punished.
            server.Clock.Move(TimeSpan.FromDays(day == 3 ? 4 : 1));
        }
        // The tuple is evaluated from left to right, so Login already holds the reply of the login
        // beside it.
        Assert.Equal((1, 0), (visitor.LogIn().dayNum, visitor.Login.state));
    }
}
