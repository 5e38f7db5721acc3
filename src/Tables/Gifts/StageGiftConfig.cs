/*
 * Answers by chapterLimit, the key of its rows, whether a stage has a gift.
 */
namespace Tovik.Tables;

/// <summary>The gifts for passed stages.</summary>
public sealed class StageGiftConfig : KeyedConfig<StageGiftInfo>
{
    /// <summary>
    /// Gives 1 for an empty table, where Max alone would throw.
    /// </summary>
    public int GetMaxGiftChapterId() => Keys.Append(1).Max();

    public bool IsCkeckGift(int chapterId) => GetInfo(chapterId) != null;
}
