namespace Tovik.Game;

/// <summary>What came out of a chest.</summary>
/// <param name="num">Openings that were paid for, 1 or 10.</param>
/// <param name="propList">One for each opening, in the order in which they came.</param>
public sealed record OpenChestInfo(int boxId, int num, List<PropItem> propList);
