/*
 * Finds the stars of a box stage by going through the rows at each call.
 */
namespace Tovik.Tables;

/// <summary>The stars of the box stages.</summary>
public sealed class BoxStageRewardConfig : KeyedConfig<BoxStageRewardInfo>
{
    public List<BoxStageRewardInfo> GetInfoList(int level) =>
        [.. Rows.Where(row => row.chapterId == level).OrderBy(row => row.indexId)];

    public int GetMaxNumber() => KeyCount;

    /// <summary>
    /// The appended 1 keeps Max from throwing on an empty table.
    /// </summary>
    public int GetMaxChapter() => Rows.Select(row => row.chapterId).Append(1).Max();
}
