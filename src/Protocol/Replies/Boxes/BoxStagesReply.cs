namespace Tovik.Protocol;

/// <summary>The box stages, and today's mop-ups by their kind.</summary>
/// <param name="maxStage">The highest that he may play; all below are cleared.</param>
public sealed record BoxStagesReply(int maxStage, List<BoxStageEntry> stageList, int freeMopUpCnt, int adsMopUpCnt, int mopUpCnt) : Reply;
