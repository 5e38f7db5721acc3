namespace Tovik.Tables;

/// <summary>The shop of the 2048 game.</summary>
public sealed class MergeShopConfig : KeyedConfig<MergeShopInfo>
{
    public override MergeShopInfo? GetInfo(int sId) => base.GetInfo(Math.Min(sId, KeyCount));

    /// <summary>What is sold under that product.</summary>
    public MergeShopInfo? Of(PayInfo product) => Rows.FirstOrDefault(row => !row.IsForVideo && row.f_cost == product.id);
}
