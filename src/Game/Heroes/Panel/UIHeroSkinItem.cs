/*
 * Draws one hero from the player's data, which is looked up at each call, so a redraw is enough to
 * show what a reply has changed. The panel calls Refresh and then Select. A click picks the hero
 * in the panel, while the use button asks the server first and lets the panel celebrate
 * afterwards.
 */
namespace Tovik.Game;

/// <summary>The cell of a hero.</summary>
public sealed class UIHeroSkinItem : Component
{
    public UIHeroCell face = null!;
    public Text levelText = null!;

    private UIHeroPanel panel = null!;
    private int m_HeroId;

    public bool isUnLocked => Hero.isUnlocked;

    private static PlayerDataMgr Profile => PlayerDataMgr.Instance;

    private HeroData Hero => Profile.GetHeroData(m_HeroId);

    public void InitData(int heroId, UIHeroPanel owner)
    {
        (m_HeroId, panel, Node.Name) = (heroId, owner, $"Hero{heroId}");
        face.ShowItem(heroId);
    }

    public void Refresh()
    {
        face.ShowOwned(isUnLocked);
        face.price.Show(Hero);
        levelText.Node.On = isUnLocked;
        levelText.text = $"Lv.{Hero.level}";
        face.usedGo.On = m_HeroId == Profile.curHeroId;
        face.redPointGo.On = Profile.IsHeroDue(m_HeroId) || Profile.IsAnySkinDue(m_HeroId);
    }

    public void Select(int id)
    {
        face.selectGo.On = id == m_HeroId;
        face.useBtnGo.On = face.selectGo.On && isUnLocked && m_HeroId != Profile.curHeroId;
    }

    public Enums.HeroQuality GetHeroQuality() => Hero.Row.qua;

    public void Btn_OnSelectClick()
    {
        panel.SelectHeroSkin(m_HeroId);
        // Only after the panel's redraw, because Select turns on the use button that LeadKeys
        // looks for.
        face.LeadKeys();
        Profile.SpendNewHeroSkinId(m_HeroId);
    }

    public void Btn_OnChangeHeroClick() => HeroRequests.Use(m_HeroId).Then(panel, panel.OnChanged);
}
