/*
 * Sends the marketing events, with one method for each fixed name and its single property. They go
 * through CustomTrigger, which also takes names and properties of the caller's choice.
 */
namespace Tovik.Game;

/// <summary>The marketing events. They go to the platform, whatever the switch of the analytics says.</summary>
public sealed class FireBaseTrigger
{
    public static FireBaseTrigger Instance => Global.Of<FireBaseTrigger>();

    internal static long UnixNow => Unix(TAStatisticsControl.Now);

    /// <summary>
    /// ToUniversalTime leaves a UTC time as it is and takes one of unspecified kind as local. The
    /// cast cuts off part seconds.
    /// </summary>
    internal static long Unix(DateTime local) => (long)(local.ToUniversalTime() - DateTime.UnixEpoch).TotalSeconds;

    public void CustomTrigger(string eventName, params ReadOnlySpan<Property> eventArg) => KorvexControl.Trigger(eventName, eventArg);

    public void Trigger_FirstOpen() => CustomTrigger("firebase_first_open", ("time", UnixNow));

    public void Trigger_LogIn() => CustomTrigger("firebase_login", ("time", UnixNow));

    public void Trigger_Success3() => CustomTrigger("firebase_success1_3", ("Level", "3"));

    public void Trigger_Pay(string price) => CustomTrigger("firebase_in_app_purchase", ("amount", price));

    public void Trigger_Guide(string text) => CustomTrigger("firebase_guide_completed", ("guide", text));

    public void Trigger_AdClick(string text) => CustomTrigger("firebase_advertisment_end", ("ad", text));
}
