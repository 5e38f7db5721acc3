namespace Tovik.Game;

/// <summary>A forced step: the screen darkens, one control stays bright, and a finger taps at it.</summary>
public sealed class ForceGuideTip : UIScreen<int>
{
    private const float Beat = 0.2f;
    private const float FadeTime = 0.5f;
    private const float StepAlpha = 0.5f;

    /// <summary>So many seconds it waits for a control that isn't there.</summary>
    private const float Patience = 2;

    public GuideFinger fingerRect = null!;
    public Image bgGo = null!;
    public Node closeBtnGo = null!;

    private Enums.GuideStepEnum curStep = Enums.GuideStepEnum.Empty;

    /// <summary>Where the keys' highlight was taken. From there it may go on to the way out.</summary>
    private Button? led;

    private static NoviceGuideDataMgr Guide => NoviceGuideDataMgr.Instance;

    /// <summary>Skips the whole group, for good.</summary>
    public void Btn_OnCloseClick()
    {
        if (curStep != Enums.GuideStepEnum.Empty)
            Guide.Skip(curStep);
        Guide.ResetGuideStep();
        Guide.GoOn();
    }

    protected override void SetNoParams() => Hide();

    protected override void SetParams(int step)
    {
        StopRoutines();
        led = null;
        Guide.ResetGuideStep();
        curStep = (Enums.GuideStepEnum)step;
        closeBtnGo.On = curStep != Enums.GuideStepEnum.Talent;
        bgGo.Node.Stop();
        bgGo.color = bgGo.color with { A = 0 };
        Run(Lead());
    }

    // Whoever closes the tip must not leave a control lifted above all that follows.
    protected override void OnDisable() => Guide.ResetGuideStep();

    protected override void OnLateFrame()
    {
        fingerRect.Follow(Guide.FingerTrans);
        // Enter presses what the finger points at; Escape skips.
        var button = Guide.FingerTrans is { } control ? control.Up<Button>() ?? control.Find<Button>() : null;
        if (button != led && (button == null || World.Current.Keys.LeadTo(button.Node)))
            led = button;
    }

    private IEnumerator<Wait> Lead()
    {
        // Until the finger comes it would be the only button, and a hasty press would skip the lesson.
        var skip = closeBtnGo.Get<Button>()!;
        skip.usable = false;
        yield return Wait.Real(Beat);
        bgGo.Motion().Real().FadeTo(StepAlpha, FadeTime);
        yield return Wait.Real(Beat);
        Guide.OpenGuideByStep(curStep);
        yield return Wait.Frame;
        skip.usable = true;
        for (var missed = 0f; missed < Patience; missed = Guide.FingerTrans == null ? missed + RealTime.Delta : 0)
            yield return Wait.Frame;
        GiveUp();
    }

    /// <summary>A dark screen with nothing to press would lock the player in. The step comes again on a later return to the menu.</summary>
    private void GiveUp()
    {
        Debugger.LogError($"The guide's step {(int)curStep} ({curStep}) has no control to point at");
        Guide.Forget(curStep);
        Guide.m_ForceGuideQueue.Clear();
        Guide.GoOn();
    }
}
