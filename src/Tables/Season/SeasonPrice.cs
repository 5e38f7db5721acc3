namespace Tovik.Tables;

/// <summary>What the season is paid with, and what a run in it costs.</summary>
public static class SeasonPrice
{
    public const int Coin = 42;
    public const int Ticket = 43;
    public const int MopUpTicket = 44;

    private const int FreeRuns = 2;

    /// <summary>Two runs a day are free; each further one costs a ticket more.</summary>
    /// <param name="times">Today's runs so far.</param>
    public static int Tickets(int times) => Math.Max(0, times - FreeRuns + 1);
}
