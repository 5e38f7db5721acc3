/*
 * Hands the parts of a message to the platform one call at a time and then asks it to share them.
 * Nothing is kept on this side, so the parts have to be set before Share is called.
 */
namespace Tovik.Game;

/// <summary>A message to share. The platform puts it together piece by piece.</summary>
public sealed class ShareSdk() : BaseSdk("com.qim.sdk.SDKShare")
{
    public void Clear() => Call("clear");

    public void AddEmailRecipient(string email) => Call("addEmailRecipient", email);

    public void AddFile(string filePath, string mime) => Call("addFile", filePath, mime);

    public void AddTarget(string packageName, string className) => Call("addTarget", packageName, className);

    public void SetSubject(string subject) => Call("setSubject", subject);

    public void SetUrl(string url) => Call("setUrl", url);

    public void SetText(string text) => Call("setText", text);

    public void SetTitle(string title) => Call("setTitle", title);

    public void Share(Action<ShareResponse>? callBack)
    {
        // Waits before the call goes out; a null callback just removes the previous one.
        Replace(SdkEvent.Share, callBack, true);
        Call("share");
    }
}
