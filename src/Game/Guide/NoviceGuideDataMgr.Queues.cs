using static Tovik.Tables.Enums;

namespace Tovik.Game;

// What waits to be shown. Whatever is taken from a queue counts as done; a group stays open until its last step is.
public sealed partial class NoviceGuideDataMgr
{
    /// <summary>The stage whose chest the guide shows.</summary>
    public const int ChestStage = 2;

    public readonly Queue<GuideStep> m_GuideQueue = new();
    public readonly Queue<GuideStepEnum> m_ForceGuideQueue = new();

    /// <summary>It stands on the island that the map shows.</summary>
    private static bool IsChestInSight
    {
        get
        {
            var stages = ConfigAssetsMgr.Instance._stageConfig;
            return stages[PlayerDataMgr.Instance.selectChapterId].chapterId == stages[ChestStage].chapterId;
        }
    }

    public void GuideEnqueue(GuideStep step)
    {
        if (!m_GuideQueue.Contains(step))
            m_GuideQueue.Enqueue(step);
    }

    public GuideStep GuideDequeue()
    {
        if (!m_GuideQueue.TryDequeue(out var step))
            return GuideStep.Empty;
        AddGuideStepNormal(step);
        return step;
    }

    public void ForceGuideEnqueue(GuideStepEnum step)
    {
        if (!m_ForceGuideQueue.Contains(step))
            m_ForceGuideQueue.Enqueue(step);
    }

    public GuideStepEnum ForceGuideDequeue()
    {
        if (!m_ForceGuideQueue.TryDequeue(out var step))
            return GuideStepEnum.Empty;
        // Only the claim ends that lesson: who closes the game before sees it again.
        if (step != GuideStepEnum.ChapterBox_GetAward)
            AddGuideStep(step);
        return step;
    }

    /// <summary>Ends a step's whole group for good. Who is through with the last lesson isn't led back from it either.</summary>
    public void Skip(GuideStepEnum step)
    {
        AddGuideStep(LastOf(step));
        // The chest that he skips would have brought something to put on. That lesson comes once he has it.
        if (IsNext(GuideStepEnum.Equipment_ButtonClick) && !EquipmentDataMgr.Instance.IsCheckFastWear())
            m_ForceGuideQueue.Dequeue();
        if (IsNext(GuideStepEnum.PlayGame_GameBtn))
            Skip(ForceGuideDequeue());
    }

    public void AddGuide(GuideStep step)
    {
        if (!IsCheckGuidePassState(step))
            GuideEnqueue(step);
    }

    public void AddForceGuide(GuideStepEnum step)
    {
        if (IsFullGuideStep(step))
            ForceGuideEnqueue(step);
    }

    /// <summary>On a return to the menu: all that has become due, in place of what was left over.</summary>
    public void QueueWhatIsDue()
    {
        m_ForceGuideQueue.Clear();
        if (!IsCheckGuidePassState(GuideStep.FirstEnterGame))
            return;
        foreach (var guide in UnlockGuide.All)
            if (guide.IsDue())
                AddGuide(guide.Step);
        QueueFirstSteps();
        if (Unlocking.Passed(GameParam.UnLockChapter_Pet))
            QueuePetSteps();
    }

    /// <summary>Who has left his first run before he met a weapon has nothing to claim there.</summary>
    public bool LeadsToCollection => IsFullGuideStep(GuideStepEnum.Other_SkillRewardGet) && PlayerDataMgr.Instance.IsCheckSkillCollectRedPoint();

    private bool IsNext(GuideStepEnum step) => m_ForceGuideQueue.TryPeek(out var next) && next == step;

    private void QueueFirstSteps()
    {
        // Who has learned one by himself has no button left at which a finger could point.
        if (PlayerDataMgr.Instance.IsLockTalent(TalentConfig.FirstNormalTalent))
            AddGuideStep(GuideStepEnum.Talent_UnlockButton_01);
        // The way to the tab is shown until both lessons behind it are over, however often one was broken off.
        if (UnlockGuide.Of(GuideStep.UnlockedTalent)!.IsDue() && (LeadsToCollection || IsFullGuideStep(GuideStepEnum.Talent_FirstTalent_01)))
            ForceGuideEnqueue(GuideStepEnum.Talent);
        if (Unlocking.Passed(1))
        {
            // Who has found his own way to the chest has no key left at which a finger could point.
            if (CurrencyMgr.Instance.GetCurrencyByType(CurrencyType.WhiteKey) <= 0)
                AddGuideStep(GuideStepEnum.Shop_OpenSilverBox);
            AddForceGuide(GuideStepEnum.Shop_ButtonClick);
            // There must be something to put on, at the latest out of the shop's chest.
            if (EquipmentDataMgr.Instance.IsCheckFastWear() || m_ForceGuideQueue.Contains(GuideStepEnum.Shop_ButtonClick))
                AddForceGuide(GuideStepEnum.Equipment_ButtonClick);
        }
        var isLedAway = m_ForceGuideQueue.Count > 0;
        if (Unlocking.Passed(2))
            QueueIslandSteps();
        // Who is led to another tab is led back to the start button, also after a first run that was lost. It comes last: a run can turn the map on.
        if (isLedAway)
            ForceGuideEnqueue(GuideStepEnum.PlayGame_GameBtn);
        else if (Unlocking.Passed(1))
            AddForceGuide(GuideStepEnum.PlayGame_GameBtn);
    }

    private void QueueIslandSteps()
    {
        // No finger can point at a chest that is open already.
        if (PlayerDataMgr.Instance.JudgeStageAwardStatue(ChestStage) != AwardStatue.Claimable)
            AddGuideStep(GuideStepEnum.ChapterBox_GetAward);
        AddForceGuide(GuideStepEnum.ChapterBox_GetAward);
        // Nor is there a lesson in earnings that he has just claimed by himself: it comes another time.
        if (!IsFullGuideStep(GuideStepEnum.ChapterBox_GetAward) && !OfflineDataMgr.Instance.IsEmpty)
            AddForceGuide(GuideStepEnum.OffLine_ButtonClick);
        if (Unlocking.Passed(3))
            AddForceGuide(GuideStepEnum.FastOffLine_BtnCLick);
    }

    private void QueuePetSteps()
    {
        var pets = PetDataMgr.Instance;
        var hasKey = CurrencyMgr.Instance.GetCurrencyByType(CurrencyType.PetBoxKey) > 0;
        if (hasKey)
            AddForceGuide(GuideStepEnum.OpenPetBox_GoShop);
        if (pets.curFightId == 0 && (hasKey || pets.petDic.Count > 0))
            AddForceGuide(GuideStepEnum.PetInfo_PetPanle);
        // Else its last finger would have nothing to point at.
        if (pets is { UseWaterNum: 0, treeRecord.curNum: > 0 })
            AddForceGuide(GuideStepEnum.Tree_Button);
    }
}
