namespace Tovik.Protocol;

/// <summary>The week's board of those who spend diamonds.</summary>
/// <param name="pickupStatus">0 while today's box waits.</param>
/// <param name="playersRanking">The places 1, 2, 3, 4 to 10 and 11 to 20.</param>
/// <param name="playerRanking">0 for none.</param>
/// <param name="start">In Unix milliseconds, like the end; 0 while the board is out of sight.</param>
public sealed record SpendBoardReply(bool foundInRanking, int pickupStatus, List<SpendGroup> playersRanking, int playerRanking, long start, long end, int playerScore) : Reply;
