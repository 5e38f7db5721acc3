namespace Tovik.Tables;

/// <summary>The runes. Those of one family belong to one weapon.</summary>
public sealed class RuneConfig : KeyedConfig<RuneInfo>
{
    public RuneInfo? GetInfo(int skillId, Enums.RuneQuality quality, int childQua) =>
        Rows.FirstOrDefault(row => row.skillId == skillId && row.quality == quality && row.childQua == childQua);

    public List<int> GetInfoList(Enums.RuneQuality quality, int childQua) =>
        [.. Rows.Where(row => row.quality == quality && row.childQua == childQua).Select(row => row.runeId)];

    public List<int> GetInfoListByQualityIndex(int qualityIndex) =>
        [.. Rows.Where(row => row.qualityIndex == qualityIndex).Select(row => row.runeId)];

    public List<RuneInfo> GetAllInfoList() => lists;

    public int GetMaxQualityIndex(int skillId) =>
        Rows.Where(row => row.skillId == skillId).Select(row => row.qualityIndex).Append(1).Max();
}
