namespace Tovik.Protocol;

/// <summary>Today's challenge: tries used, seconds to midnight, handicap, buff and boxes.</summary>
public sealed record DailyChallengeReply(int fightCnt, DailyStageEntry stage, int continueSeconds, int deBuffer, int buffer, List<DailyBoxEntry> rewards) : Reply;
