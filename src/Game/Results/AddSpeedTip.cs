/*
 * Offers a faster game for a video: OnEnable stops time and fills the texts, and both buttons
 * close through Btn_OnContinueAddSpeedClick, which lets time run again and hides the tip.
 */
namespace Tovik.Game;

/// <summary>Gives this run and the next ones the fast button, for a video.</summary>
public sealed class AddSpeedTip : Component
{
    private const int OfferText = 9513022;

    public Text offerText = null!;
    public Text speedText = null!;

    private static CommonInfo Constants => ConfigAssetsMgr.Instance.GetCommonParam();

    public void Btn_OnContinueAddSpeedClick()
    {
        GameManager.Instance.SetTimeScale_Recover();
        UIMgr.Instance.HideTip(UITipId.AddSpeed);
    }

    /// <summary>
    /// With accelerateAdTime at 3 the counter becomes 2. The speed is booked and saved even if the
    /// tip no longer runs when the video ends; only closing it depends on that.
    /// </summary>
    public void Btn_OnSpeedVedioClick() => WindowNodeControl.Instance!.ShowAd(AdLocation.AddSpeed, () =>
    {
        // This run is the first of them.
        AppData.Instance.addSpeedTimes = Constants.accelerateAdTime - 1;
        AppData.SaveData();
        GameInsideData.Instance.GetIsAddSpeed = true;
        GameInsideData.Instance.KeepRun();
        PlayWindow.Instance?.RefreshSpeedText();
        if (Running)
            Btn_OnContinueAddSpeedClick();
    });

    protected override void OnEnable()
    {
        GameManager.Instance.SetTimeScale_Force(0);
        offerText.text = LanguageMgr.Format(OfferText, Constants.accelerateAdTime);
        speedText.text = FormattableString.Invariant($"x{Constants.accelerateTimes}");
        TAStatisticsControl.Instance.DoStatistics_ADShow(AdLocation.AddSpeed);
    }
}
