namespace Tovik.Tables;

/// <summary>The lucky wheel.</summary>
public sealed class TurntableConfig : KeyedConfig<TurntableInfo>
{
    public List<TurntableInfo> GetInfoList() => lists;
}
