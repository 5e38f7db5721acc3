namespace Tovik.Tables;

/// <summary>One line for each stage, found by its first wave.</summary>
public sealed class WaveCurveConfig : KeyedConfig<WaveCurveInfo>;
