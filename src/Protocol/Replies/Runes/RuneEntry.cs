namespace Tovik.Protocol;

/// <summary>A rune by its unique id, and its row.</summary>
public sealed record RuneEntry(int id, int runeId);
