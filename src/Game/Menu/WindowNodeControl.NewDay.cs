namespace Tovik.Game;

// Midnight is the server's, and an open game notices it.
public sealed partial class WindowNodeControl
{
    private const double Patience = 30;

    private double nextLook;

    /// <summary>The sign-in waits for whatever was open at midnight.</summary>
    private bool isDayGreeted = true;

    /// <summary>Once the day has run out and the menu is in sight, all is done that a login does for a new day. A run is left alone.</summary>
    private void NoticeMidnight()
    {
        if (!isDayGreeted && MainWindow.IsShown && !UIMgr.Instance.IsHaveDlgOrTip())
        {
            isDayGreeted = true;
            OnDequeueActionInvoke();
        }
        var now = World.Current.Clock.ExactRealNow;
        if (now < nextLook || !MainWindow.IsShown || !(World.Current.Clock.Utc() >= TaskDataMgr.Instance.DayEnd))
            return;
        nextLook = now + Patience;
        Loads.Instance.FetchAll(LoadTime.Start);
        ServerSystem.SignInData().Quietly().Load(BeginDay);
    }

    private void BeginDay(SignInReply signIn)
    {
        TaskDataMgr.Instance.LoadingSignInData(signIn.dayNum, signIn.state == 1);
        foreach (var manager in Mirror.All<IDayMirror>())
            manager.NewDay();
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
        ActionEnqueue(SignIn());
        isDayGreeted = false;
    }
}
