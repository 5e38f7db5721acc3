namespace Tovik.Game;

/// <summary>What the game does first after a login: the intro, the first run, the offer to go on with a run, or the menu's popups.</summary>
public static class Opening
{
    private const Enums.GuideStep FirstStep = Enums.GuideStep.FirstEnterGame;
    private const float PopupsAfter = 0.05f;

    private static UIMgr UI => UIMgr.Instance;

    /// <summary>Whatever leads away from the menu does so before its first picture.</summary>
    public static void Begin(RunGate gate)
    {
        if (Launch.Instance.Stage > 0)
            BeginAskedStage(gate);
        else if (!AppData.Instance.isFirstPlayPPT)
            UI.ShowTip(UITipId.FirstPlay);
        else
            AfterIntro();
    }

    /// <summary>On a second device the intro is new, but the first run lies behind the player.</summary>
    public static void AfterIntro()
    {
        if (!FirstRun())
            Delay.DelayInvoke(RunGate.Instance!, Welcome, PopupsAfter, false);
    }

    /// <summary>The popups of a start, with those of a victory that was not celebrated.</summary>
    public static void Greet() =>
        WindowNodeControl.Instance!.OnAddActionQueueClick(KeptReport.CatchUp() ? PropTriggerType.Result_Success : PropTriggerType.LogIn);

    /// <summary>Leads a newcomer into his first battle, which costs nothing and has no start report. False for everybody else.</summary>
    private static bool FirstRun()
    {
        var guide = NoviceGuideDataMgr.Instance;
        if (guide.IsCheckGuidePassState(FirstStep))
            return false;
        RunGate.Instance!.EnterAtOnce(() =>
        {
            GameInsideData.Instance.InitData(PlayerDataMgr.Instance.selectChapterId, Enums.StageType.Normal);
            guide.GuideEnqueue(FirstStep);
            UI.ShowTip(UITipId.NoviceGuide);
        });
        return true;
    }

    /// <summary>The stage of the command line, once.</summary>
    private static void BeginAskedStage(RunGate gate)
    {
        var profile = PlayerDataMgr.Instance;
        profile.SelectChapter(Math.Min(Launch.Instance.Stage, profile.curChapterId));
        Launch.Instance.Stage = 0;
        // It stands in for the intro and the first run, without which no tab would ever be announced.
        AppData.Instance.isFirstPlayPPT = true;
        NoviceGuideDataMgr.Instance.AddGuideStepNormal(FirstStep);
        var start = new PaidStart(profile.selectChapterId, Enums.StageType.Normal);
        if (start.Pay())
            gate.EnterAtOnce(start.Begin);
    }

    private static void Welcome()
    {
        if (GameInsideData.Instance.CanResume())
            UI.ShowTip(UITipId.GameContiue);
        else
            Greet();
    }
}
