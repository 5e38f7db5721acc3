namespace Tovik.Game;

// The perks that heroes and skins put in force.
public sealed partial class PlayerDataMgr
{
    /// <summary>For testers: the present hero has all his perks.</summary>
    public bool Param_IsAllHeroEntry { get; set; }

    /// <summary>Those of the present hero, then those that the other unlocked heroes share with him.</summary>
    public List<int> GetHeroEntryList()
    {
        List<int> perks = [];
        if (heroDic.TryGetValue(curHeroId, out var present))
            perks.AddRange(Param_IsAllHeroEntry ? [.. present.Row.skillList, .. present.Row.skillList_Lv] : PerksOf(present));
        foreach (var (heroId, hero) in heroDic)
            if (hero.isUnlocked && heroId != curHeroId)
                perks.AddRange(PerksOf(hero).Where(HeroInfo.IsSharedPerk));
        return perks;
    }

    /// <summary>The perks that a hero has from his grades.</summary>
    public List<int> GetHeroEntryListByHeroId(int heroId) => heroDic.TryGetValue(heroId, out var hero) ? [.. hero.Row.skillList.Take(hero.gradeLevel)] : [];

    /// <summary>Every skin of an unlocked hero counts, worn or not.</summary>
    public List<int> GetAllHeroSkinEntryList() =>
    [
        .. heroDic.Values.Where(hero => hero.isUnlocked).SelectMany(hero => hero.skinList)
            .SelectMany(skinId => Tables._HeroSkinConfig.GetInfo(skinId)?.entryList ?? []),
    ];

    private static IEnumerable<int> PerksOf(HeroData hero) => hero.Row.PerksAt(hero.gradeLevel, hero.level);
}
