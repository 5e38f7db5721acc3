namespace Tovik.Protocol;

/// <summary>The reward of a role level, and 1 or 0 for whether the level has risen.</summary>
public sealed record LevelUpReply(List<LevelReward> rewards, int addLv) : Reply;
