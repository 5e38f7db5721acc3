namespace Tovik.Tables;

/// <summary>All items of the game.</summary>
public sealed class ItemConfig : KeyedConfig<ItemInfo>;
