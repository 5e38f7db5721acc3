namespace Tovik.Game;

/// <summary>The event of the surprise boxes.</summary>
public sealed class SurpriseBoxDataMgr
{
    /// <summary>Unix milliseconds as text; empty while there is none.</summary>
    public string boxActivityStart = "";
    public string boxActivityEnd = "";

    public static SurpriseBoxDataMgr Instance => Mirror.Of<SurpriseBoxDataMgr>();

    public SurpriseBoxState? OpenReward { get; private set; }

    public void LoadingStageData(string start, string end, SurpriseBoxState openReward) => (boxActivityStart, boxActivityEnd, OpenReward) = (start, end, openReward);
}
