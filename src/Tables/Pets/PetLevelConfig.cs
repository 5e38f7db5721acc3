namespace Tovik.Tables.Pets;

/// <summary>The levels of the pets.</summary>
public sealed class PetLevelConfig : KeyedConfig<PetLevelInfo>;
