namespace Tovik.Tables;

/// <summary>The waves of all stages.</summary>
public sealed class WaveEnemyConfig : KeyedConfig<WaveEnemyInfo>
{
    public int GetLevelMax() => KeyCount;
}
