using static Tovik.Tables.Enums;

namespace Tovik.Game;

/// <summary>How a newcomer is led from his first collection reward through his first three talents.</summary>
internal static class TalentGuide
{
    public static bool IsLeading => Guide.CurGuideStep != GuideStepEnum.Empty;

    private static NoviceGuideDataMgr Guide => NoviceGuideDataMgr.Instance;

    public static void FormClaimed() => Guide.ChangeGuide(GuideStepEnum.Other_SkillRewardGet, _ =>
    {
        UIMgr.Instance.HideTip(UITipId.ForceGuide);
        Guide.OnGuideWaitTempAction += () =>
        {
            if (Guide.IsFullGuideStep(GuideStepEnum.Other_TalentPageBtn))
                Point(GuideStepEnum.Other_TalentPageBtn);
        };
    });

    public static void PageChosen() => Guide.ChangeGuide(GuideStepEnum.Other_TalentPageBtn, _ => Point(GuideStepEnum.Talent_FirstTalent_01));

    public static void TalentChosen()
    {
        if (Guide.CurGuideStep is GuideStepEnum.Talent_FirstTalent_01 or GuideStepEnum.Talent_FirstTalent_02 or GuideStepEnum.Talent_FirstTalent_03)
            Point(Guide.CurGuideStep + 1);
    }

    public static void TalentLearned()
    {
        if (Guide.CurGuideStep == GuideStepEnum.Talent_UnlockButton_01)
            Guide.ChangeGuide(GuideStepEnum.Talent_UnlockButton_01, _ => Point(GuideStepEnum.Talent_FirstTalent_02));
        else if (Guide.CurGuideStep == GuideStepEnum.Talent_UnlockButton_02)
            Point(GuideStepEnum.Talent_FirstTalent_03);
        else
            Guide.ChangeGuide(GuideStepEnum.Talent_UnlockButton_03, _ => LeadOn());
    }

    private static void LeadOn()
    {
        if (Guide.m_ForceGuideQueue.Contains(GuideStepEnum.Shop_ButtonClick))
        {
            var next = Guide.m_ForceGuideQueue.Dequeue();
            Guide.AddGuideStep(next);
            Point(next);
            return;
        }
        UIMgr.Instance.HideTip(UITipId.ForceGuide);
        WindowNodeControl.Instance?.OnDequeueActionInvoke();
    }

    private static void Point(GuideStepEnum step) => UIMgr.Instance.ShowTip(UITipId.ForceGuide, Params.Factory.Create((int)step));
}
