namespace Tovik.Tables;

/// <summary>The gifts of the limited activities.</summary>
public sealed class ActivityGiftConfig : KeyedConfig<ActivityGiftInfo>
{
    public List<ActivityGiftInfo> GetInfoList() => lists;

    public int GetGiftNum() => KeyCount;
}
