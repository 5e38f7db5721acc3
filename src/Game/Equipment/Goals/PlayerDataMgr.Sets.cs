/*
 * Keeps the state of each collection goal by its index; the server's list replaces all records,
 * and a claim then only changes the state of one.
 */
namespace Tovik.Game;

// The rewards for collected sets of equipment.
public sealed partial class PlayerDataMgr
{
    private readonly OrderedDictionary<int, CollectionRecord> collDic = [];

    public bool HasCollectionReward => collDic.Values.Any(record => record.statue == AwardStatue.Claimable);

    public void LoadingCollectionData(List<GoalEntry> goals)
    {
        collDic.Clear();
        foreach (var goal in goals)
            collDic[goal.index] = new() { index = goal.index, statue = goal.statue, usedList = goal.usedList };
    }

    /// <summary>
    /// An unknown index gets a new record that is stored too, so don't call this while looping over
    /// collDic.
    /// </summary>
    public CollectionRecord GetCollectionRecord(int index) =>
        collDic.TryGetValue(index, out var record) ? record : collDic[index] = new() { index = index };

    public void RewardCollectionRecord(int index) => collDic.GetValueOrDefault(index)?.statue = AwardStatue.Claimed;
}
