namespace Tovik.Tables;

/// <summary>The rewards for the places within the ranks.</summary>
public sealed class SeasonRoundRewardConfig : KeyedConfig<SeasonRoundRewardInfo>
{
    public override SeasonRoundRewardInfo? GetInfo(int sId) => Nearest(sId, lists.Count);

    public int GetInfoListCount() => lists.Count;

    public List<SeasonRoundRewardInfo> GetInfoList(int danLv) => [.. Rows.Where(row => row.danLv == danLv)];

    /// <summary>What a place in a league brings; null below the last one.</summary>
    public SeasonRoundRewardInfo? Of(int danLv, int place) => Rows.FirstOrDefault(row => row.danLv == danLv && row.Holds(place));
}
