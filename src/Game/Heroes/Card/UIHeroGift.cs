namespace Tovik.Game;

/// <summary>What only this hero brings: a weapon of his own or a lasting bonus.</summary>
public sealed class UIHeroGift : Component
{
    public Image skillImage = null!;
    public Text skillNameText = null!;
    public Text skillText = null!;
    public Node exclusion_skillGo = null!;
    public Node exclusion_attributeGo = null!;

    public void Show(HeroInfo hero)
    {
        skillImage.picture = ConfigAssetsMgr.Instance._HeroOtherIconConfig.GetSprite(hero.skillIconName);
        skillNameText.Show(hero.skillNameId);
        skillText.Show(hero.mesId);
        exclusion_skillGo.On = hero.skillType == HeroInfo.WeaponGift;
        exclusion_attributeGo.On = hero.skillType == HeroInfo.AttributeGift;
    }
}
