namespace Tovik.Protocol;

/// <summary>The day's tasks of the season, or those of all its days.</summary>
public sealed record SeasonTasksReply(List<SeasonTaskEntry> taskList) : Reply;
