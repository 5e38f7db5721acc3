/*
 * Draws one perk line, which UIHeroShow fills again at every refresh. Both InitData methods end in
 * Show, which compares the perk with the one drawn before to tell when it has just woken.
 */
namespace Tovik.Game;

/// <summary>A perk of a hero, behind the stars or the level that wake it. A sleeping one is grey.</summary>
public sealed class UIHeroGradeSkillItem : Component
{
    public Image loadImage = null!;
    public List<HeroQualityLoad> quaList = [];
    public List<Image> starList = [];
    public Text levelText = null!;
    public Text entryText = null!;
    public Node activeGo = null!;
    public Node maskGo = null!;

    private int shownEntry;

    public void InitDataShow(int starNum, int entryId, bool isActive, Enums.HeroQuality qua) => Show(starNum, "", entryId, isActive, qua);

    public void InitDataShowNew(int level, int entryId, bool isActive, Enums.HeroQuality qua) => Show(0, $"Lv.{level}", entryId, isActive, qua);

    public void ChangeLoadImage(Enums.HeroQuality qua) => HeroQualityLoad.Paint(loadImage, quaList, qua);

    /// <summary>
    /// Forgets the perk, so one that wakes while the line is hidden doesn't swell when it is next
    /// drawn.
    /// </summary>
    protected override void OnDisable() => shownEntry = 0;

    private void Show(int starNum, string level, int entryId, bool isActive, Enums.HeroQuality qua)
    {
        // Has to be read before shownEntry and activeGo are set below, as they still hold the last
        // drawing.
        var hasWoken = entryId == shownEntry && isActive && !activeGo.On;
        if (hasWoken)
            Node.Motion().Real().ScaleTo(1.08f, 0.15f).ScaleTo(1, 0.25f);
        shownEntry = entryId;
        // With starNum 2 the first two stars stand; a level perk passes 0 and has none.
        foreach (var (i, star) in starList.Index())
            (star.Node.On, star.grey) = (i < starNum, !isActive);
        levelText.text = level;
        entryText.text = PerkText.Of(entryId, isActive);
        levelText.color = entryText.color = isActive ? Color.White : PerkText.Asleep;
        (activeGo.On, maskGo.On) = (isActive, !isActive);
        ChangeLoadImage(qua);
    }
}
