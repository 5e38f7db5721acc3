/*
 * Gathers the boxes of a stage by chapterId, in row order; a stage without boxes gives an empty
 * list.
 */
namespace Tovik.Tables;

/// <summary>The boxes of the stages.</summary>
public sealed class StageRewardConfig : KeyedConfig<StageRewardInfo>
{
    public List<StageRewardInfo> GetInfoList(int level) => [.. Rows.Where(row => row.chapterId == level)];

    public int GetMaxNumber() => KeyCount;
}
