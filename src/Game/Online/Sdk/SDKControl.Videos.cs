/*
 * Plays a rewarded video with the sound off and tells the caller once how it ended. ShowAd stores
 * the callback and location, then the platform's status answers drive OnAdStatus. LoadFail,
 * ShowedFail and Closed end the video through OnAdCallBack, which clears the state, restores the
 * sound and counts the video if it was earned.
 */
namespace Tovik.Game;

// One video at a time: a new one takes the place of the last.
public sealed partial class SDKControl
{
    private const int LoadingSeconds = 2;
    private const int NoVideoText = 9010066;

    private Action<bool>? adCallBack;
    private AdLocation curAdLocation;

    public bool isPlayAd { get; private set; }

    /// <summary>Plays a video, and then tells whether it was watched to its end.</summary>
    public void ShowAd(AdLocation location, Action<bool> callBack)
    {
        (isPlayAd, adCallBack, curAdLocation) = (true, callBack, location);
        World.Current.Mixer.Volume = 0;
        WaitingTip.ShowFor(LoadingSeconds);
        // Shared by both callbacks: the result answer only sets it, and the status answer reads
        // it. A result therefore counts only if it comes before Closed.
        var isEarned = false;
        KorvexControl.ShowAd<TopOnAdInfo>(new() { adAlias = "default" }, (isSuccess, _) => isEarned = isSuccess, (status, _) => OnAdStatus(status, isEarned));
        TAStatisticsControl.Instance.DoStatistics_ADClick(location.ToString(), "None", TAStatisticsControl.Now);
        FireBaseTrigger.Instance.Trigger_AdClick(location.ToString());
    }

    private void OnAdStatus(AdStatus status, bool isEarned)
    {
        Debugger.Log($"status:{status}");
        // A status that comes after the end is dropped, so the callback is not raised twice.
        if (!isPlayAd)
            return;
        if (status is AdStatus.LoadFail or AdStatus.LoadSuccess or AdStatus.Showed or AdStatus.ShowedFail)
            WaitingTip.Close();
        if (status == AdStatus.LoadFail)
            UIDynamicEffectMgr.Instance?.ShowCommonTipsEffect_Other(null, LanguageMgr.GetMessageByTextId(NoVideoText));
        // LoadSuccess and Showed go on waiting. A true result followed by Closed gives true;
        // ShowedFail gives false whatever the result was.
        if (status is AdStatus.LoadFail or AdStatus.ShowedFail or AdStatus.Closed)
            OnAdCallBack(status == AdStatus.Closed && isEarned);
    }

    private void OnAdCallBack(bool isSuccess)
    {
        // The callback may ask for the next video.
        var (callBack, location) = (adCallBack, curAdLocation);
        (isPlayAd, adCallBack) = (false, null);
        World.Current.Mixer.Volume = 1;
        callBack.Raise(isSuccess);
        if (!isSuccess)
            return;
        ShopDataMgr.Instance.AddVideoNum();
        TAStatisticsControl.Instance.DoStatistics_ADFinish(location.ToString(), "None", TAStatisticsControl.Now);
    }
}
