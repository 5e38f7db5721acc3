/*
 * Starts an account binding from one of three buttons and reports how it ended. A click goes
 * through OnBindPlatform, which puts up the waiting tip and hands SDKControl two callbacks.
 * ReLogIn hears the reload type of a good answer, and Tell hears false when the login failed. Both
 * are static and keep no state here.
 */
namespace Tovik.Game;

/// <summary>Ties the account to a platform, or changes to the account that is tied to it.</summary>
public sealed class BindTip : Component
{
    private const int WaitingSeconds = 5;
    private const int BoundText = 9010093;
    private const int FailedText = 9010094;

    public void Btn_OnBindByFaceBookClick() => OnBindPlatform(BindPlatform.FaceBook);

    public void Btn_OnBindGoogleClick() => OnBindPlatform(BindPlatform.Google);

    public void Btn_OnBindAppleClick() => OnBindPlatform(BindPlatform.Apple);

    private static void OnBindPlatform(BindPlatform platform)
    {
        Debugger.Log($"绑定账号....{platform}");
        WaitingTip.ShowFor(WaitingSeconds);
        SDKControl.Instance.BindPlatformClick(platform, ReLogIn, Tell);
    }

    private static void ReLogIn(string reloadType)
    {
        // Bound is reported and then leaves at the next check; only Changed goes on to load the
        // game again.
        if (reloadType == ZelUserData.Bound)
            Tell(true);
        if (reloadType != ZelUserData.Changed)
            return;
        Debugger.Log("重登....");
        WaitingTip.Close();
        World.Current.Load("Loading");
    }

    private static void Tell(bool isBound)
    {
        WaitingTip.Close();
        if (isBound)
            UIDynamicEffectMgr.Instance?.ShowCommonTipsEffect(null, LanguageMgr.GetMessageByTextId(BoundText));
        else
            UIDynamicEffectMgr.Instance?.ShowCommonTipsEffect_Other(null, LanguageMgr.GetMessageByTextId(FailedText));
    }
}
