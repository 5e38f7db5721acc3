namespace Tovik.Tables;

/// <summary>The weapons that can be tried out.</summary>
public sealed class TryEpqtConfig : KeyedConfig<TryEpqtInfo>
{
    public override TryEpqtInfo? GetInfo(int sId) => Nearest(sId, KeyCount);

    public TryEpqtInfo? GetInfoByEquipment(int equipId) => Rows.FirstOrDefault(row => row.equipId == equipId);

    public int GetMaxLevel() => KeyCount;
}
