/*
 * Finds the goods of a raffle by scanning the rows, as their key does not tell the raffle.
 */
namespace Tovik.Tables;

/// <summary>The shops of the event raffles.</summary>
public sealed class GeneralRaffleShopConfig : KeyedConfig<GeneralRaffleShopInfo>
{
    /// <summary>
    /// Null when no row fits.
    /// </summary>
    public GeneralRaffleShopInfo? GetInfo(int raffleSeriesId, int unitId) =>
        Rows.FirstOrDefault(row => row.raffleSeriesId == raffleSeriesId && row.unitId == unitId);

    public List<GeneralRaffleShopInfo> GetInfoList(int raffleSeriesId) =>
        [.. Rows.Where(row => row.raffleSeriesId == raffleSeriesId)];
}
