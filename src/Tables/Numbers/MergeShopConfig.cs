namespace Tovik.Tables;

/// <summary>The shop of the 2048 game.</summary>
public sealed class MergeShopConfig : KeyedConfig<MergeShopInfo>
{
    public override MergeShopInfo? GetInfo(int sId) => base.GetInfo(Math.Min(sId, KeyCount));
}
