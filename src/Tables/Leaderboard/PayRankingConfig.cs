namespace Tovik.Tables.Modes;

/// <summary>The rewards of the list of spenders.</summary>
public sealed class PayRankingConfig : KeyedConfig<PayRankingInfo>;
