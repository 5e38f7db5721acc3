namespace Tovik.Protocol;

/// <summary>What players see of each other.</summary>
public sealed record PlayerCard(int playerId, string playerName, int avatarId, int avatarFrame, int heroId);
