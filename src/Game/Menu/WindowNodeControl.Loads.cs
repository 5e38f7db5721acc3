namespace Tovik.Game;

public sealed partial class WindowNodeControl
{
    /// <summary>Sets the stamina to what the server has, and has the markers looked at again.</summary>
    public Request RefreshState(IEnumerable<int> modules) => ServerSystem.RedPointCheck(modules).Load(state =>
    {
        PowMgr.Instance.CheckServerPowerInfo(state.strength, state.strengthSeconds, state.maxStrength);
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
    });

    /// <summary>Also after a new login: the account may have been played elsewhere meanwhile.</summary>
    internal void LoadLists()
    {
        Loads.Instance.FetchAll(LoadTime.Start);
        RefreshState([1, 2, 3, 4, 5, 6, 7]);
    }

    internal void LoadForMenu()
    {
        Loads.Instance.FetchAll(LoadTime.Menu);
        RefreshState([1, 2, 3, 4, 5, 6, 7, 8, 9]);
    }
}
