namespace Tovik.Tables;

/// <summary>The levels of the altar.</summary>
public sealed class AltarConfig : KeyedConfig<AltarInfo>
{
    public override AltarInfo? GetInfo(int sId) => Nearest(sId, lists.Count);

    public int GetInfoListCount() => lists.Count;
}
