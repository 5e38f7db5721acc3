namespace Tovik.Game;

/// <summary>The page of the role panel on which heroes and skins are looked at, unlocked and put to use.</summary>
public sealed partial class UIHeroPanel : Component
{
    public const int HeroTab = 0;
    public const int SkinTab = 1;

    public UIHeroCard card = null!;
    public List<UIHeroMenuItem> menuList = [];
    public UIHeroDetails heroPage = null!;
    public UIHeroSkinDetails skinPage = null!;

    /// <summary>How to get the hero or the skin.</summary>
    public Text unlockText = null!;

    /// <summary>The page, and what stands in its place as long as the list of heroes has never come.</summary>
    public Node contentGo = null!;
    public Node absentGo = null!;

    public Clip useClip = null!;
    public Clip skinClip = null!;

    public int curHeroId { get; private set; } = HeroConfig.FirstHero;

    public int curHeroSkinId { get; private set; }

    public int showPanelId { get; private set; }

    private static PlayerDataMgr Profile => PlayerDataMgr.Instance;

    private HeroData Hero => Profile.GetHeroData(curHeroId);

    public void SelectGroupPanel(int showId)
    {
        // A skin that he only tried on comes off again.
        (showPanelId, curHeroSkinId) = (showId, Hero.skinId);
        SetShowActive();
    }

    public void SelectHeroSkin(int heroId)
    {
        if (heroId != curHeroId)
            ShowHero(heroId);
    }

    public void SelectHeroSkinOwn(int skinId)
    {
        curHeroSkinId = skinId;
        SetShowActive();
    }

    /// <summary>Draws everything anew, and keeps what the player has picked.</summary>
    public void RefreshShow()
    {
        if (!contentGo.On)
            return;
        var (hero, skin) = (Hero, ConfigAssetsMgr.Instance._HeroSkinConfig[curHeroSkinId]);
        var isHeroTab = showPanelId == HeroTab;
        card.Show(hero, isHeroTab ? hero.skinId : curHeroSkinId);
        (heroPage.Node.On, skinPage.Node.On) = (isHeroTab, !isHeroTab);
        heroPage.Show(hero);
        skinPage.Show(hero, skin);
        unlockText.Node.On = !isHeroTab || !hero.isUnlocked;
        unlockText.Show(isHeroTab ? hero.Row.unlockeId : skin.mesId);
        foreach (var (menuId, tab) in menuList.Index())
        {
            tab.Select(showPanelId);
            tab.redPointGo.On = menuId == HeroTab ? Profile.IsAnyHeroDue() : Profile.IsAnySkinDue(curHeroId);
        }
        RefreshCells();
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
    }

    /// <summary>A hero or a skin was put to use.</summary>
    public void OnChanged() => Celebrate(useClip);

    public void Btn_OnHeroUnlockedClick()
    {
        if (heroPage.price.Allows())
            HeroRequests.Unlock(curHeroId);
    }

    public void Btn_OnUnlockedClick()
    {
        if (Hero.skinList.Contains(curHeroSkinId))
            Debugger.Log("已解锁");
        else if (!skinPage.price.Allows())
            Debugger.Log("皮肤碎片不足");
        else
            HeroRequests.UnlockSkin(curHeroId, curHeroSkinId).Then(this, () => Celebrate(skinClip));
    }

    public void Btn_OnOpenHeroLevelUpClick() => UIMgr.Instance.ShowDlg(UIDlgId.HeroLevelUp, Hero.skinId);

    public void Btn_OnRetryClick() => Load();

    public void Btn_OnCloseClick() => Node.Up<UIRolePanel>()!.SelectPage(UIRolePanel.RolePageType.Equipment);

    protected override void OnWake()
    {
        foreach (var (menuId, tab) in menuList.Index())
            tab.menuId = menuId;
        CreateHeroCells();
    }

    protected override void OnEnable()
    {
        InitData();
        Profile.OnSkinInfoRefreshAction += RefreshShow;
        CurrencyMgr.Instance.OnRefreshCurrencyAction += RefreshShow;
        Load();
    }

    protected override void OnDisable()
    {
        Profile.OnSkinInfoRefreshAction -= RefreshShow;
        CurrencyMgr.Instance.OnRefreshCurrencyAction -= RefreshShow;
    }

    // What he has picked by the time of the answer stays, unless it is the first to say whom he plays.
    private void Load() => Loads.Instance.Fetch(Op.GetHeroSkinData)
        .Then(this, contentGo.On ? RefreshShow : InitData)
        .Else(_ => absentGo.On = !contentGo.On);

    private void InitData()
    {
        (contentGo.On, absentGo.On) = (Loads.Instance.HasCome(Op.GetHeroSkinData), false);
        if (contentGo.On)
            ShowHero(Profile.curHeroId);
    }

    private void ShowHero(int heroId)
    {
        curHeroId = heroId;
        CreateHeroSkinOwn();
        SelectGroupPanel(HeroTab);
    }

    private void SetShowActive()
    {
        RefreshShow();
        card.Sparkle();
    }

    private void Celebrate(Clip sound)
    {
        SoundSys.Instance?.PlayerSoundEffect(sound);
        SetShowActive();
        card.figure.Pose();
    }
}
