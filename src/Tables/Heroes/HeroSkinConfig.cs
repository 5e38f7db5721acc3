namespace Tovik.Tables;

/// <summary>The skins of the heroes. The first one of each hero comes with him.</summary>
public sealed class HeroSkinConfig : KeyedConfig<HeroSkinInfo>
{
    protected override bool FirstRowWins => true;

    public List<HeroSkinInfo> GetHeroSkinIdList(int heroId) => [.. Rows.Where(row => row.heroId == heroId)];

    /// <summary>The skin that a hero comes in; 0 for a hero who doesn't exist.</summary>
    public int FirstSkin(int heroId) => Rows.FirstOrDefault(row => row.heroId == heroId)?.skinId ?? 0;

    public List<int> GetAllSkinIdList() => [.. Keys];
}
