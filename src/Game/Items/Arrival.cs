namespace Tovik.Game;

/// <summary>When a counter may count what was won: once it can be seen, and the first icon has reached it.</summary>
internal static class Arrival
{
    /// <param name="inSight">Called as soon as it can be seen.</param>
    public static IEnumerator<Wait> At(Node counter, Action? inSight = null)
    {
        // The grant comes first, and opens the tip or lets the icons fly in the same breath.
        yield return Wait.Frame;
        while (!IsSeen(counter))
            yield return Wait.Frame;
        inSight?.Invoke();
        if (UIDynamicEffectMgr.Instance is { } overlay)
            for (var landed = overlay.Landed; overlay.AreIconsFlying && overlay.Landed == landed;)
                yield return Wait.Frame;
    }

    private static bool IsSeen(Node counter) =>
        RunGate.Instance is not { IsBusy: true } && UIMgr.Instance?.IsShowByTip(UITipId.Award) != true &&
        counter.Up<WalletBar>() is not { IsSeen: false } && counter.Find<RewardCounter>() is not { IsSeen: false };
}
