namespace Tovik.Game;

/// <summary>Ends of waits by the device's clock, which also runs while the machine sleeps.</summary>
public static class Moments
{
    /// <summary>The end of a wait of which the server has just told.</summary>
    public static DateTime In(int seconds) => TAStatisticsControl.Now.AddSeconds(seconds);

    public static bool IsPast(this DateTime end) => end <= TAStatisticsControl.Now;
}
