namespace Tovik.Tables.Draws;

/// <summary>The surprise boxes.</summary>
public sealed class SurprisedBoxConfig : KeyedConfig<SurprisedBoxInfo>;
