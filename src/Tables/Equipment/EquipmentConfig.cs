namespace Tovik.Tables;

/// <summary>The equipment, and what merges into what.</summary>
public sealed class EquipmentConfig : KeyedConfig<EquipmentInfo>
{
    /// <summary>The steps of each design, in the order of the table.</summary>
    private Dictionary<(Enums.EquipmentType, int), EquipmentInfo[]> chains = [];

    public EquipmentInfo? GetInfo(Enums.EquipmentType eqType, int bodyIndex, Enums.EquipmentQuality qua, int quaLevel)
    {
        EquipmentInfo? found = null;
        foreach (var row in Chain(eqType, bodyIndex))
            if (row.quality == qua && row.qualityLevel == quaLevel)
                found = row;
        return found;
    }

    /// <summary>The pieces that begin a quality.</summary>
    public List<int> GetInfoList(Enums.EquipmentQuality quality) =>
        [.. Rows.Where(row => row.quality == quality && row.qualityLevel == 0).Select(row => row.equipmentId)];

    public List<int> GetInfoList(int qualityIndex, bool isSuper) =>
        [.. Rows.Where(row => row.qualityIndex == qualityIndex && row.isSuperEquipment == isSuper).Select(row => row.equipmentId)];

    public int GetMaxQualityIndex(Enums.EquipmentType eqType, int bodyIndex)
    {
        var highest = 1;
        foreach (var row in Chain(eqType, bodyIndex))
            highest = Math.Max(highest, row.qualityIndex);
        return highest;
    }

    /// <summary>What a merge makes of it; null at the top.</summary>
    public EquipmentInfo? Next(EquipmentInfo master) => GetInfo(master.equipmentId + 1);

    /// <summary>The step of its own design that it takes as material; null at the top.</summary>
    public EquipmentInfo? MaterialOf(EquipmentInfo master)
    {
        if (Next(master) == null)
            return null;
        return master.TakesAnyBody && master.quality >= Enums.EquipmentQuality.Orange ? GetInfo(master.type, master.bodyIndex, master.quality, 0) : master;
    }

    public bool Fits(EquipmentInfo master, EquipmentInfo material) =>
        MaterialOf(master) is { } wanted && material.Rank == wanted.Rank && (master.TakesAnyBody || material.bodyIndex == master.bodyIndex);

    /// <summary>The perk that its design gains on reaching a quality; 0 when there is none.</summary>
    public int PerkGained(EquipmentInfo piece, Enums.EquipmentQuality quality) =>
        GetInfo(piece.type, piece.bodyIndex, quality, 0) is { } row && GetInfo(piece.type, piece.bodyIndex, quality - 1, 0) is { } before &&
        row.entryList.Count > before.entryList.Count ? row.entryList[^1] : 0;

    public override void initDict()
    {
        chains = lists.GroupBy(row => (row.type, row.bodyIndex)).ToDictionary(design => design.Key, design => design.ToArray());
        base.initDict();
    }

    private EquipmentInfo[] Chain(Enums.EquipmentType type, int bodyIndex)
    {
        EnsureDict();
        return chains.GetValueOrDefault((type, bodyIndex), []);
    }
}
