namespace Tovik.Protocol;

/// <summary>The chests of a box stage that have found a place.</summary>
public sealed record WonBoxesReply(List<WonBox> boxList) : Reply;
