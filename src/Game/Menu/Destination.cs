/*
 * Gives dialogs, tips, tabs, role pages and menu panels one common type, by conversions that pair
 * an id with a test and an action, both run only when asked. Open doesn't test by itself, so a
 * caller asks Exists first, as UIButtonStorageItem does.
 */
namespace Tovik.Game;

/// <summary>Where a button, marker or popup leads. Nothing leads to a screen that isn't there.</summary>
/// <param name="Id">The screen's own.</param>
public sealed record Destination(Enum Id, Func<bool> IsThere, Action<Params?> Show)
{
    public bool Exists => IsThere();

    public static implicit operator Destination(UIDlgId id) => new(id, () => UIMgr.Instance.Has(id), p => UIMgr.Instance.ShowDlg(id, p));

    public static implicit operator Destination(UITipId id) => new(id, () => UIMgr.Instance.Has(id), p => UIMgr.Instance.ShowTip(id, p));

    public static implicit operator Destination(UIMenuBar.MenuType tab) => new(tab, () => UIMenuBar.Has(tab), _ => UIMenuBar.Instance!.OnChangePanel(tab));

    /// <summary>
    /// Showing leads to the Equipment tab whichever page is named; the page itself counts only for
    /// Id and the test.
    /// </summary>
    public static implicit operator Destination(UIRolePanel.RolePageType page) => new(page, () => UIRolePanel.Has(page), _ => UIMenuBar.Instance!.OnChangePanel(UIMenuBar.MenuType.Equipment));

    public static implicit operator Destination(MenuPanel panel) => new(panel, () => MainWindow.Has(panel), _ => MainWindow.Instance!.ShowPanel(panel));

    public void Open(Params? argument = null) => Show(argument);
}
