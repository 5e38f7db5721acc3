namespace Tovik.Game;

/// <summary>The page of the Gear tab: a panel with four tabs. It finds their pages among the screens: see <see cref="UIRolePage"/>.</summary>
public sealed class UIRolePanel : Component
{
    private const float FadeSeconds = 0.18f;

    public List<UIRolePageItem> pageItemList = [];
    public Group pageGroup = null!;
    public RolePageType m_PageType;

    private readonly Dictionary<RolePageType, Node> pages = [];
    private Tween fade;

    public static UIRolePanel? Instance
    {
        get => Global<UIRolePanel>.Value;
        private set => Global<UIRolePanel>.Value = value;
    }

    public static bool Has(RolePageType type) => MenuScreens.Instance.RolePages.ContainsKey(type);

    /// <summary>Goes to a page, or says why not.</summary>
    public bool Open(RolePageType type)
    {
        var tab = RoleTab.Of(type);
        if (tab.IsLocked)
            Unlocking.SayLocked(tab.OpensAfter);
        else if (!Has(type))
            Unlocking.SayComingSoon();
        else
            SelectPage(type);
        return m_PageType == type;
    }

    public void SelectPage(RolePageType type)
    {
        if (type != m_PageType)
        {
            fade.Stop();
            pageGroup.alpha = 0.2f;
            fade = pageGroup.Motion().Real().FadeTo(1, FadeSeconds);
        }
        m_PageType = type;
        foreach (var tab in pageItemList)
            tab.Selected(type);
        HidePages(type);
        if (!pages.ContainsKey(type) && Has(type))
            pages[type] = MenuScreens.Instance.RolePages[type].Model.Copy(pageGroup.Node, false);
        pages.GetValueOrDefault(type)?.On = true;
    }

    protected override void OnWake()
    {
        Instance = this;
        foreach (var tab in pageItemList)
            tab.InitData(this);
    }

    protected override void OnEnable() => SelectPage(RolePageType.Equipment);

    // Else the page that was left would be enabled, and load its list, for the instant before the first one is chosen.
    protected override void OnDisable() => HidePages(null);

    private void HidePages(RolePageType? but)
    {
        foreach (var (type, page) in pages)
            if (type != but)
                page.On = false;
    }

    public enum RolePageType
    {
        Equipment,
        Hero,
        Rune,
        Relics,
    }
}
