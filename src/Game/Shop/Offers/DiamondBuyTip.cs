namespace Tovik.Game;

/// <summary>The packs of diamonds, opened where somebody ran short of them. He buys, closes it, and goes on with what he was doing.</summary>
public sealed class DiamondBuyTip : UIScreen<string>
{
    public List<UIShopDiamondItem> dimaondsList = [];

    /// <param name="place">Where that was, for the analytics.</param>
    protected override void SetParams(string place)
    {
        var window = $"Fast_{place}";
        foreach (var pack in dimaondsList)
            pack.windShowType = window;
        TAStatisticsControl.Instance.DoStatistics_WindowShow($"Diamond{window}");
        Loads.Instance.Fetch(Op.DiamondDataList);
    }
}
