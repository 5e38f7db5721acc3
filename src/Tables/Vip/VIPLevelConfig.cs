namespace Tovik.Tables.Shop;

/// <summary>The VIP levels.</summary>
public sealed class VIPLevelConfig : KeyedConfig<VIPLevelInfo>
{
    public override VIPLevelInfo? GetInfo(int sId) => base.GetInfo(Math.Min(sId, KeyCount));
}
