namespace Tovik.Tables;

/// <summary>The pets.</summary>
public sealed class PetConfig : KeyedConfig<PetInfo>
{
    private const int AnyOfQuality = 1;
    private const int SamePet = 2;

    /// <summary>What a merge makes of it; null at the top.</summary>
    public PetInfo? NextOf(PetInfo row) => GetInfo(row.petId + 1) is { } next && next.formId == row.formId ? next : null;

    public bool Fits(PetInfo master, PetInfo material) => NextOf(master) != null && material.quality == master.quality && master.composeMats[0] switch
    {
        AnyOfQuality => material.childQua == 0,
        SamePet => material.petId == master.petId,
        _ => false,
    };

    /// <summary>The step that its materials have. Of which pet they are may be open.</summary>
    public PetInfo MaterialOf(PetInfo master) => TakesAnyPet(master) ? GetInfo(master.formId, master.quality, 0)! : master;

    public static bool TakesAnyPet(PetInfo master) => master.composeMats[0] == AnyOfQuality;

    /// <summary>So many equal pets allow a quick merge.</summary>
    /// <param name="free">Those of them that may be used up.</param>
    public bool CanFastCompose(PetInfo row, int held, int free) => row.IsFastComposed && held > row.MaterialCount && free >= row.MaterialCount && NextOf(row) != null;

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
