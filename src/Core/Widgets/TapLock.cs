namespace Tovik.Core;

/// <summary>For a tip that any tap closes: in its first moments none does, so that nobody taps it away unseen.</summary>
public sealed class TapLock(float seconds = 0.3f)
{
    private double until;

    public bool Holds => World.Current.Clock.RealNow < until;

    public void Begin() => until = World.Current.Clock.RealNow + seconds;

    public void End() => until = 0;
}
