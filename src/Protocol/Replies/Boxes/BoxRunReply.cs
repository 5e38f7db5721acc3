namespace Tovik.Protocol;

/// <summary>The chests that a run can win, in the order in which they drop.</summary>
public sealed record BoxRunReply(List<BoxId> boxList) : Reply;
