namespace Tovik.Tables;

/// <summary>The stories told in the runs.</summary>
public sealed class StoryConfig : KeyedConfig<StoryInfo>
{
    public List<StoryInfo> GetInfoList(int level) => [.. Rows.Where(row => row.chapterId == level)];
}
