namespace Tovik.Tables.Stages;

/// <summary>The enemies.</summary>
public sealed class EnemyConfig : KeyedConfig<EnemyInfo>;
