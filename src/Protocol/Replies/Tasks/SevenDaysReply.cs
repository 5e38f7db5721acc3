namespace Tovik.Protocol;

/// <summary>The first week: points, day, seconds left, claimed boxes by level, and the goals of all days.</summary>
public sealed record SevenDaysReply(int active7DayRate, int dayNum, int remainTime, List<int> active7RateReward, List<SevenGoalEntry> taskList) : Reply;
