namespace Tovik.Game;

/// <summary>The hero panel's line about the hero who is shown: his gift, and the button that unlocks or strengthens him.</summary>
public sealed class UIHeroDetails : Component
{
    public UIHeroGift gift = null!;
    public UICurrencyPayShow price = null!;
    public Node unlockedBtnGo = null!;
    public Node unlockedRedPointGo = null!;
    public Node strengthenBtnGo = null!;
    public Node strengthenRedPointGo = null!;
    public Node fullGo = null!;

    public void Show(HeroData hero)
    {
        gift.Show(hero.Row);
        price.Show(hero);
        fullGo.On = hero.gradeLevel == hero.Row.TopGrade && hero.level == hero.Row.TopLevel;
        price.Node.On = hero.gradeLevel < hero.Row.TopGrade;
        (unlockedBtnGo.On, strengthenBtnGo.On) = (!hero.isUnlocked, hero.isUnlocked);
        unlockedRedPointGo.On = price.IsMet;
        strengthenRedPointGo.On = PlayerDataMgr.Instance.CheckStrengthenRedPoint(hero.heroId);
    }
}
