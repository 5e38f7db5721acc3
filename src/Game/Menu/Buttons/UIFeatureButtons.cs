/*
 * Decides which feature buttons of a page are shown: OnWake collects them once, and OnEnable
 * refreshes them and subscribes, so that each Refreshed event of Markers asks them anew.
 */
namespace Tovik.Game;

/// <summary>Shows and hides every feature button of the page that it stands on.</summary>
public sealed class UIFeatureButtons : Component
{
    public UIButtonStorageGroup leftGroup = null!;
    public UIButtonStorageGroup rightGroup = null!;

    private List<UIButtonStorageItem> buttons = [];

    public IReadOnlyList<UIButtonStorageItem> Buttons => buttons;

    public void RefreshBtnActive()
    {
        // All flags are set before the groups lay themselves out, since they count isShowButton. A
        // button inside a group is switched on or off by that group, so only the loose ones are
        // switched here.
        foreach (var button in buttons)
        {
            button.CheckButton();
            if (button.Node.Up<UIButtonStorageGroup>() == null)
                button.Node.On = button.isShowButton;
        }
        leftGroup.OnRefreshButton();
        rightGroup.OnRefreshButton();
    }

    /// <summary>Opens the panel that an offer advertises.</summary>
    public static void ShowPropPanel(int panelId)
    {
        // Panel id 4 gives Foundation just as 2 does; an id outside 2 to 6 gives null and opens
        // nothing.
        MenuPanel? panel = panelId switch { 2 or 4 => MenuPanel.Foundation, 3 or 5 => MenuPanel.MonthCard, 6 => MenuPanel.NormalGift, _ => null };
        if (panel is { } known && MainWindow.Has(known))
            MainWindow.Instance!.ShowPanel(known);
    }

    protected override void OnWake() => buttons = (Node.Up<UIPanelType>()?.Node ?? Node).FindAll<UIButtonStorageItem>();

    protected override void OnEnable()
    {
        RefreshBtnActive();
        BoardDay.TheNextDay();
        Markers.Instance.Refreshed += RefreshBtnActive;
        ShopDataMgr.Instance.OnShowPropAction += ShowPropPanel;
    }

    protected override void OnDisable()
    {
        Markers.Instance.Refreshed -= RefreshBtnActive;
        ShopDataMgr.Instance.OnShowPropAction -= ShowPropPanel;
    }
}
