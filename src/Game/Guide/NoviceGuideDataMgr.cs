namespace Tovik.Game;

/// <summary>The guide for new players: features that announce themselves, and forced steps at which a finger points.</summary>
public sealed partial class NoviceGuideDataMgr
{
    /// <summary>A feature was announced, and its tab or button may open.</summary>
    public Action? OnRefreshGuideStepChangeAction;

    /// <summary>A step begins, or <see cref="Enums.GuideStepEnum.Empty"/> when none does any more.</summary>
    public Action<Enums.GuideStepEnum>? OnGruideStepEnterAction;

    /// <summary>Waits for the reward tip to close; it runs once.</summary>
    public Action? OnGuideWaitTempAction;

    public Enums.GuideStepEnum CurGuideStep = Enums.GuideStepEnum.Empty;

    /// <summary>What the finger points at, as long as its driver is there.</summary>
    public Node? FingerTrans;

    public static NoviceGuideDataMgr Instance => Mirror.Of<NoviceGuideDataMgr>();

    /// <summary>Darkens the screen and lets the finger point at the control of a step.</summary>
    public static void Point(Enums.GuideStepEnum step)
    {
        // These begin at the islands, wherever the lesson before has left him.
        if (step is Enums.GuideStepEnum.ChapterBox_GetAward or Enums.GuideStepEnum.OffLine_ButtonClick or Enums.GuideStepEnum.FastOffLine_BtnCLick)
        {
            UIMgr.Instance.HideDlg(UIDlgId.Offline);
            if (UIMenuBar.Instance is { Shown: not UIMenuBar.MenuType.Level } bar)
                bar.OnChangePanel(UIMenuBar.MenuType.Level);
        }
        UIMgr.Instance.ShowTip(UITipId.ForceGuide, (int)step);
    }

    /// <summary>A group is over: the next one follows, or the menu is free and its popups go on.</summary>
    public void GoOn()
    {
        if (m_ForceGuideQueue.Count > 0)
        {
            UIDynamicEffectMgr.Instance.WhenLanded(PointOn);
            return;
        }
        UIMgr.Instance.HideTip(UITipId.ForceGuide);
        WindowNodeControl.Instance?.GoOnWhenFree();
    }

    /// <summary>The same after a reward, which may have made further steps due.</summary>
    public void GoOnAfresh()
    {
        QueueWhatIsDue();
        GoOn();
    }

    private void PointOn()
    {
        var step = ForceGuideDequeue();
        if (step != Enums.GuideStepEnum.ChapterBox_GetAward || IsChestInSight)
        {
            Point(step);
            return;
        }
        // A new chapter has turned the map on since it was queued, and he goes on without that lesson.
        AddGuideStep(step);
        GoOnAfresh();
    }

    public Node? OpenGuideByStep(Enums.GuideStepEnum step)
    {
        CurGuideStep = step;
        OnGruideStepEnterAction.Raise(step);
        return FingerTrans;
    }

    public void ResetGuideStep()
    {
        FingerTrans = null;
        OpenGuideByStep(Enums.GuideStepEnum.Empty);
    }
}
