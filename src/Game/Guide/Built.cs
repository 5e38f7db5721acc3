namespace Tovik.Game;

/// <summary>Whether a screen is there. A guide that leads through a missing one waits until a later edition brings it.</summary>
internal static class Built
{
    public static Func<bool> Tab(UIMenuBar.MenuType tab) => () => UIMenuBar.Has(tab);

    public static Func<bool> Page(UIRolePanel.RolePageType page) => () => UIRolePanel.Has(page);

    public static Func<bool> Dialog(UIDlgId id) => () => UIMgr.Instance?.Has(id) == true;

    public static Func<bool> Tip(UITipId id) => () => UIMgr.Instance?.Has(id) == true;
}
