/*
 * Gives testers a way to call each service of the platform by itself: ads, payment, accounts,
 * device and sharing. Most methods start one call and log its outcome from the callback, so
 * results arrive later and in no fixed order. Only the exit response lasts as long as the
 * component, from OnWake to OnDestroy.
 */
namespace Tovik.Game;

/// <summary>A button for each call of the platform. Results and ids go to the log, never an account's record.</summary>
public sealed class App : Component
{
    private const string Sample = "测试";

    /// <summary>
    /// Kept in a field because OnDestroy must pass the same delegate that OnWake registered. A new
    /// lambda would not match it.
    /// </summary>
    private readonly Action<DefaultResponse> onExit = _ => Log("点击了返回键");
    private DeviceSdk device = null!;

    private static UserSdk User => KorvexControl.Get<UserSdk>();

    protected override void OnWake()
    {
        device = KorvexControl.Get<DeviceSdk>();
        // Without automatic deletion the response stays registered until OnDestroy removes it.
        device.AddResponse(SdkEvent.Exit, onExit, isAutoDelete: false);
    }

    /// <summary>
    /// The device is still null if OnWake never ran, and then there is nothing to remove.
    /// </summary>
    protected override void OnDestroy() => device?.DelResponse(SdkEvent.Exit, onExit);

    public void ShowAdVideo() =>
        KorvexControl.ShowAd<TopOnAdInfo>(new() { adAlias = "default" }, (isSuccess, _) => Log($"isSuccess:{isSuccess}"), (status, _) => Log($"status:{status}"));

    public void Event() => KorvexControl.Trigger("sentFriendRequest");

    /// <summary>The store alone, without an order of the server.</summary>
    public void Pay() => KorvexControl.Pay<ZelPurchase>(new ZelPayParams { alias = "iap_101", payFinishUrl = ServerSystem.Instance.GetServerPayFinish() },
        (purchase, err) => Log(string.IsNullOrEmpty(err) ? $"支付成功:{purchase?.cpOrderId}" : $"支付失败:{err}"));

    /// <summary>A whole purchase, as a shop makes it.</summary>
    public void Buy(int payId)
    {
        // Without a controller there is no purchase at all, only a line in the log. Pay, in
        // contrast, goes to the store directly.
        if (WindowNodeControl.Instance is { } controller)
            controller.Buy(payId, $"Buy_{payId}");
        else
            Log("A purchase needs a game that is logged in");
    }

    /// <summary>
    /// Success is told by an empty or null error, not by the user, which may be null and is
    /// therefore read with care.
    /// </summary>
    public void Login() =>
        User.Login<GoogleUserData>(SdkType.GoogleSdk, (user, err) => Log(string.IsNullOrEmpty(err) ? $"登陆成功:{user?.playerId}" : $"登陆失败:{err}"));

    public void DeleteAccount() => User.DeleteAccount(SdkType.GoogleSdk, answer => Log(string.IsNullOrEmpty(answer.err) ? "删除成功" : $"删除失败:{answer.err}"));

    public void SwitchAccount() => User.SwitchAccount(SdkType.ZelSdk);

    /// <summary>
    /// There is no error text here: a null user means that the binding failed.
    /// </summary>
    public void BindAccount() => User.BindPlatform<ZelUserData>(SdkType.ZelSdk, 0, user => Log(user == null ? "绑定失败" : $"绑定成功:{user.reloadType}"));

    public void Level() => KorvexControl.Level("level_1", LevelStatus.Start);

    public void Vibrate() => device.Vibrate(1000);

    public void Review() => device.Review(null);

    public void Share()
    {
        var share = KorvexControl.Get<ShareSdk>();
        share.SetTitle(Sample);
        share.SetText(Sample);
        share.Share(answer => Log($"Share tmp:{answer.result},{answer.shareTarget}"));
    }

    public void GetDeviceInfo() => device.GetDevice(answer => Log(string.IsNullOrEmpty(answer.err) ? $"Get Device UUID:{answer.uuid}" : $"Get Device Err:{answer.err}"));

    private static void Log(string line) => World.Current.Log.Info(line);
}
