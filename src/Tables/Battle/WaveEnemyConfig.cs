namespace Tovik.Tables;

/// <summary>The waves of all stages.</summary>
public sealed class WaveEnemyConfig : KeyedConfig<WaveEnemyInfo>
{
    public int GetLevelMax() => KeyCount;

    public List<WaveEnemyInfo> WavesOf(StageInfo stage) =>
        [.. Enumerable.Range(stage.startWaveId, Math.Max(stage.endWaveId - stage.startWaveId + 1, 0)).Select(GetInfo).OfType<WaveEnemyInfo>()];

    /// <summary>Gives the waves, as they were read, the strength of their curves. A curve holds until the next one begins.</summary>
    internal void Follow(WaveCurveConfig curves)
    {
        var firsts = curves.Keys.Order().ToList();
        foreach (var stage in lists.Index().ToList().GroupBy(row => firsts.FindLast(first => first <= row.Item.id)))
        {
            if (curves.GetInfo(stage.Key) is not { } curve)
                continue;
            var lastStart = stage.Max(row => row.Item.startRunTime);
            foreach (var (at, wave) in stage)
                lists[at] = curve.Shape(wave, lastStart);
        }
        initDict();
    }
}
