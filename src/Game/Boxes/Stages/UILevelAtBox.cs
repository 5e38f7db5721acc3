/*
 * Lets him page through the islands of the box stages and start a run, with his boxes, the golden
 * egg and the red markers around them. The scroller reports a new page to OnChangeChapter, which
 * sets curSelectChapter; the texts, START and the mop-up hints follow from it. The box manager's
 * events redraw the rest while the page is enabled. START leads to BoxStageStartDlg on a cleared
 * stage, and otherwise through WithRoom to BoxGameContinue, which asks the server before the run
 * begins.
 */
namespace Tovik.Game;

/// <summary>The page of the box stages: their islands, and his boxes that ripen below them.</summary>
public sealed class UILevelAtBox : Component
{
    private const int SureInText = 9655010;
    private const int SureNextText = 9655011;
    private const int FreeMopUpText = 6000039;

    /// <summary>With so many boxes he is asked first: a run may bring more than find a place.</summary>
    private const int NearlyFull = 6;

    public Text stageNameText = null!;
    public Node groupTrans = null!;
    public Template itemGo = null!;
    public UIChapterScroller uiChapterScroll = null!;
    public Node startBtnGo = null!;

    /// <summary>Stands in the place of START on an island that is not reached.</summary>
    public Text lockedText = null!;
    public Node previousGo = null!;
    public Node nextGo = null!;
    public Node redPointGo_BoxStageReward = null!;
    public Node redPointGo_Privilege = null!;
    public Node redPointGo_Tree = null!;
    public Node redPointGo_Egg = null!;

    /// <summary>All places for boxes are taken.</summary>
    public Node hintGo = null!;
    public List<UITimeBoxItem> boxList = [];
    public List<UIWaitingBox> waitingList = [];
    public Image guaranteeImage = null!;
    public Text guaranteeText = null!;
    public Text freeMopUpText = null!;

    /// <summary>Marks START on a cleared stage, which can be mopped up as well.</summary>
    public Node mopUpGo = null!;
    public UIGoldEgg egg = null!;
    public Text eggText = null!;
    public Clip readyClip = null!;

    /// <summary>
    /// The island at index i shows chapter i + 1. They are made once and kept when the page is
    /// disabled.
    /// </summary>
    private readonly List<UIBoxStageItem> boxItemList = [];
    private int curSelectChapter = 1;

    public int GetCurSelectChapter => curSelectChapter;

    private static BoxStageDataMgr Boxes => BoxStageDataMgr.Instance;

    private static StageConfig Stages => ConfigAssetsMgr.Instance._boxStageConfig;

    /// <summary>
    /// True on the one extra page behind the last chapter, for which no stage may be looked up.
    /// </summary>
    private bool IsComingSoon => curSelectChapter > Stages.MaxChapterNum();

    private bool CanStart => !IsComingSoon && curSelectChapter <= Boxes.curStageId;

    /// <summary>Goes on at once, or asks first when the boxes may not find a place.</summary>
    public static void WithRoom(Action go)
    {
        // With five boxes the action runs at once; with six it is handed to the tip instead.
        if (Boxes.HaveBoxNumber() < NearlyFull)
            go();
        else
            UIMgr.Instance.ShowTip(UITipId.BoxStageContinue, go);
    }

    public void CreateStageItem()
    {
        // One island more than there are chapters: with 10 chapters 11 are made, and the last is
        // the one still to come. On a later enabling the list is long enough and nothing is added.
        while (boxItemList.Count <= Stages.MaxChapterNum())
            boxItemList.Add(itemGo.Make(groupTrans).Get<UIBoxStageItem>()!);
        uiChapterScroll.Arrange();
        for (var i = 0; i < boxItemList.Count; i++)
            boxItemList[i].InitData(i + 1);
        // curStageId can pass the last stage once all are cleared, so it is capped before it
        // becomes an index.
        uiChapterScroll.PageTo(Math.Min(Boxes.curStageId, Stages.MaxStageNum()) - 1);
        // Called directly, so that the selected chapter and the arrows are right whether or not
        // PageTo reports a page change.
        OnChangeChapter(Math.Min(Boxes.curStageId, Stages.MaxStageNum()) - 1);
    }

