namespace Tovik.Game;

/// <summary>Tells who the hero in a reward cell is: at level 1, with all the stars that he can reach.</summary>
public sealed class HeroShowTip : UIScreen<int>
{
    public UIHeroCard card = null!;
    public UIHeroGift gift = null!;
    public Text heroUnlockedText = null!;

    public void RefreshShow(int heroId)
    {
        var tables = ConfigAssetsMgr.Instance;
        var hero = tables._heroConfig[heroId];
        card.Show(hero, tables._HeroSkinConfig.FirstSkin(heroId), hero.TopGrade, level: 1, hero.heroBasePower, hero.heroBaseHp);
        gift.Show(hero);
        heroUnlockedText.Node.On = !PlayerDataMgr.Instance.IsHeroSkinUnLocked(heroId);
        heroUnlockedText.Show(hero.unlockeId);
    }

    public void Btn_OnCloseClick() => Hide();

    protected override void SetParams(int heroId) => RefreshShow(heroId);
}
