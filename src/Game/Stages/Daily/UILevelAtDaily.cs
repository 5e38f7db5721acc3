namespace Tovik.Game;

/// <summary>Today's challenge. It asks the server each time it opens and at midnight; only that answer can start a run.</summary>
public sealed class UILevelAtDaily : Component
{
    private const int TriesText = 1012012;
    private const int NoTriesText = 3010013;

    /// <summary>What begins later may reach the server only on the next day, for which it has another stage.</summary>
    private const int LastSeconds = 3;

    public Text nameText = null!;
    public Island island = null!;

    /// <summary>Today's best time.</summary>
    public Text cdTimeText = null!;
    public List<UIDailyBuffItem> buffList = [];
    public List<UIDailyChallengeBoxItem> dailyBoxList = [];
    public Image fillImage = null!;
    public Text dailyPowText = null!;
    public Text dailyChallengeTimesText = null!;

    /// <summary>All that needs a day to show.</summary>
    public Node dayGo = null!;
    public Image startImage = null!;

    private bool isKnown;
    private bool isAsking;

    /// <summary>By the device's clock, which also runs while the window is minimised or the machine sleeps.</summary>
    private DateTime midnight;

    private bool IsOver => World.Current.Clock.Utc() >= midnight;

    private static PlayerDataMgr Profile => PlayerDataMgr.Instance;
    private static int TriesLeft => Math.Max(0, ConfigAssetsMgr.Instance.GetCommonParam().dailyFireTimes - Profile.curChallengeFightTimes);
    private static PaidStart Start => new(Profile.m_DailyData.id, Enums.StageType.DailyChallenge);

    protected override void OnEnable()
    {
        Profile.OnDailyDataRefreshAction += Arrived;
        LanguageMgr.Instance.RefreshTextEvent += RefreshDailyData;
        Ask();
    }

    protected override void OnDisable()
    {
        Profile.OnDailyDataRefreshAction -= Arrived;
        LanguageMgr.Instance.RefreshTextEvent -= RefreshDailyData;
    }

    protected override void OnFrame()
    {
        if (isKnown && IsOver)
            Ask();
    }

    public void RefreshDailyData() => Draw(false);

    public void Btn_OnStartDailyGameClick()
    {
        if (!isKnown || World.Current.Clock.Utc().AddSeconds(LastSeconds) >= midnight)
            Ask();
        else if (TriesLeft == 0)
            Toast.Refuse($"{LanguageMgr.GetMessageByTextId(NoTriesText)}: 0");
        else
            Start.Press();
    }

    public void Btn_OnCloseClick() => Node.On = false;

    private void Ask()
    {
        isKnown = false;
        RefreshDailyData();
        if (isAsking)
            return;
        isAsking = true;
        Loads.Instance.Fetch(Op.GetDailyChallengeData).Finally(() => isAsking = false);
    }

    private void Arrived()
    {
        (isKnown, midnight) = (true, World.Current.Clock.Utc().AddSeconds(Math.Max(1, Profile.dailyCDTimes)));
        var isNew = Profile.CheckDailyBuff();
        Draw(isNew);
        if (isNew)
            UIMgr.Instance.ShowTip(UITipId.DailyBuffShow);
    }

    /// <param name="rolls">The day's effects are new to the player.</param>
    private void Draw(bool rolls)
    {
        startImage.grey = !isKnown || TriesLeft == 0;
        dailyPowText.text = $"x{Start.Price}";
        if (!(dayGo.On = Start.StageId > 0))
            return;
        var stage = ConfigAssetsMgr.Instance._dailyStageConfig.GetInfo(Start.StageId)!;
        nameText.text = StageText.Name(stage);
        island.Show(stage);
        island.IsAlive = true;
        cdTimeText.text = StageText.BestTime(Profile.m_DailyData.useTime);
        dailyChallengeTimesText.text = LanguageMgr.GetMessageByTextId(TriesText) + TriesLeft;
        for (var i = 0; i < buffList.Count && buffList.Count <= Profile.buffEntryList.Count; i++)
            buffList[i].InitData(Profile.buffEntryList[i], i, rolls);
        for (var i = 0; i < dailyBoxList.Count; i++)
            dailyBoxList[i].InitData(i);
        fillImage.fill = Math.Max(0, dailyBoxList.Count(box => box.chest.Statue != AwardStatue.NotReached) - 1) / (dailyBoxList.Count - 1f);
    }
}
