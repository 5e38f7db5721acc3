namespace Tovik.Tables.Rewards;

/// <summary>What a box or a drop may hold, each item with its weight.</summary>
public sealed class PropItemContent
{
    public List<PropItem> itemList = [];

    public static PropItemContent Parse(List<string> groups) => new() { itemList = IGroup<PropItem>.ParseAll(groups) };
}
