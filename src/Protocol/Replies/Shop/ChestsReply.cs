namespace Tovik.Protocol;

/// <summary>The chests that can be opened now, and the points that their openings have brought.</summary>
public sealed record ChestsReply(List<ChestEntry> boxList, int boxScore) : Reply;
