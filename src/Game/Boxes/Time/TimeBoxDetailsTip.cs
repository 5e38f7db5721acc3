namespace Tovik.Game;

/// <summary>What a time box may hold.</summary>
public sealed class TimeBoxDetailsTip : UIScreen<int>
{
    public TimeBoxOdds odds = null!;

    protected override void SetParams(int boxId) => odds.Show(ConfigAssetsMgr.Instance._petBoxConfig[boxId]);
}
