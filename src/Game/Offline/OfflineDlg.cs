/*
 * Shows the earnings that gather while the player is away, and lets him claim them or open the
 * quick earnings. OnEnable subscribes to the data manager, draws what was last told and asks the
 * server anew; until the answer comes, both main buttons only ask again. OnFrame moves the clock
 * and the bar on, while Show redraws items, heap and button when the data changes. A claim empties
 * the data first, and Pour then plays from the heap's earlier size before the dialog closes.
 */
using System.Globalization;
using System.Numerics;

namespace Tovik.Game;

/// <summary>The heap that grows while the hero is away: its time, what an hour brings, and what lies there.</summary>
public sealed class OfflineDlg : Component
{
    private const int LeastSeconds = 600;
    private const int HoursText = 1014012;
    private const int AtMostText = 1014013;
    private const int NoneLeftText = 1014014;
    private const int NothingText = 1014015;
    private const float SmallestHeap = 0.55f;
    private const float Pouring = 0.7f;

    public Template itemGo = null!;
    public Node groupTrans = null!;
    public Text offlineTime = null!;
    public Image timeFill = null!;
    public Text maxOfflineTimeText = null!;
    public UIHourlyEarning gold = null!;
    public UIHourlyEarning experience = null!;
    public Image fastBtnImage = null!;
    public Image earningBtnImage = null!;
    public Node redPoint = null!;
    public Node heapGo = null!;

    /// <summary>They jump out of the heap while it comes down.</summary>
    public Node coinsGo = null!;

    private readonly List<UIAwardItem> itemList = [];
    /// <summary>
    /// False while an answer is outstanding or has failed to come.
    /// </summary>
    private bool isLoaded;
    /// <summary>
    /// Whether the heap had reached LeastSeconds at the last Show. OnFrame needs it to notice the
    /// moment when the limit is crossed with the dialog open.
    /// </summary>
    private bool wasReady;
    /// <summary>
    /// The second on the clock. No real count is -1, so that value forces the next frame to write
    /// text and bar again.
    /// </summary>
    private int shownSeconds = -1;

    private static OfflineDataMgr Earnings => OfflineDataMgr.Instance;
    private static OfflineInfo Row => OfflineDataMgr.Row;
    /// <summary>
    /// Each count is floored on its own, so that a negative one can't eat up the other: -1 and 2
    /// leave 2.
    /// </summary>
    private static int UsesLeft => Math.Max(0, Earnings.fastVedioNum) + Math.Max(0, Earnings.fastPowNum);
    private static NoviceGuideDataMgr Guide => NoviceGuideDataMgr.Instance;

    public void Btn_OnFastOfflineClick()
    {
        if (!isLoaded)
            Ask();
        else if (UsesLeft <= 0)
            Toast.Refuse(NoneLeftText);
        else
        {
            UIMgr.Instance.ShowTip(UITipId.QuickEarning);
            if (Guide.CurGuideStep == Enums.GuideStepEnum.FastOffLine_Fast)
                NoviceGuideDataMgr.Point(Enums.GuideStepEnum.FastOffLine_Vedio);
        }
    }

    public void Btn_OnGetEarningClick()
    {
        if (!isLoaded)
        {
            Ask();
            return;
        }
        Guide.ChangeGuide(Enums.GuideStepEnum.OffLine_GetFreeEarning, _ => UIMgr.Instance.HideTip(UITipId.ForceGuide));
        // Read before the claim, because GetFreeEarning sets the count back to 0 and the reports
        // need the seconds that were claimed.
        var seconds = (int)Earnings.SecondsNow();
        if (seconds < LeastSeconds || Earnings.Items.Count == 0)
        {
            Toast.Refuse(NothingText);
            return;
        }
        // Kept now, because GetFreeEarning makes Show shrink the heap before Pour can start from
        // its full size.
        var heap = heapGo.Scale;
        Claims.Take(this, ServerSystem.OffLineGet(), "OffLine_Normal", _ =>
        {
            Earnings.GetFreeEarning();
            TAStatisticsControl.Instance.DoStatistics_OffLine("1", seconds);
            TaskRecordControl.Instance.TaskStatistics(Enums.TaskOverAllType.OffLine_Normal, 1);
            TaskRecordControl.Instance.TaskStatistics(Enums.TaskOverAllType.OffLine_TotalTime, OfflineInfo.CountedMinutes(seconds));
        }, celebrate: won => Claims.Present(this, won, Pour(heap, won)));
    }

    public void Btn_OnCloseClick()
    {
        UIMgr.Instance.HideDlg(UIDlgId.Offline);
        WindowNodeControl.Instance?.OnDequeueActionInvoke();
    }

