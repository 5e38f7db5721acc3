namespace Tovik.Tables;

/// <summary>The surprise boxes.</summary>
public sealed class SurprisedBoxConfig : KeyedConfig<SurprisedBoxInfo>;
