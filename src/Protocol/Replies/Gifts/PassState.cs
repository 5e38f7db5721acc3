namespace Tovik.Protocol;

/// <summary>How far a player is in a pass.</summary>
/// <param name="userExp">Points towards the next level.</param>
/// <param name="freeLevel">The level up to which each track was claimed.</param>
/// <param name="boxLevel">The same for the boxes beyond the top level.</param>
public sealed record PassState(int userLevel, int userExp, bool buyGold, int freeLevel, int goldLevel, int boxLevel);
