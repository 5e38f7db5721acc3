namespace Tovik.Tables;

/// <summary>The growth fund, in rounds.</summary>
public sealed class FoundationConfig : KeyedConfig<FoundationInfo>
{
    public List<int> GetIdList(int roundId) => [.. Rows.Where(row => row.roundId == roundId).Select(row => row.index).Order()];

    /// <summary>The row at a place of the round, counted from 0.</summary>
    public FoundationInfo? GetInfo(int roundId, int indexId)
    {
        var keys = GetIdList(roundId);
        return indexId >= 0 && indexId < keys.Count ? GetInfo(keys[indexId]) : null;
    }

    public List<FoundationInfo> GetInfoList(int roundId) => [.. Rows.Where(row => row.roundId == roundId)];
}
