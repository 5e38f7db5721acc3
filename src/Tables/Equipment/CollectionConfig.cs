namespace Tovik.Tables;

/// <summary>The sets of the equipment collection.</summary>
public sealed class CollectionConfig : KeyedConfig<CollectionInfo>
{
    public int GetMaxNumber() => KeyCount;
}
