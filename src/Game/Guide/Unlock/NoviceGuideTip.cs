using System.Numerics;

namespace Tovik.Game;

/// <summary>Shows the pictures of the guides that wait, one after another.</summary>
public sealed class NoviceGuideTip : Component
{
    private const string Entrance = "Unlock_New";
    private const string Exit = "Unlock_Gone";

    /// <summary>So many seconds the lesson in steering can be read, and so many by who doesn't steer yet.</summary>
    private const float SteeringTime = 2;
    private const float LongestSteering = 8;

    private const float FlightTime = 1;
    private const float NextAfter = 1.1f;

    public List<GuideInfo> guideList = [];
    public Node colseBtnGo = null!;
    public Clip openNewClip = null!;

    private Enums.GuideStep curStep;

    private static NoviceGuideDataMgr Guide => NoviceGuideDataMgr.Instance;

    private GuideInfo? Shown => guideList.Find(info => info.step == curStep);

    public void Btn_OnGuideCloseClick()
    {
        if (UnlockGuide.Of(curStep)?.System is { } system)
            TAStatisticsControl.Instance.DoStatistics_OpenSystem(system, TAStatisticsControl.Now);
        Track();
        colseBtnGo.On = false;
        Shown?.ani?.Play(Exit);
        Shown?.moveG?.StartMove(FlightTime);
        Delay.DelayInvoke(this, Next, NextAfter, false);
    }

    protected override void OnBuilt()
    {
        foreach (var step in UnlockGuide.All.Select(guide => guide.Step).Append(Enums.GuideStep.FirstEnterGame))
            if (!guideList.Exists(info => info.step == step))
                throw new FormatException($"the guide {step} has no picture");
    }

    protected override void OnEnable()
    {
        if (Guide.m_GuideQueue.Count > 0)
            ShowNext();
        else
            Node.On = false;
    }

    // The arrows that the picture shows steer at once. Where the run stands still they choose, for instance among cards.
    protected override void OnFrame()
    {
        if (curStep == Enums.GuideStep.FirstEnterGame && GameManager.Instance.IsRunOn)
            World.Current.Keys.TakeStick();
    }

    private void ShowNext()
    {
        curStep = Guide.m_GuideQueue.Peek();
        foreach (var info in guideList)
            info.guideGo.On = info.step == curStep;
        colseBtnGo.On = false;
        if (curStep == Enums.GuideStep.FirstEnterGame)
            Run(TeachSteering());
        else
            Announce(Shown?.ani);
    }

    /// <summary>Only time in which nothing lies over the lesson or distracts from it counts.</summary>
    private IEnumerator<Wait> TeachSteering()
    {
        Guide.GuideDequeue();
        var (lesson, hasSteered) = (Shown!.guideGo, false);
        for (var read = 0f; read < (hasSteered ? SteeringTime : LongestSteering);)
        {
            yield return Wait.Frame;
            lesson.On = GameManager.Instance.IsRunOn;
            hasSteered |= Joystick.Instance!.direction != Vector2.Zero;
            if (RunGate.Instance is not { iris.On: true } && !UIDynamicEffectMgr.Instance.HasBanner)
                read += GameTime.Delta;
        }
        Node.On = false;
        PlayWindow.Instance?.SetEatExpHintActive(true);
    }

    private void Announce(Animator? ani)
    {
        GameManager.Instance.SetTimeScale_Force(0);
        Track();
        ani?.Play(Entrance);
        SoundSys.Instance?.PlayerSoundEffect(openNewClip);
        Delay.DelayInvoke(this, NoteSeen, ani?.Length(Entrance) ?? 0, false);
    }

    /// <summary>Not before: who closes the game while it comes is told at the next start.</summary>
    private void NoteSeen()
    {
        Guide.GuideDequeue();
        // The button must stand in its place before the icon sets out for it.
        MainWindow.Instance?.RefreshRedPoint();
        colseBtnGo.On = true;
    }

    private void Next()
    {
        Guide.OnRefreshGuideStepChangeAction.Raise();
        if (Guide.m_GuideQueue.Count > 0)
        {
            ShowNext();
            return;
        }
        GameManager.Instance.SetTimeScale_Recover();
        Node.On = false;
        Guide.GoOn();
    }

    private void Track() => TAStatisticsControl.Instance.DoStatistics_OverGuideStep("Normal", (int)curStep);

    public sealed class GuideInfo
    {
        public Enums.GuideStep step;
        public Node guideGo = null!;
        public GuideIconMove? moveG;
        public Animator? ani;
    }
}
