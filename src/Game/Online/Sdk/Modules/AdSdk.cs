/*
 * Shows videos and passes on their two kinds of answers, the result and the steps of playing, with
 * the network's description read from its own JSON text.
 */
namespace Tovik.Game;

/// <summary>The platform's videos.</summary>
public sealed class AdSdk() : BaseSdk("com.qim.sdk.SDKAd")
{
    public void ShowAd<TInfo>(BaseAdParams adParams, Action<bool, TInfo?>? onAdCallBack, Action<AdStatus, TInfo?>? onAdStatusCallBack)
        where TInfo : BaseAdInfo
    {
        // The result is awaited once, while the status stays registered for several steps. A null
        // callback still removes the previous one.
        Replace<AdResultResponse>(SdkEvent.AdResult, onAdCallBack == null ? null : answer => onAdCallBack(answer.isSuccess, Info(answer.adInfo)), true);
        Replace<AdStatusResponse>(SdkEvent.AdStatus, onAdStatusCallBack == null ? null : answer => onAdStatusCallBack(answer.status, Info(answer.adInfo)), false);
        Call("showAd", SdkFormat.Write(adParams));

        static TInfo? Info(string? text) => SdkFormat.Read<TInfo>(text, "Ad Error:");
    }

    public bool IsAdReady(BaseAdParams adParams) => Call("isAdReady", SdkFormat.Write(adParams)) is true;
}
