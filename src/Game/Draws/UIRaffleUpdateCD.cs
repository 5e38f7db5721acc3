/*
 * Counts down to the end of one of the two raffles, chosen by the type of the button above it. It
 * listens to both raffles, as either button may carry it, and when the time is up it raises the
 * main red point event.
 */
namespace Tovik.Game;

/// <summary>On the button of a raffle: how long it still runs.</summary>
public sealed class UIRaffleUpdateCD : Component
{
    public UICountdown remainTimeText = null!;

    private static RaffleDataMgr Data => RaffleDataMgr.Instance;

    protected override void OnEnable()
    {
        Data.OnRaffleRefreshAction += Refresh;
        Data.OnNewRaffleRefreshAction += Refresh;
        Refresh();
    }

    protected override void OnDisable()
    {
        Data.OnRaffleRefreshAction -= Refresh;
        Data.OnNewRaffleRefreshAction -= Refresh;
    }

    private void Refresh() =>
        remainTimeText.Until(Node.Up<UIButtonStorageItem>()!.m_BtnType == PanelButtonType.Raffle ? Data.raRecord.Ends : Data.newRafRecord.endTime, EventManager.Instance.OnMainRedPointRefreshEvent.Raise);
}
