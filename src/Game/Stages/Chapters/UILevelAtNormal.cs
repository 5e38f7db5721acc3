/*
 * Keeps the carousel, the texts, START and the sky in step with one selected chapter and stage. A
 * page change from the scroller arrives in OnChangeChapter, which picks a stage for Choose; Choose
 * goes down through the page's SelectStage, which calls back into StageInfoShow, where curStage is
 * set and passed to the profile. The handlers are attached from OnEnable to OnDisable, and
 * enabling restores the selection from the profile.
 */
namespace Tovik.Game;

/// <summary>The page on which a run begins: the islands, the chosen stage and START.</summary>
public sealed class UILevelAtNormal : Component
{
    private const float Swap = 0.18f;

    public Text chapterNumText = null!;
    public Text maxTimeText = null!;
    public Node groupTrans = null!;
    public Template chapterItemGo = null!;
    public UIChapterScroller uiChapterScroll = null!;
    public Node startBtnGo = null!;
    public Text normalPowText = null!;

    /// <summary>Stands in the place of START on an island that is not reached, and says what opens it.</summary>
    public Text lockedText = null!;

    /// <summary>The light behind the islands, in the colour of the chosen one.</summary>
    public Image skyImage = null!;
    public Node previousGo = null!;
    public Node nextGo = null!;

    private readonly List<UIChapterItem> chapterItemList = [];
    private int curSelectChapter = 1;
    private int curStage = 1;
    private Tween skyFade;
    private Tween startPop;

    private static StageConfig Stages => ConfigAssetsMgr.Instance._stageConfig;
    private static PlayerDataMgr Profile => PlayerDataMgr.Instance;

    private bool IsComingSoon => curSelectChapter > Stages.MaxChapterNum();
    private bool CanStart => !IsComingSoon && curStage <= Profile.curChapterId;

    protected override void OnEnable()
    {
        // Both scroller events are attached before CreateStageItem, because its PageTo raises
        // them; otherwise the pages would miss the first position that sets their size and
        // transparency.
        uiChapterScroll.OnPageChanged += OnChangeChapter;
        uiChapterScroll.OnScrollValueChange += OnScrollerValueChange;
        LanguageMgr.Instance.RefreshTextEvent += RefreshText;
        EventManager.Instance.OnMainRedPointRefreshEvent += RefreshChests;
        CreateStageItem();
        RefreshChests();
    }

    protected override void OnDisable()
    {
        uiChapterScroll.OnPageChanged -= OnChangeChapter;
        uiChapterScroll.OnScrollValueChange -= OnScrollerValueChange;
        LanguageMgr.Instance.RefreshTextEvent -= RefreshText;
        EventManager.Instance.OnMainRedPointRefreshEvent -= RefreshChests;
    }

    protected override void OnStart()
    {
        if (RunGate.Instance is { } gate)
            Opening.Begin(gate);
    }

    /// <summary>Makes the pages or brings them up to date, and goes to the stage that was chosen last.</summary>
    public void CreateStageItem()
    {
        // The test is <=, so one page more than there are chapters is made: 5 chapters give 6
        // pages, the last for the island still to come. Pages from an earlier call are kept.
        while (chapterItemList.Count <= Stages.MaxChapterNum())
            chapterItemList.Add(chapterItemGo.Make(groupTrans).Get<UIChapterItem>()!);
        uiChapterScroll.Arrange();
        for (var i = 0; i < chapterItemList.Count; i++)
            chapterItemList[i].InitData(i + 1, this);
        // Must be read before PageTo, since a page change there runs OnChangeChapter, which
        // selects a stage of its own in the profile. A selection outside 1 to MaxStageNum falls
        // back to curChapterId.
        var stage = Stages[Profile.selectChapterId >= 1 && Profile.selectChapterId <= Stages.MaxStageNum() ? Profile.selectChapterId : Profile.curChapterId];
        // A new chapter stays in the clouds until its tip reveals it.
        if (Profile.IsFirstPassChapter && stage is { unitId: 1, stageId: > 1 })
            stage = Stages[stage.stageId - 1];
        uiChapterScroll.PageTo(stage.chapterId - 1);
        // Still needed after PageTo, which raises no page change if the page is already current,
        // and otherwise leads to the highest reached stage, which may not be the one wanted here.
        Choose(stage.chapterId, stage.stageId);
    }

