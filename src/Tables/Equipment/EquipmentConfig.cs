namespace Tovik.Tables;

/// <summary>The equipment.</summary>
public sealed class EquipmentConfig : KeyedConfig<EquipmentInfo>
{
    public EquipmentInfo? GetInfo(Enums.EquipmentType eqType, int bodyIndex, Enums.EquipmentQuality qua, int quaLevel) =>
        Rows.LastOrDefault(row =>
            row.type == eqType && row.bodyIndex == bodyIndex && row.quality == qua && row.qualityLevel == quaLevel);

    /// <summary>The pieces that begin a quality.</summary>
    public List<int> GetInfoList(Enums.EquipmentQuality quality) =>
        [.. Rows.Where(row => row.quality == quality && row.qualityLevel == 0).Select(row => row.equipmentId)];

    public List<int> GetInfoList(int qualityIndex, bool isSuper) =>
        [.. Rows.Where(row => row.qualityIndex == qualityIndex && row.isSuperEquipment == isSuper).Select(row => row.equipmentId)];

    public int GetMaxQualityIndex(Enums.EquipmentType eqType, int bodyIndex) =>
        Rows.Where(row => row.type == eqType && row.bodyIndex == bodyIndex).Select(row => row.qualityIndex).Append(1).Max();
}
