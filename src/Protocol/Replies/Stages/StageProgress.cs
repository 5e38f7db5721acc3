namespace Tovik.Protocol;

/// <summary>The stages as the login tells them.</summary>
public sealed record StageProgress(int maxStage, int stageId, List<StageEntry> stageList);
