namespace Tovik.Game;

// The perks that heroes and skins put in force.
public sealed partial class PlayerDataMgr
{
    /// <summary>For testers: the present hero has all his perks.</summary>
    public bool Param_IsAllHeroEntry { get; set; }

    /// <summary>Those of the present hero, then those that the other unlocked heroes share with him.</summary>
    public List<int> GetHeroEntryList() => PerksWith(curHeroId);

    /// <summary>The perks that a hero has from his grades.</summary>
    public List<int> GetHeroEntryListByHeroId(int heroId) => heroDic.TryGetValue(heroId, out var hero) ? [.. hero.Row.skillList.Take(hero.gradeLevel)] : [];

    /// <summary>Every skin of an unlocked hero counts, worn or not.</summary>
    public List<int> GetAllHeroSkinEntryList() =>
    [
        .. heroDic.Values.Where(hero => hero.isUnlocked).SelectMany(hero => hero.skinList)
            .SelectMany(skinId => Tables._HeroSkinConfig.GetInfo(skinId)?.entryList ?? []),
    ];

    /// <summary>The same as if that hero were the present one, so many levels above his own. A locked one counts as just won.</summary>
    private List<int> PerksWith(int heroId, int more = 0)
    {
        List<int> perks = [];
        if (heroDic.TryGetValue(heroId, out var played))
            perks.AddRange(Param_IsAllHeroEntry ? [.. played.Row.skillList, .. played.Row.skillList_Lv] : played.Row.PerksAt(Math.Max(1, played.gradeLevel), played.level + more));
        foreach (var (otherId, other) in heroDic)
            if (other.isUnlocked && otherId != heroId)
                perks.AddRange(other.Row.PerksAt(other.gradeLevel, other.level).Where(HeroInfo.IsSharedPerk));
        return perks;
    }
}
