namespace Tovik.Tables;

/// <summary>The exchanges of the limited activities.</summary>
public sealed class ActivityExchangeConfig : KeyedConfig<ActivityExchangeInfo>
{
    public int GetGiftNum() => KeyCount;
}
