namespace Tovik.Tables;

/// <summary>The growth fund, in rounds.</summary>
public sealed class FoundationConfig : KeyedConfig<FoundationInfo>
{
    public const int Rounds = 4;

    public List<int> GetIdList(int roundId) => [.. Rows.Where(row => row.roundId == roundId).Select(row => row.index).Order()];

    /// <summary>The row at a place of the round, counted from 0.</summary>
    public FoundationInfo? GetInfo(int roundId, int indexId)
    {
        var keys = GetIdList(roundId);
        return indexId >= 0 && indexId < keys.Count ? GetInfo(keys[indexId]) : null;
    }

    public List<FoundationInfo> GetInfoList(int roundId) => [.. Rows.Where(row => row.roundId == roundId)];

    /// <summary>A round opens with the level of its first row. The last one comes with the pets.</summary>
    /// <param name="stage">The highest one reached.</param>
    public bool IsOpen(int roundId, int roleLevel, int stage) =>
        (roundId != Rounds || stage > GameParam.UnLockChapter_Pet) && GetInfo(roundId, 0) is { } first && roleLevel >= first.roleLv;

    /// <summary>The round and track that a product opens; null for any other product.</summary>
    public (int Round, int Track)? SoldBy(int payId)
    {
        for (var round = 1; round <= Rounds; round++)
            foreach (var track in FoundationInfo.Sold)
                if (GetInfo(round, 0)?.PayIdOf(track) == payId)
                    return (round, track);
        return null;
    }
}
