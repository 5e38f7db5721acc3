namespace Tovik.Game;

public sealed partial class WindowNodeControl
{
    /// <summary>Sets the stamina to what the server has, and has the markers looked at again.</summary>
    public Request RefreshState(IEnumerable<int> modules) => ServerSystem.RedPointCheck(modules).Load(state =>
    {
        PowMgr.Instance.CheckServerPowerInfo(state.strength, state.strengthSeconds, state.maxStrength);
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
    });

    /// <summary>After a new login and on a new day: whatever the open screens show may have changed.</summary>
    internal void LoadAgain()
    {
        Loads.Instance.FetchAll(LoadTime.Start);
        EquiipmentData();
        LoadForMenu();
    }

    internal void LoadForMenu()
    {
        Loads.Instance.FetchAll(LoadTime.Menu);
        RefreshState([1, 2, 3, 4, 5, 6, 7, 8, 9]);
    }
}
