/*
 * Ties one stage to its number button, lock and chest. The page must call InitData first, since it
 * sets the stage id that the other methods work from; Refresh then rereads lock and chest from the
 * player's data. A tap on a reached number goes up to the page, which marks it and tells the
 * panel.
 */
namespace Tovik.Game;

/// <summary>A stage on its chapter's line: the number that chooses it, and its chest.</summary>
public sealed class UIChapterUnitItem : Component
{
    private const int RewardsText = 1022012;
    private const Enums.GuideStepEnum StepAfterChest = Enums.GuideStepEnum.OffLine_ButtonClick;

    public Text unitText = null!;
    public Node selectHandGo = null!;
    public Node lockedGo = null!;
    public Chest chest = null!;
    public UIGuideDriver driver = null!;

    private UIChapterItem m_ChapterItem = null!;

    public int StageId { get; private set; } = 1;

    private static bool LeadsOn => NoviceGuideDataMgr.Instance.IsFullGuideStep(StepAfterChest) && !OfflineDataMgr.Instance.IsEmpty;

    private bool IsReached => StageId <= PlayerDataMgr.Instance.curChapterId;

    public void InitData(int stageId, UIChapterItem page)
    {
        (StageId, m_ChapterItem) = (stageId, page);
        unitText.text = StageText.Number(ConfigAssetsMgr.Instance._stageConfig[stageId]);
        driver.Serve(stageId == NoviceGuideDataMgr.ChestStage ? Enums.GuideStepEnum.ChapterBox_GetAward : null);
        Refresh();
    }

    public void Refresh()
    {
        lockedGo.On = !IsReached;
        chest.Show(PlayerDataMgr.Instance.JudgeStageAwardStatue(StageId));
    }

    public void Select(int stageId) => selectHandGo.On = stageId == StageId;

    public void Btn_OnSelectClick()
    {
        // With curChapterId at 5, stage 5 is selected, while stage 7 hands 6, the stage before it,
        // to the locked message.
        if (IsReached)
            m_ChapterItem.SelectStage(StageId);
        else
            Unlocking.SayLocked(StageId - 1);
    }

    /// <summary>
    /// A chest that is already claimed matches neither branch, so a tap on it does nothing.
    /// </summary>
    public void Btn_OnBoxClick()
    {
        if (chest.Statue == AwardStatue.Claimable)
            GetRewardClick();
        else if (chest.Statue == AwardStatue.NotReached)
            chest.Preview(RewardsText, ConfigAssetsMgr.Instance._stageRewardConfig[StageId].passAward);
    }

    public void GetRewardClick()
    {
        ChestClaims.OfStage(this, StageId, Refresh);
        var guide = NoviceGuideDataMgr.Instance;
        guide.ChangeGuide(Enums.GuideStepEnum.ChapterBox_GetAward, _ =>
        {
            UIMgr.Instance.HideTip(UITipId.ForceGuide);
            // LeadsOn is read here to choose the follow-up and again inside LeadOn when that runs,
            // so nothing is pointed at if the offline earnings are empty by then.
            guide.OnGuideWaitTempAction += LeadsOn ? LeadOn : guide.GoOnAfresh;
        });
    }

    /// <summary>After the first chests the guide leads on to the offline earnings.</summary>
    public static void LeadOn()
    {
        if (LeadsOn)
            NoviceGuideDataMgr.Point(StepAfterChest);
    }
}
