namespace Tovik.Game;

// Midnight is the server's, and an open game notices it.
public sealed partial class WindowNodeControl
{
    private const double Patience = 30;
    private static readonly TimeSpan HalfADay = TimeSpan.FromHours(12);

    private double nextLook;

    /// <summary>When the day ends that was begun here. Only a sign-in moves it on: the tasks of a new day may come before anybody has noticed midnight.</summary>
    private DateTime? dayEnd;

    /// <summary>The same by the server's clock, which nobody here can put right.</summary>
    private DateTime? midnight;

    /// <summary>The sign-in waits for whatever was open at midnight.</summary>
    private bool isDayGreeted = true;

    /// <summary>Fetches all that a login tells and that a new day changes. Until the sign-in has come, it is tried again.</summary>
    internal void FetchDay()
    {
        nextLook = World.Current.Clock.RealNow + Patience;
        // A list that is on its way may still tell of yesterday.
        Requests.Instance.NoteChange();
        LoadAgain();
        Loads.Instance.Fetch(Op.DailyTaskData).Then(this, () => ServerSystem.SignInData().Quietly().Load(BeginDay));
    }

    /// <summary>Once the day has run out and the menu is in sight, all is done that a login does for a new day. A run is left alone.</summary>
    private void NoticeMidnight()
    {
        if (!isDayGreeted && MainWindow.IsShown && !UIMgr.Instance.IsHaveDlgOrTip())
        {
            isDayGreeted = true;
            ActionEnqueue(SignIn());
            OnDequeueActionInvoke();
        }
        // Midnight may have come between the login and the first lists.
        if (dayEnd == null && TaskDataMgr.Instance.DayEnd?.AddDays(-1) is { } begun && begun > LoadingDataMgr.Instance.LastLogin)
            (dayEnd, midnight) = (begun, GeneralActivityControl.Instance.OnServer(begun));
        if (!(dayEnd <= TaskDataMgr.Instance.DayEnd))
            dayEnd = TaskDataMgr.Instance.DayEnd;
        midnight ??= Midnight;
        if (World.Current.Clock.RealNow >= nextLook && MainWindow.IsShown && World.Current.Clock.Utc() >= dayEnd)
            FetchDay();
    }

    private static DateTime? Midnight => TaskDataMgr.Instance.DayEnd is { } end ? GeneralActivityControl.Instance.OnServer(end) : null;

    private void BeginDay(SignInReply signIn)
    {
        var begun = midnight;
        (dayEnd, midnight, nextLook) = (TaskDataMgr.Instance.DayEnd, Midnight, 0);
        // The device's clock was put right, and came to a midnight that was none.
        if ((midnight - begun)?.Duration() < HalfADay)
            return;
        TaskDataMgr.Instance.LoadingSignInData(signIn.dayNum, signIn.state == 1);
        foreach (var manager in Mirror.All<IDayMirror>())
            manager.NewDay();
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
        isDayGreeted = false;
    }
}
