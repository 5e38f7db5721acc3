namespace Tovik.Tables;

/// <summary>The levels of the pets' tree.</summary>
public sealed class TreeConfig : KeyedConfig<TreeExpInfo>
{
    public override TreeExpInfo? GetInfo(int sId) => Nearest(sId, KeyCount);

    public int GetMaxLevel() => KeyCount;
}
