namespace Tovik.Tables;

/// <summary>What a box or a drop may hold, each item with its weight.</summary>
public sealed class PropItemContent
{
    public List<PropItem> itemList = [];

    /// <summary>One weighted roll with a fraction between two bounds; item 0 when nothing was hit, null when there is nothing.</summary>
    public PropItem? PrintPropItem(Func<float, float, float> random) =>
        Draw(random) is { } item ? new() { itemId = item.itemId, weight = item.weight, number = item.number } : null;

    /// <summary>The same roll without a copy, for whoever only looks at what came out.</summary>
    public PropItem? Draw(Func<float, float, float> random)
    {
        if (itemList.Count == 0)
            return null;
        var total = 0f;
        foreach (var item in itemList)
            total += item.weight;
        var left = random(0, total);
        foreach (var item in itemList)
        {
            if (left < item.weight)
                return item;
            left -= item.weight;
        }
        return new();
    }

    public static PropItemContent Parse(List<string> groups) => new() { itemList = IGroup<PropItem>.ParseAll(groups) };
}
