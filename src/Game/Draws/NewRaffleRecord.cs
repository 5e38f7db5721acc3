namespace Tovik.Game;

/// <summary>The player's part in the ticket raffle.</summary>
public sealed class NewRaffleRecord
{
    public int ticketNum;
}