    protected override void OnEnable()
    {
        Earnings.OnRefreshFastOffLineAction += FastOffLineRefresh;
        Earnings.OnOffLineChangeAction += Show;
        ShopDataMgr.Instance.OnMonthCardChangeAction += ShowHour;
        fastBtnImage.Node.On = OfflineDataMgr.IsFastOpen;
        heapGo.Stop();
        // Pour switches the coins on and leaves them on, so the next opening has to hide them.
        coinsGo.On = false;
        // The cast comes before the division, so part hours are dropped: 45000 seconds read as 12.
        maxOfflineTimeText.text = LanguageMgr.GetMessageByTextId(AtMostText) + (int)Row.maxTime / 3600 + LanguageMgr.GetMessageByTextId(HoursText);
        ShowHour();
        Show();
        Ask();
        if (Guide.CurGuideStep == Enums.GuideStepEnum.OffLine_ButtonClick)
            NoviceGuideDataMgr.Point(Enums.GuideStepEnum.OffLine_GetFreeEarning);
        else if (Guide.CurGuideStep == Enums.GuideStepEnum.FastOffLine_BtnCLick)
            NoviceGuideDataMgr.Point(Enums.GuideStepEnum.FastOffLine_Fast);
    }

    protected override void OnDisable()
    {
        Earnings.OnRefreshFastOffLineAction -= FastOffLineRefresh;
        Earnings.OnOffLineChangeAction -= Show;
        ShopDataMgr.Instance.OnMonthCardChangeAction -= ShowHour;
    }

    protected override void OnFrame()
    {
        var seconds = (int)Earnings.SecondsNow();
        // The text changes once a second at most, so the other frames stop here.
        if (seconds == shownSeconds)
            return;
        shownSeconds = seconds;
        // 3725 seconds read 01:02:05. The hours aren't wrapped at 24.
        offlineTime.Write(string.Create(CultureInfo.InvariantCulture, stackalloc char[16], $"{seconds / 3600:D2}:{seconds / 60 % 60:D2}:{seconds % 60:D2}"));
        timeFill.fill = seconds / Row.maxTime;
        // What lies there was told before it could be claimed.
        if (isLoaded && !wasReady && seconds >= LeastSeconds)
            Ask();
    }

    /// <summary>Any end without an answer lets the next tap ask again.</summary>
    private void Ask()
    {
        // Also keeps OnFrame from sending a request with each frame once the limit is crossed, as
        // it asks only while this is true.
        isLoaded = false;
        Loads.Instance.Fetch(Op.OffLineShow).Then(this, () => isLoaded = true);
    }

    private void ShowHour()
    {
        // The card's percentage counts for both lines, and the VIP one is looked up for each. On
        // 200 an hour, 10 and 5 make 15 percent, shown as +30.
        var card = ShopDataMgr.Instance.GetAllMothyCardSkill(1);
        gold.Show(Row.goldEarn, card + VipDataMgr.Instance.GetVIPAddValue(1));
        experience.Show(Row.expEarn, card + VipDataMgr.Instance.GetVIPAddValue(2));
    }

    private void Show()
    {
        // Items are made when the list outgrows them and then kept; the loop below hides the
        // surplus ones for later use.
        while (itemList.Count < Earnings.Items.Count)
            itemList.Add(itemGo.Make(groupTrans).Get<UIAwardItem>()!);
        for (var i = 0; i < itemList.Count; i++)
        {
            itemList[i].Node.On = i < Earnings.Items.Count;
            if (i < Earnings.Items.Count)
                itemList[i].InitData(Earnings.Items[i]);
        }
        wasReady = Earnings.SecondsNow() >= LeastSeconds;
        earningBtnImage.grey = !wasReady;
        // The root lets the heap grow fast at first: a quarter of the longest time gives 0.55 +
        // 0.45 * 0.5 = 0.775 of its size.
        heapGo.Scale = new(SmallestHeap + (1 - SmallestHeap) * MathF.Sqrt(Earnings.SecondsNow() / Row.maxTime));
        shownSeconds = -1;
        FastOffLineRefresh();
    }

    /// <summary>
    /// The button is grey only when both kinds are used up, but the red dot counts video uses
    /// alone.
    /// </summary>
    private void FastOffLineRefresh() => (fastBtnImage.grey, redPoint.On) = (UsesLeft <= 0, Earnings.fastVedioNum > 0);

    /// <summary>The heap comes down before its reward is shown.</summary>
    private IEnumerator<Wait> Pour(Vector3 heap, List<PropItem> won)
    {
        // It is empty already.
        heapGo.Scale = heap;
        coinsGo.On = true;
        SoundSys.Instance?.PlaySoundByType(SoundType.CoinPour);
        yield return Wait.Until(heapGo.Motion().Real().ScaleTo(SmallestHeap, Pouring).Ease(Ease.InQuad));
        UIMgr.Instance.HideDlg(UIDlgId.Offline);
        Claims.Celebrate(won);
    }
}
