namespace Tovik.Core;

/// <summary>For a screen that can open under a finger which is steering: it takes no press before it has stood still.</summary>
public sealed class Settling : Component
{
    public Group buttons = null!;
    public float seconds = 0.6f;

    protected override void OnEnable()
    {
        buttons.touch = false;
        Delay.DelayInvoke(this, () => buttons.touch = true, seconds, false);
    }
}
