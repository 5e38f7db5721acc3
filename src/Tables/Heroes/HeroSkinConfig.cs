namespace Tovik.Tables;

/// <summary>The skins of the heroes. The first one of each hero comes with him.</summary>
public sealed class HeroSkinConfig : KeyedConfig<HeroSkinInfo>
{
    protected override bool FirstRowWins => true;

    public List<HeroSkinInfo> GetHeroSkinIdList(int heroId) => [.. Rows.Where(row => row.heroId == heroId)];

    public List<int> GetAllSkinIdList() => [.. Keys];
}