    public void OnChangeChapter(int index)
    {
        curSelectChapter = index + 1;
        (previousGo.On, nextGo.On) = (index > 0, !IsComingSoon);
        foreach (var page in boxItemList)
            page.OnSetIndex(index);
        RefreshText();
    }

    public void OnScrollerValueChange(float curValue, List<float> posList)
    {
        // Turns a difference of scroll positions into pages: with 10 positions, 0.1 becomes 1, at
        // which an island has alpha 0.5 and scale 0.75. posList must be at least as long as
        // boxItemList.
        for (var i = 0; i < boxItemList.Count; i++)
            boxItemList[i].OnValueChange((posList[i] - curValue) * posList.Count);
    }

    public void RefreshBox()
    {
        for (var i = 0; i < boxList.Count; i++)
            boxList[i].InitData(i);
        // Nests and waiting places share one row of boxes. With four nests, the first waiting
        // place shows the box at index 4.
        for (var i = 0; i < waitingList.Count; i++)
            waitingList[i].InitData(boxList.Count + i);
        guaranteeImage.picture = ItemFace.IconOf(Boxes.GetGuaranteeBoxId);
        guaranteeText.text = Boxes.OnStartCountDown() ? LanguageMgr.GetMessageByTextId(SureNextText) : LanguageMgr.Format(SureInText, Boxes.GetGuaranteeBoxFillCount);
        egg.Refresh();
        eggText.text = UIGoldEgg.Filled;
        RefreshMopInfo();
    }

    public void RefreshMopInfo()
    {
        hintGo.On = Boxes.HaveBoxNumber() >= TimeBoxEntry.Places;
        // Offered only with a free place for a box, on an island he can start, once at least one
        // stage is cleared, and while free mop-ups are left today.
        freeMopUpText.Node.On = !hintGo.On && CanStart && Boxes.curStageId > 1 && Boxes.MopUpsLeft(MopUp.Free) > 0;
        freeMopUpText.text = LanguageMgr.Format(FreeMopUpText, Boxes.MopUpsLeft(MopUp.Free));
        // Strictly below: the stage at curStageId is reached but not yet cleared.
        mopUpGo.On = curSelectChapter < Boxes.curStageId;
    }

    public void Btn_OnTurnClick(int pages) => uiChapterScroll.Turn(pages);

    public void Btn_OnBackClick() => EventManager.Instance.OnLevelPanelClickEvent.Raise(Enums.LevelPanelType.Normal);

    /// <summary>A cleared stage can be mopped up, too.</summary>
    public void Btn_OnStartBoxStageClick()
    {
        if (!CanStart)
            return;
        if (curSelectChapter < Boxes.curStageId)
            UIMgr.Instance.ShowDlg(UIDlgId.BoxStageStart, this);
        else
            WithRoom(BoxGameContinue);
    }

    /// <summary>Only the server knows what the bosses carry.</summary>
    public void BoxGameContinue()
    {
        // The stage is noted before the request, so the run begins on the one the server was asked
        // about even if the page is turned meanwhile. The reply fills chests before Then reads it.
        var (stageId, chests) = (curSelectChapter, new List<BoxId>());
        ServerSystem.StartBoxStageFight(stageId).Ask(reply => chests = reply.boxList).Then(this, () =>
        {
            UIMgr.Instance.HideAllDlgAndTip();
            RunGate.Instance?.Enter(() => Begin(stageId, chests));
        });
    }

    public void Btn_OnBoxStageAwardClick() => UIMgr.Instance.ShowDlg(UIDlgId.BoxStageAward);

