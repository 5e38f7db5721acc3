namespace Tovik.Game;

/// <summary>Ends of waits by the device's clock, which also runs while the machine sleeps. They are in universal time, which summer time doesn't move.</summary>
public static class Moments
{
    public static DateTime Now => World.Current.Clock.Utc();

    /// <summary>The end of a wait of which the server has just told.</summary>
    public static DateTime In(int seconds) => Now.AddSeconds(seconds);

    public static bool IsPast(this DateTime end) => end <= Now;
}
