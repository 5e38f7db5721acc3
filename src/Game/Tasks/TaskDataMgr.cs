namespace Tovik.Game;

/// <summary>Today's tasks, the achievements and the sign-in, as the server last told them.</summary>
public sealed partial class TaskDataMgr : ITaskCounter
{
    public int curSignInDay = 1;
    public bool isFinishSignIn;

    public static TaskDataMgr Instance => Mirror.Of<TaskDataMgr>();

    /// <summary>How often the sign-in has opened by itself since the day or the login began.</summary>
    public int AutoOpenSignInDlgTimes { get; set; }

    private static ConfigAssetsMgr Tables => ConfigAssetsMgr.Instance;

    public void LoadingSignInData(int days, bool isFinish) => (curSignInDay, isFinishSignIn, AutoOpenSignInDlgTimes) = (days, isFinish, 0);

    /// <summary>A <see cref="TaskState"/>.</summary>
    public int IsCheckDayState(int day) =>
        day < curSignInDay || (day == curSignInDay && isFinishSignIn) ? TaskState.Claimed : day == curSignInDay ? TaskState.Done : TaskState.Running;

    public void SignInSuccess() => isFinishSignIn = true;

    public bool IsCheckTodaySignable() => !isFinishSignIn;

    public bool CheckTaskRedPoint() => CheckRedPoint_Achievement() || CheckRedPoint_DialyTask();

    void ITaskCounter.Count(TaskList list, int number, int num)
    {
        if (list == TaskList.Achievements)
            RefreshAchievementRecord(number, num);
        else if (list == TaskList.Daily)
            RefreshDailyTaskAward(number, num);
    }
}
