namespace Tovik.Game;

/// <summary>Makes its screen one of the menu's panels. It closes by switching its object off.</summary>
public sealed class UIMenuPanel : Component
{
    public MenuPanel m_Type;
}
