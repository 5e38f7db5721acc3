namespace Tovik.Tables;

/// <summary>All that is bought with money.</summary>
public sealed class PayConfig : KeyedConfig<PayInfo>;
