namespace Tovik.Tables;

/// <summary>The levels of the heroes.</summary>
public sealed class HeroLevelConfig : KeyedConfig<HeroLevelInfo>
{
    public int GetMaxNum() => KeyCount;
}
