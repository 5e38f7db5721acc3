namespace Tovik.Tables;

/// <summary>The chests of the shop.</summary>
public sealed class BoxConfig : KeyedConfig<BoxInfo>;
