/*
 * Keeps the records of the collections by index: each is created when first asked for, and loading
 * empties the lot.
 */
namespace Tovik.Game;

// The rewards for collected sets of equipment.
public sealed partial class PlayerDataMgr
{
    private readonly OrderedDictionary<int, CollectionRecord> collDic = [];

    public void LoadingCollectionData() => collDic.Clear();

    public CollectionRecord GetCollectionRecord(int index) =>
        collDic.TryGetValue(index, out var record) ? record : collDic[index] = new() { index = index };

    /// <summary>
    /// An index without a record is ignored.
    /// </summary>
    public void RewardCollectionRecord(int index) => collDic.GetValueOrDefault(index)?.statue = AwardStatue.Claimed;
}
