namespace Tovik.Game;

/// <summary>Switches between the pages of the main menu. It finds them among the screens: see <see cref="UIPanelType"/>.</summary>
public sealed class UIMenuBar : Component, ITabs
{
    private const int CollectionPage = 1;
    private const float Slide = 70;
    private const float SlideSeconds = 0.2f;

    public Group pageGroup = null!;
    public MenuType curMenuType = MenuType.Level;

    private readonly List<UIPanelType> panelList = [];
    private Tween slide;

    /// <summary>A popup has led to this tab, and closing it leads back.</summary>
    private bool isOnVisit;

    public static UIMenuBar? Instance
    {
        get => Global<UIMenuBar>.Value;
        private set => Global<UIMenuBar>.Value = value;
    }

    public event Action<MenuType>? OnMenuChange;

    public MenuType GetCurMenuType => curMenuType;

    /// <summary>The page that is seen. A shortcut of the top bar changes it and leaves <see cref="curMenuType"/> alone.</summary>
    public MenuType Shown { get; private set; } = MenuType.Level;

    string ITabs.Chosen => curMenuType.ToString();

    /// <summary>The Level tab is the way home, with or without a page.</summary>
    public static bool Has(MenuType type) => type == MenuType.Level || MenuScreens.Instance.Pages.ContainsKey(type);

    public static bool IsCheckGuide(Enums.GuideStep step) => NoviceGuideDataMgr.Instance.IsCheckGuidePassState(step);

    public Node? PageOf(MenuType type) => panelList.Find(panel => panel.m_Type == type)?.Node;

    public void OnChangePanel(MenuType type)
    {
        if (!Has(type))
            return;
        curMenuType = type;
        isOnVisit = false;
        Show(type);
        EventManager.Instance.OnTopShowRefreshEvent.Raise(MenuTab.Of(type).Counter);
        if (type != MenuType.Shop)
            WindowNodeControl.Instance?.RefreshState([1]);
    }

    public void Btn_OnTopButtonClick(int typeId) => Shortcut((MenuType)typeId);

    public void Btn_OnTopToShopPanelClick(int itemId)
    {
        // At once, or the shop's other end would flash.
        if (Shortcut(MenuType.Shop))
            EventManager.Instance.OnGoToShopPanelEvent.Raise(itemId);
    }

    public void TalentPageSelect() => PageOf(MenuType.Talent)?.Find<IPaged>()?.SelectPage(CollectionPage);

    public void OnFirstSkillUnlocked()
    {
        OnChangePanel(MenuType.Talent);
        TalentPageSelect();
        isOnVisit = true;
    }

    /// <summary>Ends a visit to which a popup has led. Those that wait at home go on.</summary>
    public void EndVisit()
    {
        if (!isOnVisit)
            return;
        OnChangePanel(MenuType.Level);
        WindowNodeControl.Instance?.OnDequeueActionInvoke();
    }

    protected override void OnWake()
    {
        Global<ITabs>.Value = Instance = this;
        foreach (var page in MenuScreens.Instance.Pages.Values)
            panelList.Add(page.Model.Copy(pageGroup.Node, false).Get<UIPanelType>()!);
    }

    protected override void OnEnable() => PlayerDataMgr.Instance.OnInsideSkillFirstUnLockedAction += OnFirstSkillUnlocked;

    protected override void OnDisable() => PlayerDataMgr.Instance.OnInsideSkillFirstUnLockedAction -= OnFirstSkillUnlocked;

    protected override void OnStart() => Show(Shown);

    private bool Shortcut(MenuType type)
    {
        if (!Has(type) || type != MenuType.Pet && !MenuTab.Of(type).Opens())
            return false;
        UIMgr.Instance.HideAllDlgAndTip();
        Show(type);
        return true;
    }

    private void Show(MenuType type)
    {
        if (type != Shown)
            SlideIn(Math.Sign(type - Shown));
        Shown = type;
        MainWindow.Instance?.HidePanels();
        // The old page goes first, so that it can't undo what the new one sets up.
        foreach (var panel in panelList)
            if (panel.m_Type != type)
                panel.SetActive(type);
        PageOf(type)?.On = true;
        OnMenuChange.Raise(type);
    }

    private void SlideIn(int side)
    {
        slide.Stop();
        pageGroup.alpha = 0.3f;
        pageGroup.Node.Area!.Offset = new(side * Slide, 0);
        slide = pageGroup.Node.Motion().Real().OffsetXTo(0, SlideSeconds).With().FadeTo(1, SlideSeconds);
    }

    public enum MenuType
    {
        Shop,
        Equipment,
        Level,
        Talent,
        Pet,
    }
}
