namespace Tovik.Tables;

/// <summary>The rewards for the scores of the event raffles.</summary>
public sealed class GeneralRaffleRewardConfig : KeyedConfig<GeneralRaffleRewardInfo>
{
    public List<GeneralRaffleRewardInfo> GetInfoList(int raffleSeriesId) =>
        [.. Rows.Where(row => row.raffleSeriesId == raffleSeriesId)];
}
