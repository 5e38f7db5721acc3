namespace Tovik.Game;

public sealed partial class WindowNodeControl
{
    /// <summary>The last look at it got no answer.</summary>
    private bool isStateLost;

    /// <summary>The report of a run's start got no answer.</summary>
    private bool isStartLost;

    /// <summary>Sets the stamina to what the server has, and has the markers looked at again.</summary>
    public Request RefreshState(IEnumerable<int> modules) => ServerSystem.RedPointCheck(modules).Load(state =>
    {
        isStateLost = false;
        PowMgr.Instance.CheckServerPowerInfo(state.strength, state.strengthSeconds, state.maxStrength);
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
    }).Else(outcome => isStateLost = outcome.Refusal == null);

    /// <summary>The line is back: asks once more for whatever got no answer.</summary>
    private void LoadLost()
    {
        Loads.Instance.FetchLost();
        NoviceGuideDataMgr.Instance.SendLost();
        // That took stamina here, and what was bought in the run has cost something. Only the server knows what it has charged.
        if (isStartLost)
            Requests.Instance.Renew();
        else if (isStateLost)
            RefreshState([1]);
        isStartLost = false;
    }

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
