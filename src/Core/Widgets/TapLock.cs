namespace Tovik.Core;

/// <summary>For what any tap closes, or a single one pays: in its first moments none does, so that it is seen before.</summary>
public sealed class TapLock(float seconds = 0.3f)
{
    private double until;

    public bool Holds => World.Current.Clock.RealNow < until;

    public void Begin() => until = World.Current.Clock.RealNow + seconds;

    public void End() => until = 0;
}
