namespace Tovik.Game;

/// <summary>The daily raffle. Closed until the server has told it.</summary>
public sealed class RaffleRecord
{
    /// <summary>Seconds that were left when it was told.</summary>
    public int cdTime = -1;
    public DateTime dateTime = World.Current.Clock.Utc();

    /// <summary>The cells that were won.</summary>
    public List<int> getList = [];

    /// <summary>Today's free draw is taken.</summary>
    public bool isVideoGet;

    /// <summary>What the next draw costs.</summary>
    public int diamondNum = 50;

    public DateTime Ends => dateTime.AddSeconds(cdTime);
}