    /// <summary>A chapter opens on the highest of its stages that is reached, else on its first.</summary>
    public void OnChangeChapter(int index)
    {
        // For a chapter with stages 6 to 10, a curChapterId of 8 gives 8 and one of 12 gives 10;
        // with 5 none is reached, so it gives 6, which CanStart refuses.
        var stages = Stages.GetInfoList(index + 1);
        Choose(index + 1, (stages.FindLast(stage => stage.stageId <= Profile.curChapterId) ?? stages[0]).stageId);
    }

    public void StageInfoShow(int stageId)
    {
        Profile.SelectChapter(curStage = stageId);
        normalPowText.text = $"x{new PaidStart(curStage, Enums.StageType.Normal).Price}";
        RefreshText();
        // The running tween is stopped first so that two do not drive the scale at once.
        startPop.Stop();
        // Only ever switches START on. When the stage cannot start, the button stays visible while
        // it shrinks and goes off at the end of that tween.
        startBtnGo.On |= CanStart;
        startPop = CanStart ? startBtnGo.Motion().Real().ScaleTo(1, Swap).Ease(Ease.OutBack) : startBtnGo.Motion().Real().ScaleTo(0, Swap).Then(() => startBtnGo.On = false);
    }

    public void OnScrollerValueChange(float curValue, List<float> posList)
    {
        for (var i = 0; i < chapterItemList.Count; i++)
            chapterItemList[i].OnValueChange((posList[i] - curValue) * posList.Count);
    }

    public void RefreshText()
    {
        // The text doubles as a flag: RefreshChests takes a non-empty one as a sign that the stage
        // was locked when last shown, and chooses anew once CanStart holds.
        lockedText.text = CanStart || IsComingSoon ? "" : Unlocking.OpensAfter(curStage - 1);
        chapterNumText.text = IsComingSoon ? LanguageMgr.GetMessageByTextId(StageText.ComingSoon) : StageText.Numbered(curSelectChapter, Stages[curStage]);
        maxTimeText.text = IsComingSoon ? "" : CanStart ? $"{StageText.Number(Stages[curStage])} · {StageText.BestTime(Profile.GetMaxChapterLifeTime(curStage))}" : LanguageMgr.GetMessageByTextId(StageText.Locked);
    }

    public void Btn_OnTurnClick(int pages) => uiChapterScroll.Turn(pages);

    public void Btn_OnStartGameClick()
    {
        // START can still be on while it shrinks away, so the tap is checked again here.
        if (!CanStart)
            return;
        new PaidStart(curStage, Enums.StageType.Normal).Press();
        NoviceGuideDataMgr.Instance.ChangeGuide(Enums.GuideStepEnum.PlayGame_StartBtn, _ => UIMgr.Instance.HideTip(UITipId.ForceGuide));
    }

    public void Btn_OnChapterBoxClick() => Loads.Instance.Fetch(Op.RoleChapterData).Awaited().Then(MainWindow.UnlessGone(() =>
    {
        UIMgr.Instance.ShowDlg(UIDlgId.StageAward);
        TAStatisticsControl.Instance.DoStatistics_WindowOrButtonClick("ChapterBox");
    }));

    private void Choose(int chapter, int stageId)
    {
        // Set before SelectStage, because the call comes back to StageInfoShow, whose texts and
        // CanStart read this chapter.
        curSelectChapter = chapter;
        (previousGo.On, nextGo.On) = (chapter > 1, !IsComingSoon);
        chapterItemList[chapter - 1].SelectStage(stageId);
        foreach (var page in chapterItemList)
            page.OnSetIndex(chapter - 1);
        skyFade.Stop();
        // Comes after SelectStage, which has set curStage for CanStart. The test also keeps the
        // stage table from being asked for a colour on the page still to come; that page, a locked
        // stage and an unreadable colour all give black.
        var sky = CanStart && Color.TryParse(Stages[stageId].fogColor, out var fog) ? fog : Color.Black;
        skyFade = skyImage.Node.Motion().Real().ColorTo(sky with { A = skyImage.color.A }, 0.4f);
    }

    private void RefreshChests()
    {
        foreach (var page in chapterItemList)
            page.RefreshChests();
        // The one that he looks at has opened meanwhile.
        if (lockedText.text != "" && CanStart)
            OnChangeChapter(curSelectChapter - 1);
    }
}
