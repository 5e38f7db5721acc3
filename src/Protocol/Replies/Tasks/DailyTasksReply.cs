namespace Tovik.Protocol;

/// <summary>Today's tasks, the seconds to midnight, today's points and the boxes that they have opened.</summary>
public sealed record DailyTasksReply(List<TaskEntry> tasks, int offsetSecond, int activeRate, List<int> activeRateRewards) : Reply;
