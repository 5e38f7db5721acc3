namespace Tovik.Game;

/// <summary>What the device itself can do.</summary>
public sealed class DeviceSdk() : BaseSdk("com.qim.sdk.SDKDevice")
{
    private object[] length = [0];

    public void Vibrate(int milliseconds)
    {
        // Every hit in a battle asks, and a battle makes no garbage.
        if ((int)length[0] != milliseconds)
            length = [milliseconds];
        Call("vibrate", length);
    }

    public string GetReferrer() => Call("getReferrer") as string ?? "";

    public void Review(Action? callBack)
    {
        Replace<SdkResponse>(SdkEvent.Review, answer =>
        {
            if (!string.IsNullOrEmpty(answer.err))
                World.Current.Log.Error($"Review CallBack:{answer.err}");
            callBack.Raise();
        }, true);
        Call("review");
    }

    public void GetDevice(Action<DeviceResponse>? callBack) => callBack?.Invoke(new() { uuid = Call("getDeviceId") as string });
}
