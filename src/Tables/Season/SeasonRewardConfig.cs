namespace Tovik.Tables;

/// <summary>The ranks of the season.</summary>
public sealed class SeasonRewardConfig : KeyedConfig<SeasonRewardInfo>
{
    /// <summary>So many of each rank rise to the next one at the end of the season.</summary>
    public const int Rising = 10;

    public override SeasonRewardInfo? GetInfo(int sId) => Nearest(sId, lists.Count);

    public int GetInfoListCount() => lists.Count;

    public bool CanRise(int danLv) => danLv < KeyCount;
}
