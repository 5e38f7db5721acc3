namespace Tovik.Protocol;

/// <summary>Heroes by id, crests and skin shards by id, the hero in use, and the magic dust.</summary>
public sealed record HeroesReply(Dictionary<int, HeroEntry> heroList, Dictionary<int, int> heroPart, int userHero, int heroCoin) : Reply;
