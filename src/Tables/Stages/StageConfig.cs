namespace Tovik.Tables;

/// <summary>The stages of one mode.</summary>
public sealed class StageConfig : KeyedConfig<StageInfo>
{
    private OrderedDictionary<int, List<StageInfo>> chapters = [];

    public override StageInfo? GetInfo(int sId) => Nearest(sId, KeyCount);

    /// <summary>The stage at a place within its chapter, counted from 1.</summary>
    public StageInfo? GetInfo(int chapterId, int unitId)
    {
        var stages = GetInfoList(chapterId);
        return stages.Count == 0 ? null : stages[Math.Clamp(unitId, 1, stages.Count) - 1];
    }

    /// <summary>The stages of a chapter in their order; a chapter before or after all others means the nearest one.</summary>
    public List<StageInfo> GetInfoList(int chapterId)
    {
        var last = MaxChapterNum();
        return chapters.TryGetValue(chapterId < 1 ? 1 : Math.Min(chapterId, last), out var stages) ? stages : [];
    }

    public int MaxChapterNum()
    {
        EnsureDict();
        return chapters.Count;
    }

    public int MaxStageNum() => KeyCount;

    /// <summary>A player has passed the stages below his highest. Nobody gets above the last one: its record carries a mark.</summary>
    public static bool IsPassed(int stageId, int highestStage, bool isMarked) => stageId >= 1 && (stageId < highestStage || isMarked);

    /// <summary>Books a won run. Only the first one of the highest stage changes anything, and says so: it opens the next stage, or marks the last.</summary>
    public bool Pass(int stageId, ref int highestStage, ref bool isMarked)
    {
        if (stageId != highestStage || isMarked)
            return false;
        if (highestStage < MaxStageNum())
            highestStage++;
        else
            isMarked = true;
        return true;
    }

    public override void initDict()
    {
        base.initDict();
        chapters = [];
        foreach (var chapter in lists.GroupBy(row => row.chapterId))
            chapters[chapter.Key] = [.. chapter.OrderBy(row => row.unitId)];
    }
}
