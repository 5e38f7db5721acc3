namespace Tovik.Tables.Items;

/// <summary>The chests of the shop.</summary>
public sealed class BoxConfig : KeyedConfig<BoxInfo>;
