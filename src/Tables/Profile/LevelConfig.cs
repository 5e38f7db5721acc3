namespace Tovik.Tables;

/// <summary>The levels of the player's role.</summary>
public sealed class LevelConfig : KeyedConfig<LevelInfo>;
