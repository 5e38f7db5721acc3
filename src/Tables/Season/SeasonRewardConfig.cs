namespace Tovik.Tables;

/// <summary>The ranks of the season.</summary>
public sealed class SeasonRewardConfig : KeyedConfig<SeasonRewardInfo>
{
    public override SeasonRewardInfo? GetInfo(int sId) => Nearest(sId, lists.Count);

    public int GetInfoListCount() => lists.Count;
}
