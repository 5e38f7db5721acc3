/*
 * Gives a fixed span of earnings at once, for a video or for stamina. The buttons check their own
 * count before they claim through Ask, whose callback spends one use; that raises the event by
 * which Refresh redraws both cards. In the guide's lesson the claim goes out without a video.
 */
namespace Tovik.Game;

/// <summary>Some hours of earnings at once, for a video or for stamina.</summary>
public sealed class QuickEarningTip : Component
{
    private const int HoursText = 1014012;
    private const int NoneLeftText = 1012016;
    private const int FreeText = 9504003;
    private const int ClaimText = 9504006;

    public PowCard videoGo = null!;
    public PowCard powerGo = null!;
    public Node videoIcon = null!;

    /// <summary>The first one, in its lesson: nobody is guided into a video. It stays so when he skips the lesson.</summary>
    private bool isPresent;

    private static OfflineDataMgr Earnings => OfflineDataMgr.Instance;
    private static NoviceGuideDataMgr Guide => NoviceGuideDataMgr.Instance;
    private static int Price => ConfigAssetsMgr.Instance.GetCommonParam().fastOfflinePowPay;

    public void Btn_OnVideoClick()
    {
        if (Earnings.fastVedioNum <= 0)
            Toast.Refuse(NoneLeftText);
        else if (isPresent)
        {
            Ask(true);
            Guide.ChangeGuide(Enums.GuideStepEnum.FastOffLine_Vedio, _ => UIMgr.Instance.HideTip(UITipId.ForceGuide));
        }
        else
            WindowNodeControl.Instance!.AskAfterVideo(AdLocation.OffLine, () => Ask(true).Locking(videoGo.button));
    }

    public void Btn_OnPowerClick()
    {
        if (Earnings.fastPowNum <= 0)
            Toast.Refuse(NoneLeftText);
        else if (!PowMgr.Instance.hasEnoughPow(Price))
            UIMgr.Instance.ShowTip(UITipId.Pow);
        else
            Ask(false);
    }

    public void Btn_OnCloseClick()
    {
        UIMgr.Instance.HideTip(UITipId.QuickEarning);
        WindowNodeControl.Instance?.RefreshState([7]);
    }

    public void Refresh()
    {
        // Whole hours only: 7200 seconds read as 2, and 9000 as well.
        var hours = $"{(int)OfflineDataMgr.Row.fastEarningTime / 3600}{LanguageMgr.GetMessageByTextId(HoursText)}";
        // Changes just the label of the card; the tap takes the same path either way.
        var isOwed = WindowNodeControl.Instance?.IsVideoOwed(AdLocation.OffLine) == true;
        videoIcon.On = !isPresent;
        videoGo.Show(hours, Earnings.fastVedioNum, LanguageMgr.GetMessageByTextId(isOwed ? ClaimText : FreeText));
        powerGo.Show(hours, Earnings.fastPowNum, Common.ConvertIntToString(Price));
    }

    protected override void OnEnable()
    {
        Earnings.OnRefreshFastOffLineAction += Refresh;
        // Has to be set before Refresh, which hides the video icon by it.
        isPresent = Guide.CurGuideStep is Enums.GuideStepEnum.FastOffLine_Fast or Enums.GuideStepEnum.FastOffLine_Vedio;
        Refresh();
        // No video is on offer in the lesson or with no use left, so neither counts as a shown ad.
        if (Earnings.fastVedioNum > 0 && !isPresent)
            TAStatisticsControl.Instance.DoStatistics_ADShow(AdLocation.OffLine);
    }

    protected override void OnDisable() => Earnings.OnRefreshFastOffLineAction -= Refresh;

    /// <summary>
    /// The count goes down only in the callback, so a request without an answer costs no use. Both
    /// kinds earn the same span and differ in the count they spend and the type they report.
    /// </summary>
    private Request Ask(bool isVideo) => Claims.Take(this, ServerSystem.OffLineFast(isVideo), "OffLine_Fast", _ =>
    {
        if (isVideo)
            Earnings.SpendVideoNum(1);
        else
            Earnings.SpendPowNum(1);
        TaskRecordControl.Instance.TaskStatistics(Enums.TaskOverAllType.OffLine_Fast, 1);
        TAStatisticsControl.Instance.DoStatistics_OffLine(isVideo ? "3" : "2", (int)OfflineDataMgr.Row.fastEarningTime);
    }, Btn_OnCloseClick).Else(this, Refresh);
}
