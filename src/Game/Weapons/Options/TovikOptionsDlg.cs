namespace Tovik.Game;

/// <summary>
/// The level-up: the run stands still until an option is picked, or several one after another. Cards take no press before
/// they have settled, so that neither the finger that steers nor a double click chooses.
/// </summary>
public sealed partial class TovikOptionsDlg : UIScreen<int>
{
    private const int RerollsLeft = 6000027;
    private const int Offers = 3;
    private const int ChallengeOffers = 2;
    private const int GradeUpFromChapter = 2;
    private const int GradeUpFromLayer = 3;
    private const int MostGradeUps = 3;

    /// <summary>The cards, one below the other, and what holds them.</summary>
    public List<TovikOptionsItem> itemList = [];
    public Node fatherTf = null!;

    /// <summary>Everything that can be pressed.</summary>
    public Node buttons = null!;

    public Node refreshBtnGo = null!;
    public Text freeTimesText = null!;
    public Node refreshBtnGo_Vedio = null!;

    /// <summary>Marks the video's button.</summary>
    public Node freeBtnEnterGo = null!;

    public Clip m_audioClip = null!;
    public Node fingerHintGo = null!;
    public Node storyMaskGo = null!;

    /// <summary>What the hero owns.</summary>
    public List<UIHorseLampShowItem> weaponList = [];
    public List<UIHorseLampShowItem> attributeList = [];

    private readonly List<Tween> sqList = [];
    private int timesNum = 1;
    private int vedioNum = 1;
    private bool isShowVedioLimit;
    private bool isStoryMask;

    /// <summary>A video was watched for other cards, so no further one is offered at the end.</summary>
    public bool isVedio { get; private set; }

    private static GameInsideData Record => GameInsideData.Instance;

    /// <summary>Lets an icon beat, to say that it goes with another one.</summary>
    public static Tween Pulse(Node icon) => icon.Motion().Real().ScaleTo(1.1f, 0.1f).ScaleTo(1, 0.1f).ScaleTo(0.9f, 0.1f).ScaleTo(1, 0.1f).Loop();

    /// <summary>Opens with so many picks. Without any there is nothing to deal.</summary>
    protected override void SetParams(int picks)
    {
        isShowVedioLimit = CommonParam.isOpenPlatformMode || PlayerDataMgr.Instance.insideVedioLayerId > 1;
        isStoryMask = ++Record.TovikOptionsNumber == 1 && Record.CheckStroy(Enums.StoryType.FirstSkillSelect);
        timesNum = picks;
        // So it was when the game ended over these cards.
        isVedio = Record.VideoDeal > 0;
        Appear();
        Show();
        StoryMaskShow();
    }

    /// <summary>Deals a set of cards.</summary>
    public void Show()
    {
        timesNum--;
        GameManager.Instance.PauseGame();
        GameManager.Instance.SetTimeScale_Force(0);
        Record.TovikSelectTimes++;
        GenerateOptions(Record.KeptCards);
        storyMaskGo.On = false;
        vedioNum = PlayerDataMgr.Instance.curChapterId > 1 && Record.VideoDeal < Record.TovikSelectTimes ? 1 : 0;
        if (vedioNum > 0 && CommonParam.isOpenPlatformMode)
            TAStatisticsControl.Instance.DoStatistics_ADShow(AdLocation.TovikRefresh);
        ShowRerolls();
        PlayWindow.Instance?.SetEatExpHintActive(false);
        SoundSys.Instance?.PlayerSoundEffect(m_audioClip);
        PlayEntrance();
    }

    public void Btn_OnRefreshClick()
    {
        if (storyMaskGo.On)
            return;
        Record.TovikAllowRandomTimes--;
        GenerateOptions();
        ShowRerolls();
        PlayDeal();
    }

    public void Btn_OnVideoRefreshClick()
    {
        if (!storyMaskGo.On && vedioNum > 0)
            WindowNodeControl.Instance?.ShowAd(AdLocation.TovikRefresh, RerollByVideo);
    }

