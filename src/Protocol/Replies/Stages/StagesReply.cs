namespace Tovik.Protocol;

/// <summary>The highest stage reached, and the record of each stage played.</summary>
public sealed record StagesReply(int maxStage, List<StageEntry> stageList) : Reply;
