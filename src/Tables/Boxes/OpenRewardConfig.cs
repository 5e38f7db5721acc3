namespace Tovik.Tables;

/// <summary>The rewards for openings.</summary>
public sealed class OpenRewardConfig : KeyedConfig<OpenRewardInfo>
{
    public int GetGiftNum() => KeyCount;
}
