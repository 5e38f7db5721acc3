/*
 * Reports events and levels to the platform without waiting for an answer.
 */
namespace Tovik.Game;

/// <summary>The platform's own statistics.</summary>
public sealed class StaticsSdk() : BaseSdk("com.qim.sdk.SDKStatics")
{
    public void Trigger(string eventName, params ReadOnlySpan<Property> eventArg) =>
        Call("trigger", eventName, eventArg.IsEmpty ? "" : Property.Map(eventArg).ToJsonString());

    /// <summary>
    /// The status travels as its number: Fail is sent as 2.
    /// </summary>
    public void Level(string levelName, LevelStatus levelStatus) => Call("level", levelName, (int)levelStatus);
}
