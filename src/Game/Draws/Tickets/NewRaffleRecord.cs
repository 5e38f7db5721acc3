namespace Tovik.Game;

/// <summary>The player's part in the ticket raffle. It counts as ended until the server has told it.</summary>
public sealed class NewRaffleRecord
{
    /// <summary>By the device's clock, in universal time.</summary>
    public DateTime endTime = World.Current.Clock.Utc();
    public int ticketNum;

    /// <summary>Prizes drawn in all rounds.</summary>
    public int totalRaffleNum;
    public int curRoundId = 1;

    /// <summary>How often each cell of the round was drawn.</summary>
    public Dictionary<int, int> getDic = [];

    /// <summary>The last jackpot is won.</summary>
    public bool isFinish;
}
