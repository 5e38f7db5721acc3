namespace Tovik.Game;

/// <summary>What the boxes of a run have brought together.</summary>
public static class UISeasonReward
{
    /// <summary>Each item once, in the order in which it came first.</summary>
    public static IEnumerable<PropItem> Merged(IEnumerable<PropItem> items) =>
        items.GroupBy(item => item.itemId, (id, same) => new PropItem { itemId = id, number = same.Sum(item => item.number) });
}
