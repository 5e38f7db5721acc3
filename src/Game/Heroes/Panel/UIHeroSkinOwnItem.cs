/*
 * Draws one skin of the hero that the panel shows, with ownership looked up at each redraw. A
 * click only tries the skin on in the panel; the use button asks the server to make the hero wear
 * it, and the panel celebrates afterwards.
 */
namespace Tovik.Game;

/// <summary>The cell of a skin.</summary>
public sealed class UIHeroSkinOwnItem : Component
{
    public UIHeroCell face = null!;

    private UIHeroPanel panel = null!;
    private int m_HeroId;
    private int m_HeroSkinId;

    public bool isUnLocked => Hero.skinList.Contains(m_HeroSkinId);

    private static PlayerDataMgr Profile => PlayerDataMgr.Instance;

    private HeroData Hero => Profile.GetHeroData(m_HeroId);

    public void InitData(int heroId, int skinId, UIHeroPanel owner)
    {
        m_HeroId = heroId;
        m_HeroSkinId = skinId;
        panel = owner;
        Node.Name = $"Skin{skinId}";
        face.ShowItem(skinId);
    }

    public void Refresh()
    {
        var skin = ConfigAssetsMgr.Instance._HeroSkinConfig[m_HeroSkinId];
        face.ShowOwned(isUnLocked);
        face.price.Show(skin.skinPieceId, skin.costNum);
        // Marked only for the hero in play: a skin that another hero wears gets neither this mark
        // nor, in Select, the use button.
        face.usedGo.On = m_HeroId == Profile.curHeroId && m_HeroSkinId == Hero.skinId;
        face.redPointGo.On = Profile.IsSkinDue(skin);
    }

    public void Select(int id)
    {
        face.selectGo.On = id == m_HeroSkinId;
        // A locked hero can own a skin, but not put it on.
        face.useBtnGo.On = face.selectGo.On && isUnLocked && Hero.isUnlocked && m_HeroSkinId != Hero.skinId;
    }

    public void Btn_OnSelectClick()
    {
        panel.SelectHeroSkinOwn(m_HeroSkinId);
        // Select has run by now, within the panel's redraw, and has set the use button for this
        // skin.
        face.LeadKeys();
        Profile.SpendNewHeroSkinId(m_HeroSkinId);
    }

    public void Btn_OnChangeHeroSkinClick() => HeroRequests.Wear(m_HeroId, m_HeroSkinId).Then(panel, panel.OnChanged);
}
