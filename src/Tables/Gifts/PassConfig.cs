/*
 * Finds pass rows by scanning, and adds up what a track gives over a span of levels or for a count
 * of boxes. The lower level is left out: above 2 and up to 4 means levels 3 and 4.
 */
namespace Tovik.Tables;

/// <summary>The levels of the passes.</summary>
public sealed class PassConfig : KeyedConfig<PassInfo>
{
    public PassInfo? GetInfo(int type, int lv, int activityId) =>
        Rows.FirstOrDefault(row => row.type == type && row.level == lv && row.activityId == activityId);

    /// <summary>
    /// Boxes takes the first row of this list, so an activity needs at least one box row.
    /// </summary>
    public List<PassInfo> GetInfoList(int type, int activityId) =>
        [.. Rows.Where(row => row.type == type && row.activityId == activityId)];

    /// <summary>The gifts of a track above one level and up to another, each item once.</summary>
    public List<AwardClassInfo> Awards(int activityId, int above, int upTo, bool isGold) => Sum(GetInfoList(PassInfo.Level, activityId)
        .Where(row => row.level > above && row.level <= upTo).SelectMany(row => isGold ? row.goldList : row.freeList));

    /// <summary>So many boxes.</summary>
    public List<AwardClassInfo> Boxes(int activityId, int count, bool isGold) =>
        Sum(Enumerable.Repeat(GetInfoList(PassInfo.Box, activityId)[0], count).SelectMany(row => isGold ? row.goldList : row.freeList));

    /// <summary>
    /// Adds the numbers of equal items: 5 and 3 of one item become a single 8. The entries are new,
    /// so the rows keep their own numbers.
    /// </summary>
    private static List<AwardClassInfo> Sum(IEnumerable<AwardClassInfo> awards) =>
        [.. awards.GroupBy(award => award.itemId).Select(same => new AwardClassInfo { itemId = same.Key, number = same.Sum(award => award.number) })];

    /// <summary>
    /// The appended 1 keeps Max from throwing when the type has no rows.
    /// </summary>
    public int GetMaxLevel(int type) => Rows.Where(row => row.type == type).Select(row => row.level).Append(1).Max();
}
