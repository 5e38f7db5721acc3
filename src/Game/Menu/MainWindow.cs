namespace Tovik.Game;

/// <summary>The main menu: keeps its markers and its data fresh for as long as it is shown.</summary>
public sealed class MainWindow : Component
{
    private const float Settled = 0.1f;
    private const float MusicRises = 2.5f;

    /// <summary>By then the lists of the start have come, whether or not they said so.</summary>
    private const float SecondLook = 2;

    public Node panelGroup = null!;

    private readonly Dictionary<MenuPanel, Node> panels = [];
    private bool isStale;

    public static MainWindow? Instance
    {
        get => Global<MainWindow>.Value;
        private set => Global<MainWindow>.Value = value;
    }

    public static bool IsShown => Instance is { Running: true };

    private static (UIMenuBar.MenuType? Tab, Node? Panel, AbstractUIWindow? Screen) Place =>
        (UIMenuBar.Instance?.Shown, Instance?.panels.Values.FirstOrDefault(panel => panel.On), UIMgr.Instance.Top);

    public static bool Has(MenuPanel panel) => MenuScreens.Instance.Panels.ContainsKey(panel);

    /// <summary>Opens a page that is fetched first, unless he has gone to another by then.</summary>
    public static Action UnlessGone(Action open)
    {
        var from = Place;
        return () =>
        {
            var (tab, panel, screen) = Place;
            if (IsShown && RunGate.Instance is not { IsBusy: true } && tab == from.Tab && (panel == null || panel == from.Panel) && (screen == null || screen == from.Screen))
                open();
        };
    }

    public Node ShowPanel(MenuPanel type)
    {
        if (!panels.TryGetValue(type, out var panel))
            panels[type] = panel = MenuScreens.Instance.Panels[type].Model.Copy(panelGroup, false);
        panel.On = true;
        return panel;
    }

    public void HidePanels()
    {
        foreach (var panel in panels.Values)
            panel.On = false;
    }

    /// <summary>Markers and feature buttons are asked anew at the end of the frame: one grant raises several events.</summary>
    public void RefreshRedPoint() => isStale = true;

    protected override void OnWake() => Instance = this;

    protected override void OnEnable()
    {
        EventManager.Instance.OnMainRedPointRefreshEvent += RefreshRedPoint;
        ProbabilityDropMgr.Instance.OnRefreshPoropItem += RefreshRedPoint;
        CurrencyMgr.Instance.OnRefreshCurrencyAction += RefreshRedPoint;
        NoviceGuideDataMgr.Instance.OnRefreshGuideStepChangeAction += RefreshRedPoint;
        GameManager.Instance.SetTimeScale_Init(1);
        RefreshRedPoint();
        Run(Arrive());
    }

    protected override void OnDisable()
    {
        EventManager.Instance.OnMainRedPointRefreshEvent -= RefreshRedPoint;
        ProbabilityDropMgr.Instance.OnRefreshPoropItem -= RefreshRedPoint;
        CurrencyMgr.Instance.OnRefreshCurrencyAction -= RefreshRedPoint;
        NoviceGuideDataMgr.Instance.OnRefreshGuideStepChangeAction -= RefreshRedPoint;
        HidePanels();
    }

    protected override void OnLateFrame()
    {
        if (!isStale)
            return;
        isStale = false;
        Markers.Instance.Refresh();
    }

    private IEnumerator<Wait> Arrive()
    {
        yield return Wait.Real(Settled);
        SoundSys.Instance?.PlayBGMusic(BgMusicType.Main, MusicRises);
        WindowNodeControl.Instance?.LoadForMenu();
        yield return Wait.Real(SecondLook);
        RefreshRedPoint();
    }
}
