namespace Tovik.Tables;

/// <summary>The gifts that something in the game opens for a while.</summary>
public sealed class TimeGiftConfig : KeyedConfig<TimeGiftInfo>
{
    private Dictionary<int, List<TimeGiftInfo>> types = [];

    /// <summary>The gifts that this kind of event opens, in the order of the sheet.</summary>
    public List<TimeGiftInfo> GetInfoList(int giftType)
    {
        EnsureDict();
        return types.TryGetValue(giftType, out var gifts) ? gifts : [];
    }

    public override void initDict()
    {
        base.initDict();
        types = lists.GroupBy(row => row.giftType).ToDictionary(type => type.Key, type => type.ToList());
    }
}
