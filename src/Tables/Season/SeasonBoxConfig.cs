namespace Tovik.Tables;

/// <summary>The boxes of a season run. The last one marks its full length.</summary>
public sealed class SeasonBoxConfig : KeyedConfig<SeasonBoxInfo>
{
    public override SeasonBoxInfo? GetInfo(int sId) => Nearest(sId, lists.Count);

    public int GetInfoListCount() => lists.Count;

    /// <summary>The boxes of whoever has lasted so long.</summary>
    public List<SeasonBoxInfo> Earned(int seconds) => [.. Rows.Where(box => box.time <= seconds)];

    /// <summary>He has reached the last one.</summary>
    public bool IsPassedAt(int seconds) => lists.Count > 0 && Earned(seconds).Count == KeyCount;
}
