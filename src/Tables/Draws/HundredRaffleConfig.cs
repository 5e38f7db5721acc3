namespace Tovik.Tables;

/// <summary>The prizes of the hundred draws, in groups that open one after the other.</summary>
public sealed class HundredRaffleConfig : KeyedConfig<HundredRaffleInfo>
{
    public override HundredRaffleInfo? GetInfo(int sId) => Nearest(sId, lists.Count);

    public List<HundredRaffleInfo> GetInfoList(int unlockedNum) => [.. Rows.Where(row => row.unlocked == unlockedNum)];

    /// <summary>What can come after so many draws.</summary>
    /// <param name="taken">How often each prize came that runs out.</param>
    public List<HundredRaffleInfo> Next(int draws, IReadOnlyDictionary<int, int> taken) =>
        [.. Rows.Where(row => row.unlocked <= draws && (row.rNumber == 0 || taken.GetValueOrDefault(row.index) < row.rNumber))];

    public int GetInfoListCount() => lists.Count;

    /// <summary>The numbers of draws that open a group, the last one first.</summary>
    public List<int> GetAllUnlockedList() => [.. lists.AsEnumerable().Reverse().Select(row => row.unlocked).Distinct()];
}
