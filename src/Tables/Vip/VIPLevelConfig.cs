namespace Tovik.Tables;

/// <summary>The VIP levels.</summary>
public sealed class VIPLevelConfig : KeyedConfig<VIPLevelInfo>
{
    public override VIPLevelInfo? GetInfo(int sId) => base.GetInfo(Math.Min(sId, KeyCount));
}
