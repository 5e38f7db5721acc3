namespace Tovik.Protocol;

/// <summary>One run of an activity, in Unix milliseconds. "index" names it in all later requests.</summary>
public sealed record ActivityEntry(int activeId, long beginTime, long endTime, int index);
