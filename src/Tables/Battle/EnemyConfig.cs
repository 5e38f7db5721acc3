namespace Tovik.Tables;

/// <summary>The enemies.</summary>
public sealed class EnemyConfig : KeyedConfig<EnemyInfo>;
