namespace Tovik.Runtime.Time;

/// <summary>Time as the player feels it, whatever the scale.</summary>
public static class RealTime
{
    public static double Now => World.Current.Clock.RealNow;
    public static float Delta => World.Current.Clock.RealDelta;
}
