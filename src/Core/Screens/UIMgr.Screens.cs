using System.Text.RegularExpressions;

namespace Tovik.Core;

// Every file of content/screens that carries an id is a screen. Ids without one get the common empty frame,
// so that whoever opens them need not know what is built.
public sealed partial class UIMgr
{
    protected override void OnBuilt()
    {
        var made = Library.Group("screens").OrderBy(t => t.Name, StringComparer.Ordinal)
            .Where(t => t.Model.Get<AbstractUIWindow>() != null)
            .Select(t => t.Model.Copy(Node, false).Get<AbstractUIWindow>()!).ToList();
        uiWindows = InOrder(made.OfType<NewUIWindow>(), w => w.window, id => new() { window = id });
        uiDlgs = InOrder(made.OfType<NewUIDlg>(), d => d.dlg, id => new() { dlg = id });
        // Diamonds are offered from the grade-up, so they are drawn above it.
        uiTips = InOrder(made.OfType<NewUITip>(), t => t.tip, id => new() { tip = id, height = id == UITipId.DiamondBuy ? 1 : 0 });
    }

    /// <summary>The screens of one kind as they are drawn, the lowest first.</summary>
    private T[] InOrder<T, TId>(IEnumerable<T> made, Func<T, TId> idOf, Func<TId, T> make) where T : AbstractUIWindow where TId : struct, Enum
    {
        var all = made.ToList();
        foreach (var id in Enum.GetValues<TId>().Skip(1).Except(all.Select(idOf).ToArray()))
            all.Add(Empty(make(id), id.ToString()));
        T[] ordered = [.. all.OrderBy(s => s.height).ThenBy(idOf)];
        foreach (var screen in ordered)
            screen.Node.Index = Node.Children.Count;
        return ordered;
    }

    private T Empty<T>(T screen, string id) where T : AbstractUIWindow
    {
        var node = Library.Template("EmptyScreen").Model.Copy(Node, false);
        node.Name = id;
        node.Find("title")!.Get<Text>()!.text = Words().Replace(id, " ");
        node.Find("close")!.Get<Button>()!.click = nameof(AbstractUIWindow.Btn_OnCloseClick);
        screen.isFrame = true;
        node.Add(screen);
        if (screen is not NewUIWindow)
            node.Add(new DlgAction { target = node.Find("panel")! });
        return screen;
    }

    [GeneratedRegex("(?<=[a-z0-9])(?=[A-Z])")]
    private static partial Regex Words();
}
