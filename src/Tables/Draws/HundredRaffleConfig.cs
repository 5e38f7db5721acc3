namespace Tovik.Tables;

/// <summary>The prizes of the hundred draws, in groups that open one after the other.</summary>
public sealed class HundredRaffleConfig : KeyedConfig<HundredRaffleInfo>
{
    public override HundredRaffleInfo? GetInfo(int sId) => Nearest(sId, lists.Count);

    public List<HundredRaffleInfo> GetInfoList(int unlockedNum) => [.. Rows.Where(row => row.unlocked == unlockedNum)];

    public int GetInfoListCount() => lists.Count;

    /// <summary>The numbers of draws that open a group, the last one first.</summary>
    public List<int> GetAllUnlockedList() => [.. lists.AsEnumerable().Reverse().Select(row => row.unlocked).Distinct()];
}
