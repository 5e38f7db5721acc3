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

    /// <summary>What the next draw of a round can bring: whatever is left, or only the jackpot once it is due.</summary>
    /// <param name="drawn">How often each cell of the round was drawn.</param>
    /// <param name="patience">The jackpot comes with this draw of its round at the latest.</param>
    public List<NewRaffleInfo> Next(int roundId, IReadOnlyDictionary<int, int> drawn, int patience)
    {
        var left = GetInfoList(roundId).FindAll(cell => drawn.GetValueOrDefault(cell.unitIndex) < cell.number);
        return drawn.Values.Sum() + 1 >= patience && left.Find(cell => cell.IsJackpot) is { } jackpot ? [jackpot] : left;
    }

    public int GetMaxRoundIndex() => Rows.Select(row => row.roundId).Append(1).Max();

    public int GetMaxLevel() => KeyCount;
}
