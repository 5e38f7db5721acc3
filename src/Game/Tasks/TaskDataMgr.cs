namespace Tovik.Game;

/// <summary>Tasks, achievements and the sign-in.</summary>
public sealed class TaskDataMgr
{
    public int curSignInDay = 1;
    public bool isFinishSignIn;

    public static TaskDataMgr Instance => Mirror.Of<TaskDataMgr>();

    public void LoadingSignInData(int days, bool isFinish) => (curSignInDay, isFinishSignIn) = (days, isFinish);
}
