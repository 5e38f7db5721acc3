namespace Tovik.Protocol;

/// <summary>The best of all runs of a box stage.</summary>
public sealed record BoxStageEntry(int stageId, int maxWave, int maxFightSecond, int killCount);
