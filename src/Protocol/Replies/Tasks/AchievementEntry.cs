namespace Tovik.Protocol;

/// <summary>A line of achievements, and its claimed steps.</summary>
public sealed record AchievementEntry(int taskType, int currentValue, List<int> pickedList);
