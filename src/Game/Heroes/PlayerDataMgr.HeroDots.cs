namespace Tovik.Game;

// Where on the hero panel the red dots stand: on what is new, and on what can be paid for.
public sealed partial class PlayerDataMgr
{
    public bool IsHeroDue(int heroId) => CheckNewHeroSkinList(heroId) || HasCrestsForNextGrade(GetHeroData(heroId)) || CheckHeroLevelUp(heroId);

    public bool IsAnyHeroDue() => Tables._heroConfig.Keys.Any(IsHeroDue);

    public bool IsSkinDue(HeroSkinInfo skin) => CheckNewHeroSkinList(skin.skinId) || HasShardsFor(skin);

    public bool IsAnySkinDue(int heroId) => Tables._HeroSkinConfig.GetHeroSkinIdList(heroId).Exists(IsSkinDue);

    /// <summary>He has the skin that these shards buy.</summary>
    public bool HasSkinOf(int piece)
    {
        foreach (var skin in Tables._HeroSkinConfig.lists)
            if (skin.skinPieceId == piece && heroDic.TryGetValue(skin.heroId, out var hero) && hero.skinList.Contains(skin.skinId))
                return true;
        return false;
    }

    private bool HasShardsFor(HeroSkinInfo skin) =>
        heroDic.TryGetValue(skin.heroId, out var hero) && !hero.skinList.Contains(skin.skinId) && GetPieceNum(skin.skinPieceId) >= skin.costNum;
}
