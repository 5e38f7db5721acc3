namespace Tovik.Tables;

/// <summary>The event raffles.</summary>
public sealed class GeneralRaffleConfig : KeyedConfig<GeneralRaffleInfo>
{
    /// <summary>Takes the number of the raffle, not the row's.</summary>
    public override GeneralRaffleInfo? GetInfo(int sId) => Rows.FirstOrDefault(row => row.raffleSeriesId == sId);
}
