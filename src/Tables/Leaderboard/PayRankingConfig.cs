namespace Tovik.Tables;

/// <summary>The rewards of the list of spenders.</summary>
public sealed class PayRankingConfig : KeyedConfig<PayRankingInfo>;
