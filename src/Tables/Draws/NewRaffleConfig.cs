namespace Tovik.Tables;

/// <summary>The ticket raffle, in rounds. The jackpot ends a round.</summary>
public sealed class NewRaffleConfig : KeyedConfig<NewRaffleInfo>
{
    public override NewRaffleInfo? GetInfo(int sId) => Nearest(sId, KeyCount);

    public NewRaffleInfo? GetInfo(int roundId, int unitIndex) =>
        Rows.FirstOrDefault(row => row.roundId == roundId && row.unitIndex == unitIndex);

    public NewRaffleInfo? GetBigInfo(int roundId, int jackpotId) =>
        Rows.FirstOrDefault(row => row.roundId == roundId && row.jackpotId == jackpotId);

    public List<NewRaffleInfo> GetInfoList(int roundId) => [.. Rows.Where(row => row.roundId == roundId)];

    public int GetMaxRoundIndex() => Rows.Select(row => row.roundId).Append(1).Max();

    public int GetMaxLevel() => KeyCount;
}
