namespace Tovik.Protocol;

/// <summary>Who holds a place of the spend board.</summary>
public sealed record SpendEntry(int playerId, string score, string lastUpdate, string playerName, int avatarId, int avatarFrame);
