namespace Tovik.Tables;

/// <summary>The pets.</summary>
public sealed class PetConfig : KeyedConfig<PetInfo>
{
    public PetInfo? GetInfo(int formId, Enums.PetQuality qua, int quaLevel) =>
        Rows.LastOrDefault(row => row.formId == formId && row.quality == qua && row.childQua == quaLevel);

    public List<int> GetInfoList(Enums.PetQuality quality, int childQua) =>
        [.. Rows.Where(row => row.quality == quality && row.childQua == childQua).Select(row => row.petId)];

    public List<int> GetInfoList(int formId) => [.. Rows.Where(row => row.formId == formId).Select(row => row.petId)];

    public List<int> GetInfoListByQualityIndex(int qualityIndex) =>
        [.. Rows.Where(row => row.qualityIndex == qualityIndex).Select(row => row.petId)];

    public int GetMaxQualityIndex(int formId) =>
        Rows.Where(row => row.formId == formId).Select(row => row.qualityIndex).Append(1).Max();

    /// <param name="draw">Draws a number from the first up to but not including the second.</param>
    public int RandomPetId(Func<int, int, int> draw) => lists[draw(0, lists.Count)].petId;
}
