namespace Tovik.Game;

/// <summary>The player's part in an event raffle.</summary>
public sealed class GeneralRaffleRecord
{
    /// <summary>The round, by which requests name it.</summary>
    public int index;
    public int raffleId;

    /// <summary>Draws of this round.</summary>
    public int totalNum;

    /// <summary>How often each of the goods was bought.</summary>
    public Dictionary<int, int> shopDic = [];
    public int scoreNum;

    /// <summary>Claimed rewards for the score.</summary>
    public List<int> scoreAwardList = [];

    /// <summary>Tasks by mission.</summary>
    public Dictionary<int, RaffleTaskRecord> taskDic = [];

    /// <summary>By the device's clock, in universal time.</summary>
    public DateTime endTime => GeneralActivityControl.Instance.GetActivityEndTime(raffleId);

    public bool IsRunning => endTime > World.Current.Clock.Utc();
}
