namespace Tovik.Core;

/// <summary>The counters that rewards fly to. They are seen while something arrives, whatever screen is open below.</summary>
public sealed class WalletBar : Component
{
    private const float Stay = 2.4f;

    private Tween look;

    public void Appear()
    {
        look.Stop();
        look = Node.Motion().Real().FadeTo(1, 0.15f).Wait(Stay).FadeTo(0, 0.4f);
    }
}
