namespace Tovik.Tables;

/// <summary>The levels of the heroes.</summary>
public sealed class HeroLevelConfig : KeyedConfig<HeroLevelInfo>
{
    public int GetMaxNum() => KeyCount;

    /// <summary>What a hero's next level costs; null at the cap of his grade.</summary>
    public List<AwardClassInfo>? LevelPrice(HeroInfo hero, int grade, int level) =>
        level < hero.LevelCap(grade) ? GetInfo(level)?.GetHeroPayAwardInfoList(hero.qua) : null;
}
