namespace Tovik.Game;

/// <summary>Where a button, marker or popup leads. Nothing leads to a screen that isn't there.</summary>
public sealed class Destination(Func<bool> exists, Action<Params?> open)
{
    public bool Exists => exists();

    public static implicit operator Destination(UIDlgId id) => new(() => UIMgr.Instance.Has(id), p => UIMgr.Instance.ShowDlg(id, p));

    public static implicit operator Destination(UITipId id) => new(() => UIMgr.Instance.Has(id), p => UIMgr.Instance.ShowTip(id, p));

    public static implicit operator Destination(UIMenuBar.MenuType tab) => new(() => UIMenuBar.Has(tab), _ => UIMenuBar.Instance!.OnChangePanel(tab));

    public static implicit operator Destination(MenuPanel panel) => new(() => MainWindow.Has(panel), _ => MainWindow.Instance!.ShowPanel(panel));

    public void Open(Params? argument = null) => open(argument);

    public void Open(int argument) => open(Params.Factory.Create(argument));
}
