using System.Numerics;

namespace Tovik.Game;

/// <summary>
/// The way from the menu into a run and back: the picture closes to a point, everything changes behind it, and it opens
/// again. No press counts meanwhile.
/// </summary>
public sealed class RunGate : Component
{
    /// <summary>As long as the stamina takes to rise and fade.</summary>
    private const float WayIn = 0.7f;
    private const float WayOut = 0.35f;
    private const float Opens = 0.45f;

    /// <summary>So many seconds the run waits to learn whom he plays and what he brings along; then it is the first hero.</summary>
    private const float HeroPatience = 2;

    /// <summary>By how much the menu has come closer when the picture is shut.</summary>
    private const float Closer = 1.1f;

    /// <summary>The hole through which the game is seen.</summary>
    public Node iris = null!;

    /// <summary>Takes every press.</summary>
    public Node shield = null!;

    /// <summary>What the menu closes on.</summary>
    public Vector2 island;

    public Clip? enterClip;
    public Clip? leaveClip;

    /// <summary>He has turned to something else, and no run has been paused for it yet.</summary>
    private bool isAway;

    public static RunGate? Instance
    {
        get => Global<RunGate>.Value;
        private set => Global<RunGate>.Value = value;
    }

    /// <summary>From the press until the battle stands, or the menu.</summary>
    public bool IsBusy => shield.On;

    private static NewUIWindow Menu => UIMgr.Instance.GetNewUIWindow(UIWindowID.Main)!;

    protected override void OnWake()
    {
        Instance = this;
        // A first battle begins by itself, also for whoever turned away while the game was loading.
        isAway = !World.Current.Focused;
    }

    protected override void OnAppFocus(bool focused)
    {
        isAway = !focused;
        AwaitHim();
    }

    protected override void OnAppPause(bool paused)
    {
        isAway = paused || !World.Current.Focused;
        AwaitHim();
    }

    protected override void OnFrame()
    {
        if (!isAway)
            return;
        AwaitHim();
        // Not before: the key that he pressed last can still close the pause in which he turned away.
        isAway = !UIMgr.Instance.IsShowByDlg(UIDlgId.Pause);
    }

    /// <summary>Leads from the menu into the run that <paramref name="begin"/> sets up.</summary>
    public void Enter(Action begin)
    {
        if (!Take())
            return;
        // A key can press START in the frames after he has turned away.
        isAway = !World.Current.Focused;
        Run(Entering(begin, WayIn));
    }

    /// <summary>The same for a player who is not to see the menu first.</summary>
    public void EnterAtOnce(Action begin)
    {
        if (Take())
            Run(Entering(begin, 0));
    }

    /// <summary>Ends the run and comes home.</summary>
    /// <param name="occasion">For the popups that follow; without one there are none.</param>
    /// <param name="home">Called when the menu stands, before it is seen.</param>
    /// <param name="pay">Called when it is seen. The popups wait for what flies then.</param>
    public void Leave(PropTriggerType? occasion, Action? home = null, Action? pay = null)
    {
        if (Take())
            Run(Leaving(occasion, home, pay));
    }

    /// <summary>Drops whatever it was about to do.</summary>
    public void Cancel()
    {
        StopRoutines();
        shield.On = false;
        Draw(0, false);
    }

    /// <summary>Who turns to something else finds his hero as he left him: what can't be paused yet is paused as soon as it goes on.</summary>
    private void AwaitHim()
    {
        if (isAway && PlayWindow.Instance is { Running: true } window)
            window.Btn_OnPauseDlgClick();
    }

    private bool Take()
    {
        if (IsBusy)
            return false;
        StopRoutines();
        return shield.On = true;
    }

    private IEnumerator<Wait> Entering(Action begin, float seconds)
    {
        if (seconds > 0)
            SoundSys.Instance?.PlayerSoundEffect(enterClip);
        for (var time = 0f; time < seconds; time += RealTime.Delta)
        {
            Draw(MathF.Pow(time / seconds, 2.5f), true);
            yield return Wait.Frame;
        }
        Draw(1, false);
        for (var until = RealTime.Now + HeroPatience; !Loads.Instance.AreReadyForRun && RealTime.Now < until;)
            yield return Wait.Frame;
        // Whatever popped up in the menu meanwhile must not lie over the run.
        UIMgr.Instance.HideAllDlgAndTip();
        shield.On = false;
        begin.Raise();
        // It is paid from now on, whatever happens to the program.
        GameInsideData.Instance.KeepRun();
        // A run that could not begin is on its way back already.
        if (!IsBusy)
            Run(Opening(false));
    }

    private IEnumerator<Wait> Leaving(PropTriggerType? occasion, Action? home, Action? pay)
    {
        GameManager.Instance.GameOver();
        SoundSys.Instance?.PlayerSoundEffect(leaveClip);
        SoundSys.Instance?.FadeMusic(WayOut);
        for (var time = 0f; time < WayOut; time += RealTime.Delta)
        {
            Draw(MathF.Sin(time / WayOut * MathF.PI / 2), false);
            yield return Wait.Frame;
        }
        UIMgr.Instance.HideAllDlgAndTip();
        GameInsideData.Instance.ClearScene();
        GameManager.Instance.SetTimeScale_Init(1);
        UIMgr.Instance.ChangeWindow(UIWindowID.Main);
        home.Raise();
        yield return Wait.Until(Run(Opening(true))!);
        shield.On = false;
        pay.Raise();
        if (occasion is { } type)
            WindowNodeControl.Instance?.OnAddActionQueueClick(type);
        else
            UIDynamicEffectMgr.Instance.WhenLanded(() => WindowNodeControl.Instance?.ShowKept());
    }

    private IEnumerator<Wait> Opening(bool onMenu)
    {
        // The frame in which everything was set up is a long one, and doesn't count.
        Draw(1, onMenu);
        yield return Wait.Frame;
        for (var time = 0f; time < Opens; time += RealTime.Delta)
        {
            Draw(MathF.Pow(1 - time / Opens, onMenu ? 2 : 1.2f), onMenu);
            yield return Wait.Frame;
        }
        Draw(0, false);
    }

    /// <param name="shut">0 to 1.</param>
    private void Draw(float shut, bool onMenu)
    {
        var (middle, closer) = onMenu ? (island, Closer * shut) : (Vector2.Zero, 0);
        iris.On = shut > 0;
        iris.Area!.Offset = middle;
        iris.Area.Size = new((World.Current.Display.Canvas.Length() + 2 * middle.Length()) * 1.2f * (1 - shut));
        Menu.Node.Scale = new(1 + closer);
        Menu.Node.Area!.Offset = -middle * closer;
    }
}
