namespace Tovik.Protocol;

/// <summary>The tasks of the limited event, the seconds in which they count, and the points that the player has.</summary>
public sealed record EventTasksReply(List<TaskEntry> tasks, int continueSeconds, int activeTaskRate) : Reply;
