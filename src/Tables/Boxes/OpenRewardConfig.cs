namespace Tovik.Tables;

/// <summary>The rewards on the way of the surprise boxes.</summary>
public sealed class OpenRewardConfig : KeyedConfig<OpenRewardInfo>
{
    public int GetGiftNum() => KeyCount;
}
