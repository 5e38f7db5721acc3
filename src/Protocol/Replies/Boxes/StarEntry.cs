namespace Tovik.Protocol;

/// <summary>A star of a box stage. The state is a <see cref="TaskState"/>.</summary>
public sealed record StarEntry(int id, int state, int value);
