namespace Tovik.Tables;

/// <summary>The gifts that are bought once and claimed daily.</summary>
public sealed class DaysGiftConfig : KeyedConfig<DaysGiftInfo>
{
    public DaysGiftInfo? GetInfo(int id, int dayId) => Rows.FirstOrDefault(row => row.id == id && row.dayId == dayId);
}
