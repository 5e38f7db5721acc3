/*
 * Passes the game's requests to the platform's modules and the platform's answers back to the
 * callbacks. The static methods fetch a module through Get and leave the work to it. Answers
 * arrive as JSON text in OnResponse, which offers them to the modules until one has somebody
 * waiting under that key. The waiting callbacks live in the modules, so a module has to come from
 * Get: one made with new could send calls, but would not hear the answers.
 */
namespace Tovik.Game;

/// <summary>The bridge to the platform: it holds the six modules and hands each answer to the one that waits for it.</summary>
public sealed class KorvexControl
{
    /// <summary>
    /// One module for each type, in the order of first use, which is also the order in which they
    /// are offered an answer.
    /// </summary>
    private readonly OrderedDictionary<Type, BaseSdk> sdkDic = [];

    public static KorvexControl sInstance => Global.Of<KorvexControl>();

    public static T Get<T>() where T : BaseSdk, new()
    {
        // A module is made when it is first asked for; one that nobody has asked for can't have
        // anybody waiting.
        if (!sInstance.sdkDic.TryGetValue(typeof(T), out var module))
            sInstance.sdkDic[typeof(T)] = module = new T();
        return (T)module;
    }

    /// <summary>Takes an <see cref="SdkMsg"/> as JSON text. Answers carry secrets: only key and error are logged.</summary>
    public void OnResponse(string value)
    {
        // An empty or unreadable envelope ends here, since there is no key to look up.
        if (SdkFormat.Read<SdkMsg>(value, "OnResponse:") is not { } message)
            return;
        World.Current.Log.Info($"OnResponse:{message.msg} {message.error}".TrimEnd());
        // Any stops at the first module that takes the answer. That matters because a callback may
        // add a module through Get, and going on through the changed dictionary would throw.
        if (!sdkDic.Values.Any(module => module.OnResponse(message)))
            World.Current.Log.Info($"OnResponse:{message.msg} not found");
    }

    public static void ShowAd<TInfo>(BaseAdParams adParams, Action<bool, TInfo?>? onAdCallBack, Action<AdStatus, TInfo?>? onAdStatusCallBack)
        where TInfo : BaseAdInfo => Get<AdSdk>().ShowAd(adParams, onAdCallBack, onAdStatusCallBack);

    public static bool IsAdReady(BaseAdParams adParams) => Get<AdSdk>().IsAdReady(adParams);

    public static void Vibrate(int milliseconds) => Get<DeviceSdk>().Vibrate(milliseconds);

    public static string GetReferrer() => Get<DeviceSdk>().GetReferrer();

    public static void Review(Action? callBack = null) => Get<DeviceSdk>().Review(callBack);

    public static void Pay<TPurchase>(PayParams payParams, Action<TPurchase?, string?> payCallBack)
        where TPurchase : BasePurchase => Get<PaySdk>().Pay(payParams, payCallBack);

    public static void Pay<TPurchase>(string payAlias, Action<TPurchase?, string?> payCallBack)
        where TPurchase : BasePurchase => Get<PaySdk>().Pay(payAlias, payCallBack);

    public static void GetPurchaseList<TPurchase>(Action<List<TPurchase>?> responseCallBack)
        where TPurchase : BasePurchase => Get<PaySdk>().GetPurchaseList(responseCallBack);

    public static void Level(string levelName, LevelStatus levelStatus) => Get<StaticsSdk>().Level(levelName, levelStatus);

    public static void Trigger(string eventName, params ReadOnlySpan<Property> eventArg) => Get<StaticsSdk>().Trigger(eventName, eventArg);

    public static void SetAccountChangeCallBack<TUser>(Action<TUser?, string?>? callBack)
        where TUser : BaseUserData => Get<UserSdk>().SetAccountChangeCallBack(callBack);

    public static void SetLogoutCallBack(Action<string?>? callBack) => Get<UserSdk>().SetLogoutCallBack(callBack);

    /// <summary>
    /// Registers nothing: the answer goes to the callback that an earlier login has left in place.
    /// </summary>
    public static void Login(SdkType sdkType) => Get<UserSdk>().Login(sdkType);

    public static void Login<TUser>(SdkType sdkType, Action<TUser?, string?>? callBack)
        where TUser : BaseUserData => Get<UserSdk>().Login(sdkType, callBack);

    public static void Logout(SdkType sdkType, Action<string?>? callBack) => Get<UserSdk>().Logout(sdkType, callBack);

    public static void DeleteAccount(SdkType sdkType, Action<DefaultResponse>? callBack) => Get<UserSdk>().DeleteAccount(sdkType, callBack);
}
