namespace Tovik.Protocol;

/// <summary>All lines of achievements.</summary>
public sealed record AchievementsReply(List<AchievementEntry> achieves) : Reply;
