namespace Tovik.Tables;

/// <summary>The weapons that can be tried out.</summary>
public sealed class TryEpqtConfig : KeyedConfig<TryEpqtInfo>
{
    public override TryEpqtInfo? GetInfo(int sId) => Nearest(sId, KeyCount);

    public TryEpqtInfo? GetInfoByEquipment(int equipId) => Rows.FirstOrDefault(row => row.equipId == equipId);

    /// <summary>The weapon that an order sells, at either price.</summary>
    public TryEpqtInfo? OfProduct(int payId) => Rows.FirstOrDefault(row => row.payId_normal == payId || row.payId_discount == payId);

    public int GetMaxLevel() => KeyCount;
}
