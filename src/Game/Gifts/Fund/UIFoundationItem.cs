namespace Tovik.Game;

/// <summary>A rung of the fund's ladder: a role level with its three rewards.</summary>
public sealed class UIFoundationItem : Component
{
    public Text levelText = null!;
    public UIFoundationAwardItem freeAward = null!;
    public UIFoundationAwardItem silverAward = null!;
    public UIFoundationAwardItem goldAward = null!;

    /// <summary>What shines once the level is reached: the way up to it, its rung and its knot.</summary>
    public Node fillGo_Up = null!;
    public Node rungGo = null!;
    public Node knotGo = null!;

    public int Index { get; private set; }

    public IEnumerable<UIFoundationAwardItem> Rewards => [freeAward, silverAward, goldAward];

    public void InitData(UIFoundationPanel panel, int index)
    {
        Index = index;
        var row = ConfigAssetsMgr.Instance._foundationConfig[index];
        levelText.Write(row.roleLv);
        fillGo_Up.On = rungGo.On = knotGo.On = ShopDataMgr.Instance.CheckFoundationItemActive(index);
        foreach (var (at, reward) in Rewards.Index())
            reward.InitData(panel, row, at + 1);
    }

    public void RefreshState()
    {
        foreach (var reward in Rewards)
            reward.Refresh();
    }
}
