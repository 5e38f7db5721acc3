namespace Tovik.Protocol;

/// <summary>The server's time in Unix milliseconds, and what runs.</summary>
public sealed record ActivitiesReply(long now, List<ActivityEntry> activeList) : Reply;
