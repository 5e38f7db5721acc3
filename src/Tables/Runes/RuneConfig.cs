namespace Tovik.Tables;

/// <summary>The runes. Those of one family belong to one weapon.</summary>
public sealed class RuneConfig : KeyedConfig<RuneInfo>
{
    private Dictionary<int, List<RuneInfo>> families = [];

    public RuneInfo? GetInfo(int skillId, Enums.RuneQuality quality, int childQua) =>
        FamilyOf(skillId)?.Find(row => row.quality == quality && row.childQua == childQua);

    public List<int> GetInfoList(Enums.RuneQuality quality, int childQua) =>
        [.. Rows.Where(row => row.quality == quality && row.childQua == childQua).Select(row => row.runeId)];

    public List<int> GetInfoListByQualityIndex(int qualityIndex) =>
        [.. Rows.Where(row => row.qualityIndex == qualityIndex).Select(row => row.runeId)];

    public List<RuneInfo> GetAllInfoList() => lists;

    public int GetMaxQualityIndex(int skillId) => Math.Max(1, FamilyOf(skillId)?[^1].qualityIndex ?? 1);

    /// <summary>What a merge makes of it; null at the top step.</summary>
    public RuneInfo? NextOf(RuneInfo row) => row.qualityIndex < GetMaxQualityIndex(row.skillId) ? GetInfo(row.runeId + 1) : null;

    /// <summary>Only equal runes merge.</summary>
    public bool Fits(RuneInfo master, RuneInfo material) => material.runeId == master.runeId && NextOf(master) != null;

    /// <summary>So many of this row are enough for a merge, its master included.</summary>
    public bool CanCompose(RuneInfo row, int held) => held > row.composeMatNum && NextOf(row) != null;

    /// <summary>The perk that a quality adds in this rune's family, or 0.</summary>
    public int PerkGained(RuneInfo rune, Enums.RuneQuality quality) =>
        GetInfo(rune.skillId, quality, 0)?.entryList is [.., var last] perks && perks.Count > (GetInfo(rune.skillId, quality - 1, 0)?.entryList.Count ?? 0) ? last : 0;

    public override void initDict()
    {
        base.initDict();
        families = Rows.GroupBy(row => row.skillId).ToDictionary(family => family.Key, family => family.OrderBy(row => row.qualityIndex).ToList());
    }

    private List<RuneInfo>? FamilyOf(int skillId)
    {
        EnsureDict();
        return families.GetValueOrDefault(skillId);
    }
}
