namespace Tovik.Core;

/// <summary>Counters for diamonds and gold to fly to, wherever the screen's own can't be seen.</summary>
public sealed class WalletBar : Component
{
    private const float Stay = 2.55f;
    private const float FadeIn = 0.15f;
    private const float FadeOut = 0.4f;

    public void Appear()
    {
        StopRoutines();
        Run(Show(Get<Group>()!));
    }

    // Asked in every frame: the dialog that covers the screen's counters is often just closing.
    private static IEnumerator<Wait> Show(Group group)
    {
        for (var left = Stay; left > 0 || group.alpha > 0; left -= RealTime.Delta)
        {
            yield return Wait.Frame;
            var isNeeded = left > 0 && UIDynamicEffectMgr.Instance.CounterOf((int)Enums.CurrencyType.Gold) is not { IsSeen: true };
            group.alpha = Math.Clamp(group.alpha + RealTime.Delta / (isNeeded ? FadeIn : -FadeOut), 0, 1);
        }
    }
}
