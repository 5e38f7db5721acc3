namespace Tovik.Tests.Game.Online;

/// <summary>A platform that notes its calls and answers what the test says. It takes the place of the current world's.</summary>
internal sealed class ScriptedPlatform : IPlatform
{
    public ScriptedPlatform() => Global<IPlatform>.Value = this;

    public List<string> Calls { get; } = [];

    public object? Call(string sdkClass, string method, params object[] arguments)
    {
        Calls.Add($"{method}({string.Join(" | ", arguments)})");
        return null;
    }

    public static void Answer(string msg, object data) => KorvexControl.sInstance.OnResponse(Wire.Write(new { msg, data = Wire.Write(data) }));

    public static void LogIn(string account, string reloadType) =>
        Answer(SdkEvent.Login, new { userData = Wire.Write(new { account, reloadType, pwd = "secret-pwd", token = "secret-token" }) });
}
