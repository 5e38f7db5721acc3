namespace Tovik.Tables;

/// <summary>The boxes of a season run. The last one marks its full length.</summary>
public sealed class SeasonBoxConfig : KeyedConfig<SeasonBoxInfo>
{
    public override SeasonBoxInfo? GetInfo(int sId) => Nearest(sId, lists.Count);

    public int GetInfoListCount() => lists.Count;
}
