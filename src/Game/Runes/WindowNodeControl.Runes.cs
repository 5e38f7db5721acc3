namespace Tovik.Game;

public sealed partial class WindowNodeControl
{
    private Request? runeLoad;

    /// <summary>Fetches the runes, unless they are on their way.</summary>
    public void LoadRunes()
    {
        if (runeLoad is { Ended: false })
            return;
        runeLoad = ServerSystem.GetRuneData().Load(reply =>
        {
            RuneDataMgr.Instance.LoadingData(reply);
            RuneDataMgr.Instance.OnRefreshRuneAction.Raise();
        });
    }
}
