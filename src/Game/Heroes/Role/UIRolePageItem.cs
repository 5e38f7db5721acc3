/*
 * Draws one tab of the role panel as chosen, lit or locked, and passes its press on to the panel.
 * UIRolePanel hands itself over through InitData when it wakes, which has to come before any
 * press.
 */
namespace Tovik.Game;

/// <summary>A tab of the role panel.</summary>
public sealed class UIRolePageItem : Component
{
    public UIRolePanel.RolePageType m_Type;
    public Node selectGo = null!;
    public Node redPointGo = null!;

    /// <summary>The lock, which stands in for the tab's symbol.</summary>
    public Node maskGo = null!;
    public Node iconGo = null!;

    private UIRolePanel panel = null!;

    public void InitData(UIRolePanel owner) => panel = owner;

    public void Selected(UIRolePanel.RolePageType type) => selectGo.On = type == m_Type;

    public void OnRefreshRedPoint()
    {
        var tab = RoleTab.Of(m_Type);
        redPointGo.On = tab.IsLit;
        // Not open means either that its stage isn't passed or that no screen offers the page.
        iconGo.On = tab.IsOpen;
        maskGo.On = !tab.IsOpen;
    }

    public void Btn_OnSelectClick()
    {
        if (!panel.Open(m_Type))
            maskGo.Shake();
    }

    protected override void OnEnable()
    {
        Markers.Instance.Refreshed += OnRefreshRedPoint;
        OnRefreshRedPoint();
    }

    protected override void OnDisable() => Markers.Instance.Refreshed -= OnRefreshRedPoint;
}
