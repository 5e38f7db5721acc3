namespace Tovik.Protocol;

/// <summary>A goal of the first week. The state is a <see cref="TaskState"/>.</summary>
public sealed record SevenGoalEntry(int dayNum, int mission, int num, int state);
