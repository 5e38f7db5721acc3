namespace Tovik.Tables;

/// <summary>The gift for the first purchase, day by day.</summary>
public sealed class FirstGiftConfig : KeyedConfig<FirstGiftInfo>
{
    public int GetMaxCount() => KeyCount;
}
