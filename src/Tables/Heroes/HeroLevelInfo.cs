namespace Tovik.Tables;

/// <summary>A level of a hero: what the next one costs, and what this one adds.</summary>
public sealed record HeroLevelInfo : IKeyedRow<HeroLevelInfo>
{
    public int index;
    public List<AwardClassInfo> blueList = []; // what the next level costs, by the quality of the hero
    public List<AwardClassInfo> purpleList = [];
    public List<AwardClassInfo> orangeList = [];
    public List<AwardClassInfo> redList = [];
    public int hero_power;
    public int hero_hp;

    public int Key => index;

    /// <summary>What the next level costs a hero of this quality.</summary>
    public List<AwardClassInfo> GetHeroPayAwardInfoList(Enums.HeroQuality qua) => qua switch
    {
        Enums.HeroQuality.Blue => blueList,
        Enums.HeroQuality.Purple => purpleList,
        Enums.HeroQuality.Orange => orangeList,
        Enums.HeroQuality.Red => redList,
        _ => [],
    };

    public static HeroLevelInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        blueList = c.Groups<AwardClassInfo>(1),
        purpleList = c.Groups<AwardClassInfo>(2),
        orangeList = c.Groups<AwardClassInfo>(3),
        redList = c.Groups<AwardClassInfo>(4),
        hero_power = c.Int(5),
        hero_hp = c.Int(6),
    };
}
