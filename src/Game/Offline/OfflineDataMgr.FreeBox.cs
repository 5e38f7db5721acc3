namespace Tovik.Game;

// The wait for the next free box.
public sealed partial class OfflineDataMgr
{
    /// <summary>The whole wait; below 0 when today's boxes are used up.</summary>
    public int curBoxMaxSeconds;

    /// <summary>When the box can be opened.</summary>
    public DateTime freeBoxReadyAt;

    public event Action? OnFreeBoxRefreshAction;

    public bool IsFreeBoxOver => curBoxMaxSeconds < 0;

    public bool IsFreeBoxReady => curBoxMaxSeconds > 0 && freeBoxReadyAt.IsPast();

    /// <summary>The seconds left.</summary>
    public float GetCurFreeBoxSeconds() => MathF.Max(0, (float)(freeBoxReadyAt - Moments.Now).TotalSeconds);

    public void LoadingFreeBoxData(int continueSeconds, int totalSeconds)
    {
        (freeBoxReadyAt, curBoxMaxSeconds) = (Moments.In(continueSeconds), totalSeconds);
        OnFreeBoxRefreshAction.Raise();
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
    }
}
