namespace Tovik.Protocol;

/// <summary>A task of the day. The state is a <see cref="TaskState"/>.</summary>
public sealed record TaskEntry(int taskId, int state, int currentValue);