    /// <summary>An option was picked: deals the next set, or lets the run go on.</summary>
    public void Btn_OnHideDlg(int type)
    {
        SoundSys.Instance?.PlaySoundByType(SoundType.ResultSelect);
        if (timesNum > 0 || timesNum == 0 && Player.Instance.CheckSelectSkillAgain())
        {
            Show();
            return;
        }
        Record.ForgetCards();
        Record.KeepRun();
        if (!CheckTovikGradeUp(type))
        {
            GameManager.Instance.SetTimeScale_Recover();
            GameManager.Instance.ContinueGame();
            Player.Instance.CelebrateOption(TovikOptionsMgr.Instance.IsInLastForm(type));
        }
        Vanish();
    }

    /// <summary>Whether an offer to raise the picked option further has opened, which then lets the run go on itself.</summary>
    public bool CheckTovikGradeUp(int type)
    {
        var profile = PlayerDataMgr.Instance;
        if (type >= OptionKind.Heal || profile.curChapterId < GradeUpFromChapter || isVedio || Record.TovikGradeUpTimes >= MostGradeUps ||
            !CommonParam.isOpenPlatformMode && profile.insideVedioLayerId < GradeUpFromLayer)
            return false;
        var pair = TovikOptionsMgr.Instance.GetTovikGradeUpItem(out var isGradeUp, type);
        if (isGradeUp)
            UIMgr.Instance.ShowTip(UITipId.TovikGradeUp, pair);
        return isGradeUp;
    }

    private void RerollByVideo()
    {
        isVedio = true;
        vedioNum--;
        Record.VideoDeal = Record.TovikSelectTimes;
        GenerateOptions();
        ShowRerolls();
        PlayDeal();
    }

    private void GenerateOptions(List<int>? kept = null)
    {
        var isChallenge = Record.GetCurStageType is Enums.StageType.Challenge_Two or Enums.StageType.Challenge_Three;
        var offers = TovikOptionsMgr.Instance.GenerateOptionInfo(Player.Instance.curLevel - 1, isChallenge ? ChallengeOffers : Offers, kept);
        Record.KeepCards(offers.ConvertAll(offer => offer.type));
        for (var i = 0; i < itemList.Count; i++)
        {
            itemList[i].Node.On = i < offers.Count;
            if (i < offers.Count)
                itemList[i].InitData(offers[i], this, true);
        }
        InitGroup();
    }

    private void InitGroup()
    {
        foreach (var pulse in sqList)
            pulse.Stop();
        sqList.Clear();
        var weapons = TovikOptionsMgr.Instance.GetTovikOptionStrList_Weapon();
        Fill(weaponList, weapons);
        Fill(attributeList, TovikOptionsMgr.Instance.GetTovikOptionStrList_Attribute());
        for (var i = 0; i < weaponList.Count && i < weapons.Count; i++)
            if (itemList.Exists(item => item.Node.On && item.IsComboAttribute(weapons[i].type)))
                sqList.Add(Pulse(weaponList[i].iconImage.Node));
    }

    private static void Fill(List<UIHorseLampShowItem> slots, List<TovikOptionStr> owned)
    {
        for (var i = 0; i < slots.Count; i++)
            slots[i].InitData(i < owned.Count, i < owned.Count ? OptionPicture.Of(owned[i].type, owned[i].level) : null);
    }

    private void ShowRerolls()
    {
        var hasOthers = TovikOptionsMgr.Instance.HasOthers;
        freeTimesText.text = LanguageMgr.Format(RerollsLeft, Record.TovikAllowRandomTimes);
        refreshBtnGo.On = hasOthers && (Record.IsKeepRefreshTovik || Record.TovikAllowRandomTimes > 0);
        refreshBtnGo_Vedio.On = freeBtnEnterGo.On = hasOthers && vedioNum > 0 && isShowVedioLimit;
    }

    /// <summary>The first cards of some stages teach: only the weapon that the story is about can be picked.</summary>
    private void StoryMaskShow()
    {
        storyMaskGo.On = isStoryMask;
        if (!isStoryMask)
            return;
        refreshBtnGo.On = refreshBtnGo_Vedio.On = false;
        foreach (var item in itemList)
            item.ShowMask(TovikOptionsMgr.TaughtWeapons(Record.GetCurChapterId));
    }
}
