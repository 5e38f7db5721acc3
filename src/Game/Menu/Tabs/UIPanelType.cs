namespace Tovik.Game;

/// <summary>Makes its screen the page of a tab.</summary>
public sealed class UIPanelType : Component
{
    public UIMenuBar.MenuType m_Type;

    public void SetActive(UIMenuBar.MenuType type) => Node.On = type == m_Type;
}
