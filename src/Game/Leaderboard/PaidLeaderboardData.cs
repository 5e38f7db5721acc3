namespace Tovik.Game;

/// <summary>The spend board as the server last told it.</summary>
public sealed class PaidLeaderboardData
{
    /// <summary>0 while today's box waits.</summary>
    public int pickupStatus;
    public List<PlayersRanking> playersRanking = [];

    /// <summary>0 for none.</summary>
    public int playerRanking;
    public int playerScore;

    /// <summary>By the server's clock, in universal time.</summary>
    public DateTime start = DateTime.UnixEpoch;
    public DateTime end = DateTime.UnixEpoch;
}
