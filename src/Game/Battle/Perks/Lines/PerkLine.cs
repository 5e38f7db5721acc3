namespace Tovik.Game;

/// <summary>An id, and what it does when a run begins: it writes a number, or adds a perk that acts.</summary>
internal readonly record struct PerkLine(int Id, Action<PerkGrant> Give);
