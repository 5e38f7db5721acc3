namespace Tovik.Protocol;

/// <summary>The goals of one day of a festival.</summary>
public sealed record FestivalDayEntry(int day, List<FestivalGoalEntry> taskList);
