namespace Tovik.Game;

/// <summary>The raffles.</summary>
public sealed class RaffleDataMgr
{
    public NewRaffleRecord newRafRecord = new();

    public static RaffleDataMgr Instance => Mirror.Of<RaffleDataMgr>();

    public void AddTicket(int num) => newRafRecord.ticketNum = Balances.Add(newRafRecord.ticketNum, num);
}
