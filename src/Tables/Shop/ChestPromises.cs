namespace Tovik.Tables;

/// <summary>What the chests guarantee. Each promise has a counter of its own, and one piece may keep several.</summary>
public static class ChestPromises
{
    /// <summary>The openings within which each promise is kept.</summary>
    public static readonly IReadOnlyList<int> Within = [10, 50, 100];

    public static ChestPromise Of(int boxId, int which) => (boxId, which) switch
    {
        (BoxInfo.Silver, 0) => ChestPromise.Blue,
        (_, 0) => ChestPromise.Purple,
        (BoxInfo.S or BoxInfo.Fair or BoxInfo.SecondFair, 1) => ChestPromise.Super,
        (BoxInfo.Fair or BoxInfo.SecondFair, 2) => ChestPromise.Featured,
        _ => ChestPromise.None,
    };

    /// <summary>The pieces of a chest that keep a promise.</summary>
    public static IEnumerable<PropItem> Keeping(this ConfigTables tables, BoxInfo box, ChestPromise promise)
    {
        var pieces = tables._probabilityConfig[box.probabilityId].content.itemList;
        return promise switch
        {
            ChestPromise.Blue => pieces.Where(piece => tables._itemConfig[piece.itemId].quality >= Enums.PropQuality.Blue),
            ChestPromise.Purple => pieces.Where(piece => tables._itemConfig[piece.itemId].quality >= Enums.PropQuality.Purple),
            ChestPromise.Super => pieces.Where(IsSuper),
            ChestPromise.Featured => pieces.Where(IsSuper).GroupBy(piece => piece.weight).MaxBy(same => same.Key) ?? Enumerable.Empty<PropItem>(),
            _ => pieces,
        };

        bool IsSuper(PropItem piece) => tables._equipmentConfig.GetInfo(piece.itemId) is { isSuperEquipment: true };
    }
}
