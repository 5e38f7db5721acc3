namespace Tovik.Tables;

/// <summary>The levels of the heroes.</summary>
public sealed class HeroLevelConfig : KeyedConfig<HeroLevelInfo>
{
    public int GetMaxNum() => KeyCount;

    /// <summary>What a hero's next level costs; null at the cap of his grade.</summary>
    public List<AwardClassInfo>? LevelPrice(HeroInfo hero, int grade, int level) =>
        level < hero.LevelCap(grade) ? GetInfo(level)?.GetHeroPayAwardInfoList(hero.qua) : null;

    /// <summary>The attack and HP that his next level adds; null at his last.</summary>
    public (int Power, int Hp)? NextGain(HeroInfo hero, int level)
    {
        if (level >= hero.TopLevel)
            return null;
        var (now, next) = (this[level], this[level + 1]);
        return (Grown(next.hero_power - now.hero_power), Grown(next.hero_hp - now.hero_hp));

        int Grown(int gain) => (int)MathF.Round(hero.growpPrecent * gain);
    }
}
