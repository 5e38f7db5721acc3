namespace Tovik.Game;

/// <summary>The files of content/screens that say, by a component on their outermost object, that they belong into the menu.</summary>
public sealed class MenuScreens
{
    public static MenuScreens Instance => Global.Of<MenuScreens>();

    public Dictionary<UIMenuBar.MenuType, Template> Pages { get; } = Find((UIPanelType page) => page.m_Type);

    public Dictionary<MenuPanel, Template> Panels { get; } = Find((UIMenuPanel panel) => panel.m_Type);

    public Dictionary<UIRolePanel.RolePageType, Template> RolePages { get; } = Find((UIRolePage page) => page.m_Type);

    private static Dictionary<TKey, Template> Find<T, TKey>(Func<T, TKey> keyOf) where T : Component where TKey : notnull
    {
        var found = new Dictionary<TKey, Template>();
        foreach (var screen in Library.Group("screens"))
            if (screen.Model.Get<T>() is { } sign)
                found[keyOf(sign)] = screen;
        return found;
    }
}
