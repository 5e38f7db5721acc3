/*
 * Shows the guides for new players. Announce and Steering put a step in the queue and open the
 * guide screen, one over the menu and one in a run; Point and Learn open the menu and point the
 * finger at a button.
 */
namespace Tovik.Samples;

internal sealed class GuideSamples : FeatureSamples
{
    public override IEnumerable<Sample> All =>
    [
        new("NoviceGuideScreen-talents", () => Announce(Enums.GuideStep.UnlockedTalent), 1.6f),
        new("NoviceGuideScreen-steering", Steering),
        new("ForceGuideScreen-tab", () => Point(Enums.GuideStepEnum.Equipment_ButtonClick)),
        new("ForceGuideScreen-start", () => Point(Enums.GuideStepEnum.PlayGame_StartBtn)),
        new("ForceGuideScreen-talent", Learn, 2.4f),
    ];

    private static void Announce(Enums.GuideStep step)
    {
        SampleMenu.Open(stage: 2);
        Show(step);
    }

    private static void Steering()
    {
        GameInsideData.Instance.ClearScene();
        GameInsideData.Instance.InitData(1, Enums.StageType.Normal);
        Show(Enums.GuideStep.FirstEnterGame);
    }

    private static void Show(Enums.GuideStep step)
    {
        // The step is queued before the screen opens, so that it is there to be shown.
        NoviceGuideDataMgr.Instance.GuideEnqueue(step);
        UI.ShowTip(UITipId.NoviceGuide);
    }

    private static void Learn()
    {
        SampleMenu.Open(UIMenuBar.MenuType.Talent, 2);
        NoviceGuideDataMgr.Point(Enums.GuideStepEnum.Talent_FirstTalent_01);
        // FingerTrans is read when the delay of 1 ends, not now, so the pointing has that long to
        // set it. The After of 2.4 then leaves 1.4 for what the click brings.
        Delay.DelayInvoke(UI, () => NoviceGuideDataMgr.Instance.FingerTrans!.Up<Button>()!.Click(), 1, false);
    }

    private static void Point(Enums.GuideStepEnum step)
    {
        SampleMenu.Open(stage: 2);
        NoviceGuideDataMgr.Point(step);
    }
}
