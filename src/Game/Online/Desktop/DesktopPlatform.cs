namespace Tovik.Game;

/// <summary>Does on a desktop what a phone's platform would do. It answers in a later frame, as that one does.</summary>
public sealed class DesktopPlatform : IPlatform
{
    private const string Unsupported = "not on this device";

    public object? Call(string sdkClass, string method, params object[] arguments)
    {
        switch (method)
        {
            case "login":
                Answer(SdkEvent.Login, DesktopAccounts.LogIn());
                break;
            case "switchAccount":
                Answer(SdkEvent.Login, DesktopAccounts.Bind((string)arguments[1]));
                break;
            case "bindPlatform":
                Answer(SdkEvent.BindPlatform, DesktopAccounts.Bind($"{(BindPlatform)arguments[1]}"));
                break;
            case "logout":
                Answer(SdkEvent.Logout, new UserResponse { isSuccess = true });
                break;
            case "deleteAccount":
                Answer(SdkEvent.DeleteAccount, new DefaultResponse { err = Unsupported });
                break;
            case "showAd":
                VideoScreen.Play();
                Answer(SdkEvent.AdStatus, new AdStatusResponse { status = AdStatus.Showed });
                break;
            case "pay":
                PaymentScreen.Ask(SdkFormat.Read<PayParams>((string)arguments[0], "pay:") ?? new());
                break;
            case "getPurchaseList":
                Answer(SdkEvent.GetPurchase, new GetPurchaseResponse { purchaseListJson = "[]" });
                break;
            case "consume":
                Answer(SdkEvent.Consume, new ConsumeResponse());
                break;
            case "review":
                Answer(SdkEvent.Review, new SdkResponse());
                break;
            case "share":
                Answer(SdkEvent.Share, new ShareResponse());
                break;
            case "vibrate":
                World.Current.Input.Rumble = (int)arguments[0] / 1000f;
                break;
            case "isAdReady":
                return true;
            case "getDeviceId":
                return DesktopAccounts.DeviceId;
        }
        return null;
    }

    internal static void Answer(string key, object record)
    {
        var message = SdkFormat.Write(new SdkMsg { msg = key, data = SdkFormat.Write(record), error = (record as SdkResponse)?.err });
        Delay.DelayInvoke(RoutineHost.Instance, () => KorvexControl.sInstance.OnResponse(message), 0, timeScale: false);
    }
}
