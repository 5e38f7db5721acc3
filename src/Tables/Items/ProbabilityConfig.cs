namespace Tovik.Tables;

/// <summary>The weighted lists behind boxes and drops.</summary>
public sealed class ProbabilityConfig : KeyedConfig<ProbabilityInfo>;
