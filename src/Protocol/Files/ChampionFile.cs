namespace Tovik.Protocol;

/// <summary>A champion of the arena. His name is the same in all languages.</summary>
public sealed record ChampionFile(string name, int avatar, int frame, int hero);
