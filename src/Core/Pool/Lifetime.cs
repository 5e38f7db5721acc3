namespace Tovik.Core;

/// <summary>Destroys its object after so many seconds of game time.</summary>
public sealed class Lifetime : Component
{
    public float lifetime;

    protected override void OnStart() => Delay.DelayInvoke(this, Node.Destroy, lifetime, true);
}
