namespace Tovik.Tables;

/// <summary>The levels of the pets.</summary>
public sealed class PetLevelConfig : KeyedConfig<PetLevelInfo>;
