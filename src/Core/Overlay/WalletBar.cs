namespace Tovik.Core;

/// <summary>Counters for diamonds and gold to fly to, wherever the screen's own can't be seen.</summary>
public sealed class WalletBar : Component
{
    /// <summary>So many seconds after the last icon has landed all is counted and read.</summary>
    private const float Stay = 1.1f;

    private const float FadeIn = 0.15f;
    private const float FadeOut = 0.4f;

    public bool IsSeen => Get<Group>()!.alpha > 0;

    public void Appear()
    {
        StopRoutines();
        Run(Show(Get<Group>()!));
    }

    // Asked in every frame: the dialog that covers the screen's counters is often just closing.
    private static IEnumerator<Wait> Show(Group group)
    {
        for (var left = Stay; left > 0 || group.alpha > 0;)
        {
            yield return Wait.Frame;
            var isPaying = UIDynamicEffectMgr.Instance.AreIconsFlying;
            left -= isPaying ? 0 : RealTime.Delta;
            var isNeeded = (isPaying || left > 0 && group.alpha > 0) && UIDynamicEffectMgr.Instance.CounterOf((int)Enums.CurrencyType.Gold) is not { IsSeen: true };
            group.alpha = Math.Clamp(group.alpha + RealTime.Delta / (isNeeded ? FadeIn : -FadeOut), 0, 1);
        }
    }
}
