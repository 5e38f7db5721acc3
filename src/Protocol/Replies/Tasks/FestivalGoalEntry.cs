namespace Tovik.Protocol;

/// <summary>A goal of a festival; "picked" is 1 once it is claimed.</summary>
public sealed record FestivalGoalEntry(int mission, int currentValue, int picked);
