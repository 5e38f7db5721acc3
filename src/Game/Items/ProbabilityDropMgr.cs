namespace Tovik.Game;

/// <summary>The one way in which an item reaches the player, and the weighted rolls behind drops and boxes.</summary>
public sealed partial class ProbabilityDropMgr
{
    /// <summary>Tables in which boxes lead back to themselves must not hang the game.</summary>
    private const int MostPasses = 10;

    public static ProbabilityDropMgr Instance => Global.Of<ProbabilityDropMgr>();

    private static ConfigAssetsMgr Tables => ConfigAssetsMgr.Instance;

    /// <summary>One roll of a row; null when the row is missing or empty.</summary>
    public PropItem? GetPropItem(int probability)
    {
        if (Tables._probabilityConfig.GetInfo(probability) is { } row)
            return row.content.PrintPropItem(Rand.Float);
        Debugger.LogError($"There is no probability row {probability}");
        return null;
    }

    /// <summary>One roll of a row, with every box in it opened.</summary>
    public List<PropItem> GetPropItemByProbabilityId(int probability) =>
        Tables._probabilityConfig.GetInfo(probability)?.content.PrintPropItem(Rand.Float) is { } item ? EmployPropItem([item]) : [];

    public List<PropItem> EmployPropItem(List<PropItem> propItems)
    {
        for (var pass = 0; pass < MostPasses; pass++)
        {
            var opened = false;
            var result = new List<PropItem>();
            foreach (var item in propItems)
            {
                if (Tables._itemConfig.GetInfo(item.itemId)?.useType != Enums.UseType.Employ)
                {
                    result.Add(new() { itemId = item.itemId, weight = item.weight, number = item.number });
                    continue;
                }
                if (GetPropItem(item.itemId) is not { itemId: not 0 } inside)
                    continue;
                result.Add(inside);
                opened = true;
            }
            if (!opened)
                return result;
            propItems = result;
        }
        Debugger.LogError($"Box {propItems[0].itemId} never ends");
        return [];
    }
}
