/*
 * Moves the newcomer's guide on as he acts. FormClaimed leads to the talent page button and
 * PageChosen to the first talent; after that TalentChosen and TalentLearned take turns, one
 * pointing at the step after the chosen talent, the other at the next talent, until the third
 * hands over to GoOn. The current step is kept by NoviceGuideDataMgr, not here.
 */
using static Tovik.Tables.Enums;

namespace Tovik.Game;

/// <summary>How a newcomer is led from his first collection reward through his first three talents.</summary>
internal static class TalentGuide
{
    public static bool IsLeading => UIMgr.Instance.IsShowByTip(UITipId.ForceGuide);

    private static NoviceGuideDataMgr Guide => NoviceGuideDataMgr.Instance;

    /// <summary>The finger points at the first three talents.</summary>
    public static void Drive(Node button, int talentId)
    {
        // Talent steps lie two apart, with an unlock step after each, so the third talent (place
        // 2) gets the first step plus 4. An existing driver is reused, since a button may be set
        // up again.
        if (talentId - TalentConfig.FirstNormalTalent is >= 0 and < 3 and var place)
            (button.Get<UIGuideDriver>() ?? button.Add<UIGuideDriver>()).AddGuideStep(GuideStepEnum.Talent_FirstTalent_01 + 2 * place, false);
    }

    public static void FormClaimed() => Guide.ChangeGuide(GuideStepEnum.Other_SkillRewardGet, _ =>
    {
        UIMgr.Instance.HideTip(UITipId.ForceGuide);
        // The choice between the page button and going on is made when this action runs, not when
        // the tip is hidden.
        Guide.OnGuideWaitTempAction += () =>
        {
            if (Guide.IsFullGuideStep(GuideStepEnum.Other_TalentPageBtn))
                NoviceGuideDataMgr.Point(GuideStepEnum.Other_TalentPageBtn);
            else
                Guide.GoOn();
        };
    });

    public static void PageChosen() => Guide.ChangeGuide(GuideStepEnum.Other_TalentPageBtn, _ => NoviceGuideDataMgr.Point(GuideStepEnum.Talent_FirstTalent_01));

    public static void TalentChosen()
    {
        // Talents can be tapped at any time, so other steps are left alone. Adding 1 relies on the
        // enum's order.
        if (Guide.CurGuideStep is GuideStepEnum.Talent_FirstTalent_01 or GuideStepEnum.Talent_FirstTalent_02 or GuideStepEnum.Talent_FirstTalent_03)
            NoviceGuideDataMgr.Point(Guide.CurGuideStep + 1);
    }

    public static void TalentLearned()
    {
        // This is called after each talent learned, so the last branch is also reached when no
        // unlock step is current.
        if (Guide.CurGuideStep == GuideStepEnum.Talent_UnlockButton_01)
            Guide.ChangeGuide(GuideStepEnum.Talent_UnlockButton_01, _ => NoviceGuideDataMgr.Point(GuideStepEnum.Talent_FirstTalent_02));
        else if (Guide.CurGuideStep == GuideStepEnum.Talent_UnlockButton_02)
            NoviceGuideDataMgr.Point(GuideStepEnum.Talent_FirstTalent_03);
        else
            Guide.ChangeGuide(GuideStepEnum.Talent_UnlockButton_03, _ => Guide.GoOn());
    }
}
