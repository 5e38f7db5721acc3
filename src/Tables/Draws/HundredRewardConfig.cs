namespace Tovik.Tables;

/// <summary>The rewards that come with the hundred draws.</summary>
public sealed class HundredRewardConfig : KeyedConfig<HundredRewardInfo>
{
    public override HundredRewardInfo? GetInfo(int sId) => Nearest(sId, lists.Count);

    public List<HundredRewardInfo> GetInfoList(int awardType) => [.. Rows.Where(row => row.awardType == awardType)];

    public int GetInfoListCount() => lists.Count;
}
