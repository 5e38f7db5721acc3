namespace Tovik.Tables;

/// <summary>What the privilege of the box stages gives.</summary>
public sealed class PetPrivilegeConfig : KeyedConfig<PetPrivilegeInfo>
{
    public override PetPrivilegeInfo? GetInfo(int sId) => Nearest(sId, KeyCount);

    public int GetMaxLevel() => KeyCount;
}
