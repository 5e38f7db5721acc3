namespace Tovik.Protocol;

/// <summary>All runes in the order in which they were won, and for each of the six slots the one in it, or 0.</summary>
public sealed record RunesReply(List<RuneEntry> runeList, Dictionary<int, int> ware) : Reply;
