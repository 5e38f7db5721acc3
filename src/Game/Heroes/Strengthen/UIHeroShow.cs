/*
 * Shows the hero behind a skin id and what raises him. RefreshHeroInfo finds the hero and opens
 * the level page, and Select changes the page. Both end in RefreshShow, which redraws card, tabs,
 * perks and buttons from the profile, as does the profile's event while the view is enabled.
 */
namespace Tovik.Game;

/// <summary>One hero with a page for his levels and one for his grades: the perks that they wake, and the price of the next.</summary>
public sealed partial class UIHeroShow : Component
{
    public const int LevelPage = 1;
    public const int GradePage = 2;

    public UIHeroCard card = null!;
    public List<UIHeroEntryPageItem> pageList = [];

    /// <summary>The perks of his grades, and those of his levels.</summary>
    public List<UIHeroGradeSkillItem> entryList = [];
    public List<UIHeroGradeSkillItem> entryList_2 = [];

    public List<UICurrencyPayShow> payList = [];
    public UICurrencyPayShow gradePrice = null!;
    public Node levelUpBtnGo = null!;
    public Node gradeUpBtnGo = null!;
    public Node unlockedBtnGo = null!;
    public Node levelUpRedPointGo = null!;
    public Node gradeUpRedPointGo = null!;
    public Node fullGo = null!;

    private int curHeroId = HeroConfig.FirstHero;
    private int curHeroSkinId;
    private int curSelectId = LevelPage;

    private static PlayerDataMgr Profile => PlayerDataMgr.Instance;

    private static HeroLevelConfig Levels => ConfigAssetsMgr.Instance._heroLevelConfig;

    /// <summary>
    /// Looked up at each use, since LoadingHeroData replaces the records. An unknown id gives a
    /// locked hero, not null.
    /// </summary>
    private HeroData Hero => Profile.GetHeroData(curHeroId);

    /// <summary>Also at the cap of his grade, where it tells what is to come.</summary>
    private List<AwardClassInfo> LevelPrice => Levels[Hero.level].GetHeroPayAwardInfoList(Hero.Row.qua);

    public void RefreshHeroInfo(int heroSkinId)
    {
        (curHeroSkinId, curHeroId) = (heroSkinId, ConfigAssetsMgr.Instance._HeroSkinConfig[heroSkinId].heroId);
        // The order of pageList decides the pages: levels first, grades second.
        foreach (var (i, tab) in pageList.Index())
            tab.curPageId = i + 1;
        Select(LevelPage);
    }

    public void Select(int pageId)
    {
        curSelectId = pageId;
        RefreshShow();
    }

    public void RefreshShow()
    {
        card.Show(Hero, curHeroSkinId);
        card.ShowGain(Profile.NextHeroGain(curHeroId));
        foreach (var tab in pageList)
        {
            tab.Selected(curSelectId);
            tab.RefreshRedPoint(curHeroId);
        }
        RefreshEntryAndButton();
    }

    public void RefreshEntryAndButton()
    {
        RefreshEntries(Hero, Hero.Row);
        RefreshButtons(Hero, Hero.Row);
    }

    protected override void OnEnable() => Profile.OnSkinInfoRefreshAction += RefreshShow;

    protected override void OnDisable() => Profile.OnSkinInfoRefreshAction -= RefreshShow;

    private void RefreshEntries(HeroData hero, HeroInfo row)
    {
        foreach (var (i, line) in entryList.Index())
        {
            // Perk i belongs to grade i + 1, so at grade 2 the first two are awake and the third
            // sleeps.
            line.Node.On = curSelectId == GradePage && i < row.skillList.Count;
            if (line.Node.On)
                line.InitDataShow(i + 1, row.skillList[i], i < hero.gradeLevel, row.qua);
        }
        foreach (var (i, line) in entryList_2.Index())
        {
            line.Node.On = curSelectId == LevelPage && i < row.skillList_Lv.Count;
            // levelLimit runs parallel to skillList_Lv and needs an entry for each perk; reaching
            // the level itself is enough.
            if (line.Node.On)
                line.InitDataShowNew(row.levelLimit[i], row.skillList_Lv[i], hero.level >= row.levelLimit[i], row.qua);
        }
    }

    private void RefreshButtons(HeroData hero, HeroInfo row)
    {
        // Judged for the chosen page alone: a hero at his top level can still offer a promotion on
        // the other page. TopLevel isn't the cap of his grade, so at that cap the button stays and
        // its press points to the grades.
        var isFull = curSelectId == LevelPage ? hero.level >= row.TopLevel : hero.gradeLevel >= row.TopGrade;
        fullGo.On = hero.isUnlocked && isFull;
        levelUpBtnGo.On = hero.isUnlocked && !isFull && curSelectId == LevelPage;
        gradeUpBtnGo.On = hero.isUnlocked && !isFull && curSelectId == GradePage;
        unlockedBtnGo.On = !hero.isUnlocked;
        levelUpRedPointGo.On = Profile.CheckHeroLevelUp(curHeroId);
        gradeUpRedPointGo.On = Profile.CheckHeroGradeUp(curHeroId);
        // One price serves promotion and unlocking, so both buttons must be set before this line.
        gradePrice.Node.On = gradeUpBtnGo.On || unlockedBtnGo.On;
        gradePrice.Show(hero);
        // LevelPrice is read only while the level button stands, so no price is looked up for a
        // hero at his top level.
        UICurrencyPayShow.Show(payList, levelUpBtnGo.On ? LevelPrice : null);
    }
}
