namespace Tovik.Protocol;

/// <summary>The time boxes and the egg by themselves, as the login tells them.</summary>
public sealed record TimeBoxesReply(BoxStageState boxStage) : Reply;
