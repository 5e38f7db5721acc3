namespace Tovik.Core;

/// <summary>For what can open under a hasty finger: it takes no press before it has stood for a moment, nor for a second more while presses keep coming.</summary>
public sealed class Settling : Component
{
    private const float Glance = 0.35f;
    private const float Longest = 1;

    public float seconds = 0.6f;

    private double until;
    private double latest;

    public void Begin(float seconds)
    {
        (until, latest) = (RealTime.Now + seconds, RealTime.Now + seconds + Longest);
        Area.Of(Node).Deaf = true;
    }

    protected override void OnEnable() => Begin(seconds);

    protected override void OnFrame()
    {
        if (!Area.Of(Node).Deaf)
            return;
        if (World.Current.Pointer.Pressed || World.Current.Input.Command != default)
            until = Math.Clamp(RealTime.Now + Glance, until, latest);
        Area.Of(Node).Deaf = RealTime.Now < until;
    }
}
