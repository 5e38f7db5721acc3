namespace Tovik.Core;

/// <summary>Keeps presses away from the screens below for a moment.</summary>
public sealed class MaskTip : Component
{
    private float timeOut = 2;

    protected override void OnEnable() => timeOut = Rand.Float(1.5f, 2);

    protected override void OnFrame()
    {
        if ((timeOut -= RealTime.Delta) <= 0)
            Node.On = false;
    }
}
