namespace Tovik.Game;

/// <summary>The time that the welcome packs are still sold, on their button in the menu.</summary>
public sealed class UINewDaysGiftCDTime : Component
{
    public Node timeGo = null!;
    public UICountdown timeText = null!;

    protected override void OnEnable()
    {
        Markers.Instance.Refreshed += Refresh;
        Refresh();
    }

    protected override void OnDisable() => Markers.Instance.Refreshed -= Refresh;

    private void Refresh()
    {
        timeGo.On = ShopDataMgr.NewRoleGiftEnd > World.Current.Clock.Utc();
        if (timeGo.On)
            timeText.Until(ShopDataMgr.NewRoleGiftEnd, End);
    }

    /// <summary>Without days that are still to come, the button goes as well.</summary>
    private void End()
    {
        timeGo.On = false;
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
    }
}
