namespace Tovik.Game;

/// <summary>What a merge has made: its row, and for a piece of equipment its level.</summary>
public sealed record MergedThing(int Id, int Level = 1);