    /// <summary>
    /// The page still to come has no drops of its own and shows those of the last stage.
    /// </summary>
    public void Btn_OnSeeTimeBoxDropProClick() => UIMgr.Instance.ShowTip(UITipId.TimeBoxDropPro, Math.Min(curSelectChapter, Stages.MaxStageNum()));

    public void Btn_OnTreeClick() => UIMgr.Instance.ShowDlg(UIDlgId.Tree);

    public void Btn_OnPetPrivilegeClick() => UIMgr.Instance.ShowDlg(UIDlgId.PetPrivilege);

    public void Btn_OnGoldEggClick() => UIMgr.Instance.ShowDlg(UIDlgId.GoldEgg);

    protected override void OnEnable()
    {
        uiChapterScroll.OnPageChanged += OnChangeChapter;
        uiChapterScroll.OnScrollValueChange += OnScrollerValueChange;
        Boxes.OnStarDataRefreshAction += RefreshStars;
        Boxes.OnTimeBoxRefreshAction += RefreshBox;
        Boxes.OnMopUpRefreshAction += RefreshMopInfo;
        Boxes.OnTimeBoxReady += Knock;
        EventManager.Instance.OnMainRedPointRefreshEvent += RefreshMarkers;
        LanguageMgr.Instance.RefreshTextEvent += RefreshAll;
        // Comes before the texts, since it picks the chapter that they read.
        CreateStageItem();
        RefreshAll();
        // The event tells only of later changes, so the markers are asked for once here.
        RefreshMarkers();
    }

    protected override void OnDisable()
    {
        // Mirrors OnEnable line by line. A handler left behind would be called on a disabled page,
        // and twice after the next enabling.
        uiChapterScroll.OnPageChanged -= OnChangeChapter;
        uiChapterScroll.OnScrollValueChange -= OnScrollerValueChange;
        Boxes.OnStarDataRefreshAction -= RefreshStars;
        Boxes.OnTimeBoxRefreshAction -= RefreshBox;
        Boxes.OnMopUpRefreshAction -= RefreshMopInfo;
        Boxes.OnTimeBoxReady -= Knock;
        EventManager.Instance.OnMainRedPointRefreshEvent -= RefreshMarkers;
        LanguageMgr.Instance.RefreshTextEvent -= RefreshAll;
    }

    /// <summary>The run's own beginning empties its list of chests, so they come after it.</summary>
    private static void Begin(int stageId, List<BoxId> chests)
    {
        GameInsideData.Instance.InitData(stageId, Enums.StageType.BoxStage);
        foreach (var chest in chests)
            GameInsideData.Instance.AddBoxList(chest.id);
    }

    private void RefreshAll()
    {
        RefreshText();
        RefreshBox();
    }

    private void RefreshText()
    {
        // The stage is looked up only when the page is not the one past the last chapter.
        stageNameText.text = IsComingSoon ? LanguageMgr.GetMessageByTextId(StageText.ComingSoon) : StageText.Numbered(curSelectChapter, Stages[curSelectChapter]);
        lockedText.text = CanStart || IsComingSoon ? "" : LanguageMgr.GetMessageByTextId(StageText.Locked);
        startBtnGo.On = CanStart;
        // The mop-up hints depend on the selected chapter too, so turning a page must renew them.
        RefreshMopInfo();
    }

    private void RefreshStars()
    {
        foreach (var page in boxItemList)
            page.Refresh();
    }

    private void RefreshMarkers()
    {
        redPointGo_BoxStageReward.On = Boxes.CheckBoxStageStarReward();
        redPointGo_Privilege.On = Boxes.IsPrivilegeBoxWaiting();
        redPointGo_Egg.On = Boxes.IsEggReady();
        redPointGo_Tree.On = PetDataMgr.Instance.TreeRedPoint();
    }

    private void Knock() => SoundSys.Instance?.PlayerSoundEffect(readyClip);
}
