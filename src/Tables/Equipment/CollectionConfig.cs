namespace Tovik.Tables.Equipment;

/// <summary>The sets of the equipment collection.</summary>
public sealed class CollectionConfig : KeyedConfig<CollectionInfo>
{
    public int GetMaxNumber() => KeyCount;
}
