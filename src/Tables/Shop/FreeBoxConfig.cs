namespace Tovik.Tables;

/// <summary>The free boxes of a day, in their order.</summary>
public sealed class FreeBoxConfig : KeyedConfig<FreeBoxInfo>;
