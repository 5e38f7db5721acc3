namespace Tovik.Protocol;

/// <summary>How far a player is with what some tasks count, and which of them he has claimed.</summary>
public sealed record SeasonTaskEntry(int mission, long currentValue, List<int> picked);
