/*
 * Sends account requests to the platform and keeps the callbacks for their answers. Login, logout
 * and account change callbacks stay until replaced, while those for deleting and binding are used
 * up by the next answer. An answer carries the account as JSON text, which UserOf turns into the
 * type the caller chose, or null if it can't be read.
 */
namespace Tovik.Game;

/// <summary>The platform's accounts.</summary>
public sealed class UserSdk() : BaseSdk("com.qim.sdk.SDKRole")
{
    public void Login(SdkType sdkType) => Call("login", sdkType.ToString());

    /// <summary>The callback stays, and also hears what follows <see cref="SwitchAccount"/>.</summary>
    public void Login<TUser>(SdkType sdkType, Action<TUser?, string?>? callBack) where TUser : BaseUserData
    {
        Keep(SdkEvent.Login, callBack);
        Login(sdkType);
    }

    public void Logout(SdkType sdkType, Action<string?>? callBack)
    {
        SetLogoutCallBack(callBack);
        Call("logout", sdkType.ToString());
    }

    public void SetLogoutCallBack(Action<string?>? callBack)
    {
        // Null leaves the earlier callback in place, whereas Replace with null would remove it.
        if (callBack != null)
            Replace<UserResponse>(SdkEvent.Logout, answer => callBack(answer.err), false);
    }

    public void SetAccountChangeCallBack<TUser>(Action<TUser?, string?>? callBack) where TUser : BaseUserData => Keep(SdkEvent.AccountChange, callBack);

    public void DeleteAccount(SdkType sdkType, Action<DefaultResponse>? callBack)
    {
        Replace(SdkEvent.DeleteAccount, callBack, true);
        Call("deleteAccount", sdkType.ToString());
    }

    public void SwitchAccount(SdkType sdkType, string? info = null) => Call("switchAccount", sdkType.ToString(), info ?? "");

    public void BindPlatform<TUser>(SdkType sdkType, int type, Action<TUser?>? callBack) where TUser : BaseUserData
    {
        // Added, not replaced: if two bindings wait, the next answer is told to both and clears
        // both.
        if (callBack != null)
            AddResponse<UserResponse>(SdkEvent.BindPlatform, answer => callBack(UserOf<TUser>(answer)), true);
        Call("bindPlatform", sdkType.ToString(), type);
    }

    private static TUser? UserOf<TUser>(UserResponse answer) where TUser : BaseUserData => SdkFormat.Read<TUser>(answer.userData, "Login Error:");

    /// <summary>
    /// Registers a lasting callback that gets the account and the error together; a null callback
    /// changes nothing, so Login with null still answers to the earlier one.
    /// </summary>
    private void Keep<TUser>(string key, Action<TUser?, string?>? callBack) where TUser : BaseUserData
    {
        if (callBack != null)
            Replace<UserResponse>(key, answer => callBack(UserOf<TUser>(answer), answer.err), false);
    }
}
