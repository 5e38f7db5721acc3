namespace Tovik.Game;

/// <summary>A draw whose odds are shown.</summary>
/// <param name="pool">All that it can bring.</param>
/// <param name="showStrList">The rate of each quality, from the lowest up; "0" hides one.</param>
/// <param name="regularList">What it brings for sure.</param>
public sealed record ProbalityShowMes(List<PropItem> pool, List<string> showStrList, List<PropItem> regularList)
{
    /// <param name="probalityId">The row that holds all it can bring.</param>
    public ProbalityShowMes(int probalityId, List<string> showStrList, List<PropItem> regularList)
        : this(ConfigAssetsMgr.Instance._probabilityConfig[probalityId].content.itemList, showStrList, regularList)
    {
    }
}
