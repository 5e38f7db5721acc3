namespace Tovik.Core;

/// <summary>A short effect on a screen: its children play their clips once whenever it is switched on, and then it goes off.</summary>
public sealed class Flourish : Component
{
    public float seconds = 0.7f;

    public void Play()
    {
        Node.On = false;
        Node.On = true;
    }

    protected override void OnEnable() => Delay.DelayInvoke(this, () => Node.On = false, seconds, false);

    protected override void OnDisable() => Node.On = false;
}
