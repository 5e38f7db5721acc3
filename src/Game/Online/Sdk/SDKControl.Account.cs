namespace Tovik.Game;

// The login and the binding share one answer; a binding that waits comes first.
public sealed partial class SDKControl
{
    /// <summary>Told the account's name when the platform has logged in.</summary>
    public Action<string>? OnLoadingUserNameAction;

    public Action? OnLoginFailedAction;

    private (Action<string> ReLogIn, Action<bool> Result)? binding;

    public void InitSDKData()
    {
        binding = null;
        KorvexControl.Login<ZelUserData>(SdkType.ZelSdk, OnLogin);
    }

    /// <summary>The id for advertising. The game asks for none.</summary>
    public string AdVideoID() => "";

    /// <summary>Ties a platform to the account. The first callback is told the reload type, or the second that it failed.</summary>
    public void BindPlatformClick(BindPlatform platform, Action<string> binfCb, Action<bool> cb)
    {
        if (!Enum.IsDefined(platform))
            return;
        binding = (binfCb, cb);
        KorvexControl.Get<UserSdk>().SwitchAccount(SdkType.ZelSdk, platform == BindPlatform.FaceBook ? "Facebook" : platform.ToString());
    }

    private void OnLogin(ZelUserData? user, string? err)
    {
        var waiting = binding;
        binding = null;
        if (user == null || !string.IsNullOrEmpty(err))
        {
            Debugger.Log($"登陆失败:{err}");
            if (waiting is { } failed)
                failed.Result(false);
            else
                OnLoginFailedAction.Raise();
        }
        else if (waiting is { } bound)
        {
            bound.ReLogIn(user.reloadType ?? "");
        }
        else if (user.reloadType == ZelUserData.Changed)
        {
            OnLoadingUserNameAction.Raise(user.account ?? "");
        }
    }
}
