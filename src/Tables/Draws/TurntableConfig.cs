namespace Tovik.Tables;

/// <summary>The lucky wheel.</summary>
public sealed class TurntableConfig : KeyedConfig<TurntableInfo>
{
    public List<TurntableInfo> GetInfoList() => lists;

    /// <summary>What is on the wheel when it opens for that time, counted from 1.</summary>
    public AwardClassInfo PrizeOf(int opening)
    {
        List<AwardClassInfo> prizes = [.. lists.SelectMany(row => row.prizes)];
        return prizes[Math.Max(0, opening - 1) % prizes.Count];
    }
}
