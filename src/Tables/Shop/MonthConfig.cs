namespace Tovik.Tables;

/// <summary>The month and week cards.</summary>
public sealed class MonthConfig : KeyedConfig<MonthInfo>
{
    public MonthInfo? GetInfoByPayId(int payId) => Rows.FirstOrDefault(row => row.payId == payId);

    public int GetMaxCount() => KeyCount;
}
