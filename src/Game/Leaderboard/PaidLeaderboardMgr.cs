namespace Tovik.Game;

/// <summary>The board of those who spend the most diamonds in a week.</summary>
public sealed class PaidLeaderboardMgr
{
    private const int Places = 20;

    public PaidLeaderboardData pData = new();

    /// <summary>An answer has come, or the box was opened.</summary>
    public event Action? OnBoardChange;

    public static PaidLeaderboardMgr Instance => Mirror.Of<PaidLeaderboardMgr>();

    /// <summary>Its button is shown.</summary>
    public bool IsOpen => GeneralActivityControl.Instance.IsOn(pData.start, pData.end);

    public void GetPaidLeaderboardDataBack(SpendBoardReply reply)
    {
        pData = new()
        {
            pickupStatus = reply.pickupStatus,
            playersRanking = [.. Enumerable.Range(1, Places).Select(place => new PlayersRanking(place, HolderOf(reply.playersRanking, place)))],
            playerRanking = reply.playerRanking,
            playerScore = reply.playerScore,
            start = DateTimeOffset.FromUnixTimeMilliseconds(reply.start).UtcDateTime,
            end = DateTimeOffset.FromUnixTimeMilliseconds(reply.end).UtcDateTime,
        };
        Tell();
    }

    public void TakeBox()
    {
        pData.pickupStatus = 1;
        TAStatisticsControl.Instance.DoStatistics_PayRankingBoxReward();
        Tell();
    }

    public bool IsCheckRedPoint() => IsOpen && pData.pickupStatus == 0;

    /// <summary>The groups hold neighbouring places, filled from the first on.</summary>
    private static SpendEntry? HolderOf(List<SpendGroup> groups, int place)
    {
        var group = SpendGroup.Firsts.Count(first => first <= place) - 1;
        return groups.ElementAtOrDefault(group)?.playerRankings.ElementAtOrDefault(place - SpendGroup.Firsts[group]);
    }

    private void Tell()
    {
        OnBoardChange.Raise();
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
    }
}
