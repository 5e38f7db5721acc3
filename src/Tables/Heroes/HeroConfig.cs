namespace Tovik.Tables;

/// <summary>The heroes.</summary>
public sealed class HeroConfig : KeyedConfig<HeroInfo>
{
    protected override bool FirstRowWins => true;

    public List<int> GetHeroIdList() => [.. Keys];
}
