namespace Tovik.Tables;

/// <summary>The heroes.</summary>
public sealed class HeroConfig : KeyedConfig<HeroInfo>
{
    /// <summary>The one whom everybody has from the start.</summary>
    public const int FirstHero = 401;

    protected override bool FirstRowWins => true;

    public List<int> GetHeroIdList() => [.. Keys];
}
