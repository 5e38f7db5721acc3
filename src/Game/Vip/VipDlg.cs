/*
 * Runs the VIP hall: a card for each row of the level config, paged by a ScrollView, with arrows,
 * badges and a video button that brings points. OnWake builds the cards; OnEnable listens to
 * VipDataMgr, opens a fitting page and asks for fresh data. Changes that the manager announces
 * while the hall is open go to Refresh, which redraws everything. Points from a video fly to the
 * bar first, and flyingPoints counts them down until the last one asks for the data again.
 */
namespace Tovik.Game;

/// <summary>The hall of the VIP levels, a page each.</summary>
public sealed class VipDlg : Component
{
    public ScrollView vipItemParent = null!;
    public Row groupTrans = null!;
    public Template vipItem = null!;

    /// <summary>The small badges that lead to the pages.</summary>
    public List<VipBadge> badges = [];
    public Node leftBtn = null!;
    public Node rightBtn = null!;

    public Button adBtn = null!;
    public Image adIcon = null!;
    public Node adReadyGo = null!;
    public Text adCountText = null!;

    /// <summary>How many of today's videos are left.</summary>
    public Text adLeftText = null!;
    public UICountdown adTimeText = null!;
    public ExpIconItem expIconItem = null!;
    public Clip pointClip = null!;

    public Node vipTip = null!;

    /// <summary>
    /// In the order of the config rows, so that a card's index is its page.
    /// </summary>
    private readonly List<VipItem> vipItemList = [];
    private int flyingPoints;

    private static VipDataMgr Data => VipDataMgr.Instance;

    private static CommonInfo Constants => ConfigAssetsMgr.Instance.GetCommonParam();

    private bool IsVideoLeft => Data.vipAdData.dailyAdWatchTimes < Constants.vipAdTime;

    private static DateTime Now => GeneralActivityControl.Instance.ServerNow;

    /// <summary>When the next video may be watched. A clock that was set back makes nobody wait for longer than usual.</summary>
    private static DateTime NextVideo
    {
        get
        {
            // With a wait of 30 minutes, a video seen 10 minutes ago gives a time 20 minutes
            // ahead. One stamped 2 hours ahead of now gives the default date, long past, so the
            // button is ready at once. The starting value "0" means 1970 and is ready too.
            var (last, wait) = (DateTime.UnixEpoch.AddMilliseconds(long.Parse(Data.vipAdData.prevAdWatchTime)), TimeSpan.FromMinutes(Constants.vipAdCd));
            return last - Now > wait ? default : last + wait;
        }
    }

    public void Btn_Page(int step) => GoTo(vipItemParent.Page + step);

    public void GoTo(int page)
    {
        // A step past either end stays on the first or last page.
        vipItemParent.GoTo(Math.Clamp(page, 0, vipItemList.Count - 1));
        ShowPage();
    }

    public void Btn_OnTipClick() => vipTip.On = true;

    public void Btn_OnTipCloseClick() => vipTip.On = false;

    public void Btn_OnCloseClick()
    {
        Get<NewUIDlg>()!.Hide();
        WindowNodeControl.Instance?.OnDequeueActionInvoke();
    }

    public void Btn_OnAdClick()
    {
        if (IsVideoLeft && NextVideo <= Now)
            WindowNodeControl.Instance!.AskAfterVideo(AdLocation.VipSorce, () => ServerSystem.GetVipAdData().Ask(Data.GetVipAdDataBack).Locking(adBtn).Then(this, Burst),
                () => Data.vipAdData.dailyAdWatchTimes);
        else
            adBtn.Node.Shake();
    }

    /// <summary>Points may have come since, and with them a level.</summary>
    public void Init() => Data.LookForLevel();

    protected override void OnWake()
    {
        vipItemParent.PageChanged += _ => ShowPage();
        foreach (var (at, badge) in badges.Index())
            badge.Init(this, at);
        foreach (var level in ConfigAssetsMgr.Instance.vipLevelConfig.Rows)
        {
            var card = vipItem.Make(groupTrans.Node);
            vipItemList.Add(card.Get<VipItem>()!);
            vipItemList[^1].Init(level);
        }
    }

    protected override void OnEnable()
    {
        vipTip.On = false;
        Data.OnRefreshMaxVipNumAction += Refresh;
        LanguageMgr.Instance.RefreshTextEvent += Refresh;
        Refresh();
        groupTrans.Arrange();
        // The first level that is not behind him.
        var page = vipItemList.FindIndex(item => !item.IsBehind);
        // The scroll value runs from 0 to 1: page 2 of 5 pages, counted from 0, is 2 / 4 = 0.5. A
        // single card would divide by zero and takes 0. When every level is behind him, FindIndex
        // gives -1 and the last page is used.
        vipItemParent.Value = vipItemList.Count < 2 ? 0 : (page < 0 ? vipItemList.Count - 1 : page) / (vipItemList.Count - 1f);
        GoTo(page < 0 ? vipItemList.Count - 1 : page);
        Init();
    }

    protected override void OnDisable()
    {
        Data.OnRefreshMaxVipNumAction -= Refresh;
        LanguageMgr.Instance.RefreshTextEvent -= Refresh;
        // He closes it before the points have arrived.
        if (flyingPoints > 0)
            Init();
        // A point that still lands after this counts down to -1, not 0, and so starts no second
        // fetch.
        flyingPoints = 0;
    }

    private void Refresh()
    {
        foreach (var card in vipItemList)
            card.Refresh();
        ShowPage();
        AdInit();
    }

    private void ShowPage()
    {
        var page = vipItemParent.Page;
        (leftBtn.On, rightBtn.On) = (page > 0, page < vipItemList.Count - 1);
        foreach (var badge in badges)
            badge.Show(page, Data.vipData.currentLevel);
    }

    /// <summary>
    /// Three cases: a video is ready; one is left but resting, and the countdown takes the place of
    /// the "+n"; or none is left, and the icon is grey with the "+n" still shown.
    /// </summary>
    private void AdInit()
    {
        var isResting = NextVideo > Now;
        adCountText.text = $"+{Constants.vipAdValue}";
        adLeftText.text = $"{Math.Max(0, Constants.vipAdTime - Data.vipAdData.dailyAdWatchTimes)}/{Constants.vipAdTime}";
        adReadyGo.On = IsVideoLeft && !isResting;
        adIcon.grey = !adReadyGo.On;
        adTimeText.Node.On = IsVideoLeft && isResting;
        adCountText.Node.On = !adTimeText.Node.On;
        // The countdown calls AdInit at its end, which is what turns the button back to ready.
        if (adTimeText.Node.On)
            adTimeText.Until(GeneralActivityControl.Instance.OnDevice(NextVideo), AdInit);
        else
            adTimeText.Stop();
    }

    /// <summary>Each point flies to the bar. Only the last one fetches what they have brought.</summary>
    private void Burst()
    {
        // GetVipAdDataBack raises no event, so the video button has to be redrawn here.
        AdInit();
        flyingPoints = Constants.vipAdValue;
        expIconItem.Create2DItem(adBtn.Node.Position, vipItemList[vipItemParent.Page].BarNode, flyingPoints, () =>
        {
            SoundSys.Instance?.PlayerSoundEffect(pointClip);
            if (--flyingPoints == 0)
                Init();
        });
    }
}
